import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import type { ImageComponent } from '@/assets/images/ImageComponent';
import { images } from '@/assets/images/images';
import { useTextScale } from '@/platform/display/useTextScale';
import { logEvent } from '@/shared/analytics/analytics';
import { webLinks } from '@/shared/links/webLinks';
import { color, LARGE_TEXT_SCALE, PAGE_MARGIN, text } from '@/shared/theme/theme';
import type { ReceiptRecord, ReceiptType } from '@/shared/types/receipts';
import { onHyperlinkPress } from '@/state/actions/webView/webView';
import { useAppDispatch } from '@/state/hooks';
import { Touchable } from '../buttons/Touchable';
import { type PressHandler, useSinglePress } from '../buttons/useSinglePress';
import { ShapeLabel } from '../text/ShapeLabel';
import { ReceiptCard } from './ReceiptCard';
import { receiptKinds } from './receiptKinds';
import { useReceiptSharing } from './useReceiptSharing';

/** Where the customer goes from a receipt. */
export type ReceiptActions = {
  readonly makeAnotherTransaction?: (() => void) | undefined;
  readonly backToAccounts: () => void;
  /** Forgets the finished transaction. */
  readonly cleanupFunction: () => void;
};

type Props = {
  readonly type: ReceiptType;
  /** The one that would be shared. */
  readonly record: ReceiptRecord | undefined;
  readonly actions: ReceiptActions;
  /** "dark" for a light ground. */
  readonly iconTheme?: IconTheme;
};

type IconTheme = 'light' | 'dark';

export function ReceiptTiles({ type, record, actions, iconTheme = 'light' }: Props) {
  const dispatch = useAppDispatch();
  const { copy, shareReceipt } = useReceiptSharing(
    record && <ReceiptCard type={type} record={record} />,
  );
  const { event, name, again, shareCaption, backCaption } = receiptKinds[type];
  const { makeAnotherTransaction, backToAccounts, cleanupFunction } = actions;
  const logPress = (button: string) => logEvent(`${event}_${button}_Btn`);

  function repeat() {
    makeAnotherTransaction?.();
    logPress('Again');
    if (!again?.keepsTransaction) cleanupFunction();
  }

  async function sharePicture(kind: string) {
    try {
      await shareReceipt(kind);
      logPress('Share');
    } catch {
      // The receipt stays on the screen, where it can be shared again.
    }
  }

  function giveFeedback() {
    dispatch(onHyperlinkPress(webLinks.giveLiveChatFeedback));
    logPress('Feedback');
  }

  function goBack() {
    backToAccounts();
    cleanupFunction();
    logPress('Back_To_Accounts');
  }

  const isChat = type === 'liveChat';
  const { ground, shareIcon, backIcon } = themes[iconTheme];
  return (
    <View style={styles.row}>
      <LinearGradient colors={[`${ground}00`, ground]} style={styles.fade} />
      {again && makeAnotherTransaction && <Tile {...again} theme="highlighted" onPress={repeat} />}
      {record && name && (
        <Tile
          caption={shareCaption ?? 'Share Receipt'}
          icon={shareIcon}
          theme={iconTheme}
          onPress={() => sharePicture(name)}
        />
      )}
      {isChat && (
        <Tile
          caption="Give Feedback"
          icon={images.rateIconDark}
          theme="highlighted"
          onPress={giveFeedback}
        />
      )}
      <Tile
        caption={backCaption ?? 'Back to Accounts'}
        icon={backIcon}
        theme={iconTheme}
        onPress={goBack}
      />
      {copy}
    </View>
  );
}

type TileProps = {
  readonly caption: string;
  readonly icon: ImageComponent;
  readonly theme: IconTheme | 'highlighted';
  readonly onPress: PressHandler;
};

function Tile({ caption, icon: Icon, theme, onPress }: TileProps) {
  const press = useSinglePress(onPress);
  const width = 80 * Math.min(useTextScale(), LARGE_TEXT_SCALE);
  const { label, ...look } = looks[theme];
  return (
    <View style={[styles.place, { width }, theme === 'highlighted' && styles.onWhite]}>
      <Touchable role="button" deliberate onPress={press} style={[styles.tile, look]}>
        <Icon width={25} height={25} />
        <ShapeLabel style={[styles.caption, { color: label }]}>{caption}</ShapeLabel>
      </Touchable>
    </View>
  );
}

const { yellow, darkGrey } = color.special;

const themes = {
  light: {
    ground: color.gradient.end,
    shareIcon: images.shareIconLight,
    backIcon: images.backToIconLight,
  },
  dark: { ground: color.light, shareIcon: images.shareIconDark, backIcon: images.backToIconDark },
};

const looks = {
  light: { borderColor: color.light, label: color.light },
  dark: { borderColor: darkGrey, label: color.dark },
  highlighted: { borderColor: yellow, backgroundColor: yellow, label: color.dark },
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'center',
    gap: PAGE_MARGIN,
    alignSelf: 'center',
    width: '93%',
    paddingVertical: 20,
  },
  // A long receipt fades out above the tiles, so that it doesn't look like its end.
  fade: {
    position: 'absolute',
    top: -30,
    left: 0,
    right: 0,
    height: 30,
    pointerEvents: 'none',
  },
  place: { flexShrink: 1, borderRadius: 15 },
  // Pale while it waits, the yellow would turn green on the page's blue.
  onWhite: { backgroundColor: color.light },
  // From the top, so that the icons stand side by side whatever their captions need.
  tile: {
    flexGrow: 1,
    alignItems: 'center',
    gap: 8,
    minHeight: 105,
    paddingVertical: 18,
    paddingHorizontal: 4,
    borderRadius: 15,
    borderWidth: 1,
  },
  caption: { ...text.body.tertiary.dark, textAlign: 'center' },
});
