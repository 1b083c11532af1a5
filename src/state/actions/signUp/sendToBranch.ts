import { logEvent } from '@/shared/analytics/analytics';
import { textIn } from '@/shared/errors';
import { PopupModal } from '@/shared/overlays';

/** For those whom the bank refuses because of their age. */
export function sendToBranch(refusal: unknown) {
  PopupModal.show({
    header: 'Complete Sign Up\nIn-Branch',
    body:
      textIn(refusal, 'errorMessage') ||
      'We apologise for the inconvenience. Please visit the nearest branch for personalized service to complete registration.',
    yesButtonText: 'Okay',
  });
  logEvent('SignUp_Verify_Card_With_TRN_Invalid_Age');
}
