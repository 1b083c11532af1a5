import { StyleSheet, Text, View } from 'react-native';
import { images } from '@/assets/images/images';
import { Card } from '@/components/accountCard/Card';
import { NoteCard } from '@/components/accountCard/NoteCard';
import { Touchable } from '@/components/buttons/Touchable';
import { TurningArrow } from '@/components/motion/TurningArrow';
import { router } from '@/routing/router';
import { sceneNames } from '@/routing/sceneNames';
import { palette } from '@/shared/theme/palette';
import { CARD_BORDER_RADIUS, card, color, splitRow, text } from '@/shared/theme/theme';
import { setSelectedAssetDetails } from '@/state/actions/accounts/investments';
import { useAppDispatch } from '@/state/hooks';
import type { SelectedAsset } from '@/state/slices/accounts/selectedAsset';
import type { AssetEntry } from './assetCategories';
import { Rows } from './Rows';

type Props = {
  readonly title: string;
  readonly entries: readonly AssetEntry[];
  readonly isOpen: boolean;
  readonly onPress: () => void;
};

/** One kind of asset: a bar that opens the holdings of this kind. */
export function AssetCategorySection({ title, entries, isOpen, onPress }: Props) {
  const dispatch = useAppDispatch();

  function openAsset(asset: SelectedAsset) {
    dispatch(setSelectedAssetDetails(asset));
    router.push(sceneNames.ASSET_DETAILS, { currentAsset: title });
  }

  return (
    <>
      <Bar title={title} isOpen={isOpen} onPress={onPress} />
      {isOpen && entries.length === 0 && <NoteCard text={`No ${title} present`} />}
      {isOpen &&
        entries.map((entry, index) => (
          <AssetCard
            // biome-ignore lint/suspicious/noArrayIndexKey: two holdings may be alike in every field.
            key={index}
            entry={entry}
            onOpen={openAsset}
          />
        ))}
    </>
  );
}

function Bar({ title, isOpen, onPress }: Omit<Props, 'entries'>) {
  return (
    <Touchable
      role="button"
      aria-label={`${title} EXPANDABLE LIST ITEM`}
      aria-expanded={isOpen}
      once
      onPress={onPress}
      activeOpacity={0.9}
      style={[styles.bar, isOpen && styles.openBar]}
    >
      <Text
        style={[text.body.primary[isOpen ? 'light' : 'dark'], text.decoration.bold, splitRow.label]}
      >
        {title}
      </Text>
      <TurningArrow
        icon={isOpen ? images.downArrowLight : images.downArrowDark}
        isTurned={isOpen}
      />
    </Touchable>
  );
}

type AssetCardProps = {
  readonly entry: AssetEntry;
  readonly onOpen: (asset: SelectedAsset) => void;
};

function AssetCard({ entry, onOpen }: AssetCardProps) {
  const { title, rows, asset } = entry;
  const open = asset && (() => onOpen(asset));

  return (
    <Card
      topLeft={
        <View style={styles.entry}>
          {title ? <Text style={card.text.primary}>{title}</Text> : null}
          <Rows rows={rows} />
        </View>
      }
      onPress={open}
      touchable
      fullPress={open !== undefined}
      cardButton={open && { text: 'VIEW DETAILS', onPress: open }}
    />
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: 15,
    marginBottom: 15,
    borderRadius: CARD_BORDER_RADIUS,
    backgroundColor: color.special.darkGrey,
  },
  openBar: { backgroundColor: palette.blue['0078c2'] },
  entry: { gap: 10 },
});
