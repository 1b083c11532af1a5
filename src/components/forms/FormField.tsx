import { type ReactNode, useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { announce } from '@/platform/display/announce';
import { liveRegion } from '@/platform/display/liveRegion';
import { getHeightPercentage } from '@/shared/theme/layout';
import { palette } from '@/shared/theme/palette';
import { formField, text } from '@/shared/theme/theme';
import { FieldFrame } from './FieldFrame';
import { FieldLabel } from './FieldLabel';

type Props = {
  readonly primaryLabel?: string | undefined;
  readonly component: ReactNode;
  /** Stands under the frame: a hint, or what is wrong. */
  readonly secondaryLabel?: string | undefined;
  readonly hasError?: boolean;
  /** Spoken after what is wrong. */
  readonly accessibilityLabelError?: string | undefined;
  readonly hasHint?: boolean | undefined;
  /** False keeps the label's line free when there is none. */
  readonly hideLabel?: boolean;
  readonly icon?: ReactNode;
  readonly isDisabled?: boolean | undefined;
  readonly borderColor?: string | undefined;
  /** Else the field takes the free width. */
  readonly width?: number;
  readonly noPadding?: boolean | undefined;
};

/** The labelled frame around the content of every form field. */
export function FormField({
  primaryLabel,
  component,
  secondaryLabel,
  hasError = false,
  accessibilityLabelError,
  hasHint = true,
  hideLabel = true,
  icon,
  isDisabled = false,
  borderColor,
  width,
  noPadding = false,
}: Props) {
  const explanation = hasError && secondaryLabel && accessibilityLabelError;
  const problem = hasError ? secondaryLabel : undefined;
  useEffect(() => announce(problem), [problem]);

  return (
    <View
      style={[
        width === undefined ? styles.stretching : { width },
        hasHint ? styles.hinted : formField.container,
        borderColor !== undefined && styles.outlined,
        noPadding && styles.tight,
      ]}
    >
      {(primaryLabel || !hideLabel) && (
        <FieldLabel
          label={primaryLabel}
          icon={icon}
          accessibilityLabel={primaryLabel && `Form Field Label: ${primaryLabel}`}
          style={isDisabled && text.body.tertiary.grey}
        />
      )}
      <FieldFrame
        style={[
          isDisabled && styles.disabledFrame,
          borderColor !== undefined && { borderColor, borderWidth: 1.3 },
          hasError && styles.faultyFrame,
        ]}
      >
        {component}
      </FieldFrame>
      {hasHint && (
        <Text
          aria-label={explanation ? `${secondaryLabel} ${explanation}` : undefined}
          {...liveRegion}
          style={[styles.hint, hasError && styles.fault]}
        >
          {secondaryLabel}
        </Text>
      )}
    </View>
  );
}

const hintHeight = text.body.tertiary.dark.lineHeight;
const hintMargin = 2;

/** The line for hint and message is always there, so that a message moves nothing. */
const hintSpace = hintMargin + hintHeight;

const styles = StyleSheet.create({
  // Not `flex`, which in a column would make all fields equally high.
  stretching: { width: '100%', flexShrink: 1 },
  hinted: { paddingBottom: formField.container.paddingBottom - hintSpace },
  outlined: { paddingBottom: getHeightPercentage(5) },
  tight: { paddingBottom: 0 },
  disabledFrame: {
    backgroundColor: palette.white.eef2f4,
    borderColor: palette.grey.d2d7db,
  },
  faultyFrame: { borderColor: palette.red },
  hint: { ...text.body.tertiary.dark, minHeight: hintHeight, marginTop: hintMargin },
  fault: { color: palette.red },
});
