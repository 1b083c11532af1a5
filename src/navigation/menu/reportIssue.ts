import { feedbackService } from '@/platform/services/feedbackService';
import { PopupModal } from '@/shared/overlays';
import { getValueFromToken } from '@/shared/session/appToken';

/** Milliseconds that the service is given to take note of the customer. */
const notingTime = 50;

/** Opens the feedback service's message centre for this customer, or says that it can't. */
export async function reportIssue() {
  const customerId = await getValueFromToken('crmId').catch(() => '');
  if (customerId !== '' && (await openMessageCentreFor(customerId))) return;
  PopupModal.show({
    header: 'Message Centre Unavailable',
    body: "The message centre is currently unavailable but will be back shortly. We're sorry for the inconvenience.",
    yesButtonText: 'Okay',
  });
}

async function openMessageCentreFor(customerId: string) {
  feedbackService.setPersonField('Feedback', 'ZAV App');
  feedbackService.setPersonField('CRM ID', customerId);
  await new Promise(resolve => setTimeout(resolve, notingTime));
  return feedbackService.openMessageCentre();
}
