/*
 * Wraps the search input, whose text is held by the caller, and keeps only whether the input has
 * focus. Focus switches two listeners on and off, one for the hidden keyboard and one for the
 * hardware back key, so that leaving the search comes before leaving the screen.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { FieldInput } from '@/components/forms/FieldInput';
import { FormField } from '@/components/forms/FormField';
import { onHardwareBack } from '@/platform/device/hardwareBack';
import { dismissKeyboard, onKeyboardHidden } from '@/platform/keyboard/keyboard';
import { platformOS } from '@/platform/platformOS';
import { accessibilityLabels } from '@/shared/texts/accessibilityLabels';
import { formField } from '@/shared/theme/theme';

type Props = { readonly value: string; readonly onChange: (text: string) => void };

const label = 'Select Merchant';

export function MerchantSearch({ value, onChange }: Props) {
  const [hasFocus, setHasFocus] = useState(false);

  // The back key ends the search first. Android's keyboard takes that press itself, and only hides.
  useEffect(() => {
    // Without focus nothing is registered, so the back key keeps its usual effect.
    if (!hasFocus) return;
    const stopListening = [
      onKeyboardHidden(dismissKeyboard),
      onHardwareBack(() => {
        dismissKeyboard();
        // By React Native's convention for back handlers, true reports the press as used, which
        // stops it from also closing the screen.
        return true;
      }),
    ];
    // Runs on blur and on unmount. Without it, each new focus would add another pair of listeners.
    return () => {
      for (const stop of stopListening) stop();
    };
  }, [hasFocus]);

  return (
    <FormField
      primaryLabel={label}
      hasHint={false}
      noPadding
      component={
        <View style={formField.content}>
          <FieldInput
            value={value}
            onChangeText={onChange}
            onFocus={() => setHasFocus(true)}
            onBlur={() => setHasFocus(false)}
            placeholder="Search Merchant Full/Nick name (eg. JPS)"
            accessibilityLabel={label}
            testID={accessibilityLabels.addNewPayee.selectMerchantInput}
            maxLength={40}
            autoCorrect={false}
            clearButtonMode="always"
            keyboardType={platformOS === 'android' ? 'visible-password' : 'default'}
          />
        </View>
      }
    />
  );
}
