import { type ReactNode, useState } from 'react';
import { Image, StyleSheet, Text, type TextStyle, View } from 'react-native';
import type { PopupModalData } from '@/shared/overlays';
import { getHeightPercentage, getWidthPercentage } from '@/shared/theme/layout';
import { palette } from '@/shared/theme/palette';
import { CARD_BORDER_RADIUS, color, shadow, text } from '@/shared/theme/theme';
import { Touchable } from '../buttons/Touchable';
import { useSinglePress } from '../buttons/useSinglePress';
import { ReadingArea } from '../scrolling/ReadingArea';
import { useIsTextLarge } from '../text/useIsTextLarge';
import { Toast } from './Toast';

type DialogButton = {
  readonly text?: string | undefined;
  readonly onPress: () => void;
  readonly isDisabled?: boolean;
  readonly hint?: string | undefined;
};

type Props = Pick<
  PopupModalData,
  | 'header'
  | 'icon'
  | 'imageUrl'
  | 'disableBodyPadding'
  | 'toastMessage'
  | 'deliberate'
  | 'mustBeRead'
> & {
  readonly children?: ReactNode;
  readonly yesButton: DialogButton;
  /** Stands left of the primary button. */
  readonly noButton?: DialogButton | undefined;
};

/** The card of every dialog: title, content that scrolls when it is long, and the buttons. */
export function DialogCard({ header, icon: Icon, imageUrl, toastMessage, ...card }: Props) {
  const [hasFailed, setHasFailed] = useState(false);
  const isTextLarge = useIsTextLarge();
  const picture = Icon || hasFailed ? undefined : imageUrl;
  // In large text it would leave the message no room, and scrolls with it.
  const head = (
    <>
      {picture && (
        <Image source={{ uri: picture }} onError={() => setHasFailed(true)} style={styles.image} />
      )}
      {header && (
        <Text role="heading" style={[styles.header, isTextLarge && styles.modestHeader]}>
          {header}
        </Text>
      )}
    </>
  );

  return (
    <View style={[styles.place, isTextLarge && styles.wide]}>
      <View style={[styles.card, Icon && styles.belowBadge, picture && styles.belowPicture]}>
        {!isTextLarge && head}
        <ReadingArea keyboardShouldPersistTaps="handled" style={styles.body}>
          {isTextLarge && head}
          <View style={!card.disableBodyPadding && styles.padding}>{card.children}</View>
        </ReadingArea>
        <View style={isTextLarge ? styles.stackedButtons : styles.buttons}>
          {card.noButton && (
            <>
              <CardButton {...card.noButton} deliberate={card.mustBeRead} style={styles.noText} />
              <View style={isTextLarge ? styles.rule : styles.separator} />
            </>
          )}
          <CardButton
            {...card.yesButton}
            deliberate={card.mustBeRead || card.deliberate}
            style={styles.yesText}
          />
        </View>
        <Toast text={toastMessage} accessibilityLabel={`${toastMessage} Message`} />
      </View>
      {Icon && (
        <View style={styles.badge}>
          <Icon width={65} height={65} />
        </View>
      )}
    </View>
  );
}

type CardButtonProps = DialogButton & {
  readonly deliberate: boolean | undefined;
  readonly style: TextStyle;
};

function CardButton({
  text: words = 'OK',
  onPress,
  isDisabled = false,
  deliberate,
  hint,
  style,
}: CardButtonProps) {
  const isTextLarge = useIsTextLarge();
  const press = useSinglePress(onPress);
  return (
    <Touchable
      role="button"
      accessibilityLabel={`${words} Button`}
      accessibilityHint={hint}
      disabled={isDisabled}
      deliberate={deliberate}
      onPress={press}
      style={[styles.button, !isTextLarge && styles.half]}
    >
      <Text style={[style, isDisabled && styles.disabledText]}>{words}</Text>
    </Touchable>
  );
}

const badgeSize = 90;

const buttonText = {
  ...text.body.secondary.dark,
  fontWeight: 'bold',
  textAlign: 'center',
} as const;

const styles = StyleSheet.create({
  place: { width: '80%', flexShrink: 1, marginVertical: Math.max(getHeightPercentage(50), 50) },
  wide: { width: '92%' },
  card: {
    flexShrink: 1,
    paddingTop: getHeightPercentage(20),
    borderRadius: CARD_BORDER_RADIUS,
    backgroundColor: color.light,
    overflow: 'hidden',
  },
  belowBadge: { paddingTop: badgeSize / 2 + getHeightPercentage(10) },
  belowPicture: { paddingTop: 0 },
  badge: {
    ...shadow,
    position: 'absolute',
    top: -badgeSize / 2,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: badgeSize,
    height: badgeSize,
    borderRadius: badgeSize / 2,
    backgroundColor: color.light,
  },
  image: {
    width: '100%',
    // As high as the card is wide, or less to leave room for the words on a small phone.
    height: Math.min(getWidthPercentage(288), getHeightPercentage(230)),
    marginBottom: getHeightPercentage(20),
  },
  header: { ...text.title.tertiary.dark, paddingHorizontal: 20, textAlign: 'center' },
  // At its own size, enlarged, a long word would not fit on a line.
  modestHeader: { ...text.body.primary.dark, ...text.decoration.bold },
  body: { flexGrow: 0 },
  padding: { padding: getHeightPercentage(20) },
  buttons: {
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: color.special.disabledGrey,
  },
  separator: { width: 1, height: '40%', backgroundColor: color.special.darkGrey },
  stackedButtons: { backgroundColor: color.special.disabledGrey },
  rule: { height: 1, marginHorizontal: 20, backgroundColor: color.special.darkGrey },
  half: { flex: 1 },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 50,
    paddingHorizontal: 8,
    paddingVertical: 10,
  },
  noText: buttonText,
  yesText: { ...buttonText, color: color.special.darkBlue },
  disabledText: { color: palette.grey['757575'] },
});
