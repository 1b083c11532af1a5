/*
 * Draws the centred block that stands in place of a list's rows, in one of two forms. While
 * `isFetching` is true, `EmptyState` shows a spinner with an optional text; otherwise it hands the
 * remaining props to `Content`, which stacks icon, picture, texts and button from top to bottom.
 * Both forms share one place on the screen, so the margins are worked out once, before the choice.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { ImageComponent } from '@/assets/images/ImageComponent';
import { toTitleCase } from '@/shared/texts/strings';
import { getHeightPercentage } from '@/shared/theme/layout';
import { palette } from '@/shared/theme/palette';
import { color, text } from '@/shared/theme/theme';
import { Button } from './buttons/Button';
import type { PressHandler } from './buttons/useSinglePress';
import { Spinner } from './Spinner';
import { useIsTextLarge } from './text/useIsTextLarge';

type Props = {
  readonly primaryText?: string;
  readonly secondaryText?: string | undefined;
  /** Stands in a grey circle, moved right by `iconOffset`. */
  readonly icon?: ImageComponent;
  readonly iconOffset?: number;
  readonly image?: ImageComponent;
  /**
   * Drawn only when `text` is given and not empty; an `onPress` alone shows nothing.
   */
  readonly button?: { readonly text?: string; readonly onPress?: PressHandler };
  /** Shows that the list is still being loaded, and nothing else. */
  readonly isFetching?: boolean;
  readonly isFetchingText?: string;
  /**
   * Touches only the secondary text: 'light' gives it the dark style, 'dark' or nothing the grey
   * one.
   */
  readonly theme?: 'light' | 'dark';
  readonly noMarginTop?: boolean;
  readonly noTextWidthRestriction?: boolean;
};

/** Stands where a list is empty or not there yet. */
export function EmptyState({ isFetching = false, isFetchingText, noMarginTop, ...content }: Props) {
  // The later style wins: `noMarginTop` beats the 15 for large text, which beats the usual margin.
  // The hook must stay above the branch below, so that each render calls it.
  const place = [styles.place, useIsTextLarge() && styles.high, noMarginTop && styles.atTop];
  if (!isFetching) {
    return (
      <View style={place}>
        <Content {...content} />
      </View>
    );
  }
  return (
    <View aria-busy style={place}>
      <Spinner size="large" />
      {isFetchingText && <Text style={[styles.primary, styles.waiting]}>{isFetchingText}</Text>}
    </View>
  );
}

/**
 * Leaves out what isn't given, except the primary text: its line is drawn even without
 * `primaryText`.
 */
function Content({
  primaryText,
  secondaryText,
  icon: Icon,
  iconOffset = 0,
  image: Picture,
  button,
  theme,
  noTextWidthRestriction = false,
}: Props) {
  return (
    <>
      {Icon && (
        <>
          <View style={styles.circle}>
            <Icon width={90} height={90} style={{ marginLeft: iconOffset }} />
          </View>
          <View style={styles.bar} />
        </>
      )}
      {Picture && <Picture width={150} height={150} style={styles.picture} />}
      <View style={noTextWidthRestriction ? styles.wide : styles.narrow}>
        <Text style={styles.primary}>{toTitleCase(primaryText)}</Text>
        {secondaryText && (
          <Text
            style={[text.body.secondary[theme === 'light' ? 'dark' : 'grey'], styles.secondary]}
          >
            {secondaryText}
          </Text>
        )}
      </View>
      {button?.text && (
        <View style={styles.button}>
          <Button text={button.text} variant="secondary" width="70%" onPress={button.onPress} />
        </View>
      )}
    </>
  );
}

/**
 * `high` and `atTop` replace nothing but the `marginTop` of `place`, so the centring holds in each
 * case.
 */
const styles = StyleSheet.create({
  place: { alignItems: 'center', marginTop: getHeightPercentage(65) },
  high: { marginTop: 15 },
  atTop: { marginTop: 0 },
  waiting: { marginTop: 15 },
  circle: {
    width: 140,
    height: 140,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 70,
    backgroundColor: color.special.lightGrey,
  },
  bar: { width: 70, height: 2, marginVertical: 20, backgroundColor: palette.grey['9b9b9b'] },
  picture: { marginBottom: 20 },
  narrow: { width: '80%' },
  wide: { width: '100%' },
  primary: { ...text.body.primary.dark, ...text.decoration.bold, textAlign: 'center' },
  secondary: { marginTop: 5, textAlign: 'center' },
  button: { width: '100%', alignItems: 'center', marginTop: 25 },
});
