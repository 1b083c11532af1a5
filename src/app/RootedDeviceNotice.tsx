import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { DialogCard } from '@/components/dialogs/DialogCard';
import { DialogText } from '@/components/dialogs/DialogText';
import { RadialGradientContainer } from '@/components/grounds/RadialGradientContainer';
import { splash } from '@/platform/display/splash';
import { contactCustomerCare } from '@/shared/links/bank';

const explanation =
  'This device is rooted or jailbroken. For your security, the ZAV mobile app cannot be used on it.';

/** All that the app shows on a phone whose own protection is broken. Nothing takes it away. */
export function RootedDeviceNotice() {
  useEffect(() => splash.hide(), []);

  return (
    <RadialGradientContainer style={styles.ground}>
      <DialogCard
        header="Device Not Secure"
        yesButton={{ text: 'Call Customer Care', onPress: contactCustomerCare }}
      >
        <DialogText>{explanation}</DialogText>
      </DialogCard>
    </RadialGradientContainer>
  );
}

const styles = StyleSheet.create({
  ground: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
