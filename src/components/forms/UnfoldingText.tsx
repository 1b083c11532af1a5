/*
 * Grows a block of text from nothing to a given height. The owner calls `useUnfolding` and hands
 * the animated value it returns to `UnfoldingText`, which clips its text to that height.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, Text } from 'react-native';
import type { RichText } from '@/shared/texts/RichText';
import { getHeightPercentage } from '@/shared/theme/layout';
import { FORM_FIELD_HEIGHT, text } from '@/shared/theme/theme';
import { ReadingArea } from '../ReadingArea';
import { TextRuns } from '../TextRuns';

export type UnfoldingTextStyle = {
  readonly dropDownTextColor?: string;
  readonly dropDownTextFontSize?: number;
};

/** A height that grows once, when its owner first wants it. */
export function useUnfolding(height = 0) {
  const [unfolded] = useState(() => new Animated.Value(0));
  useEffect(() => {
    // Zero means not wanted yet. Going back to zero later stops a running animation but folds
    // nothing up.
    if (height === 0) return;
    // Height is a layout property, which the native driver can't animate.
    const animation = Animated.timing(unfolded, {
      toValue: height,
      duration: 1500,
      useNativeDriver: false,
    });
    animation.start();
    // Stops the old animation when the height changes or the owner goes; a new one continues from
    // the height reached.
    return () => animation.stop();
  }, [unfolded, height]);
  return unfolded;
}

type Props = {
  readonly children: RichText | undefined;
  readonly height: Animated.Value;
  readonly style?: UnfoldingTextStyle | undefined;
};

/** A text that comes out from behind the field above it. */
export function UnfoldingText({ children = '', height, style }: Props) {
  return (
    <Animated.View style={[styles.block, { height }]}>
      <ReadingArea nestedScrollEnabled>
        <Text
          style={[
            styles.text,
            style?.dropDownTextColor !== undefined && { color: style.dropDownTextColor },
            style?.dropDownTextFontSize !== undefined && { fontSize: style.dropDownTextFontSize },
          ]}
        >
          <TextRuns>{children}</TextRuns>
        </Text>
      </ReadingArea>
    </Animated.View>
  );
}

const fieldHeight = getHeightPercentage(FORM_FIELD_HEIGHT);

/**
 * The negative margin pulls the block up behind the field and the equal padding pushes the text
 * below it. The padding counts towards the height, so text shows only beyond `fieldHeight`.
 */
const styles = StyleSheet.create({
  block: { marginTop: -fieldHeight, paddingTop: fieldHeight, overflow: 'hidden' },
  text: { ...text.body.tertiary.dark, lineHeight: 20, paddingTop: 5 },
});
