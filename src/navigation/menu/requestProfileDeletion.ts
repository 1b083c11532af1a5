import { opening } from '@/platform/otherApps/opening';
import { bank } from '@/shared/links/bank';
import { getValueFromToken } from '@/shared/session/appToken';
import { toTitleCase } from '@/shared/texts/strings';
import type { MenuTools } from './MenuEntry';

/** Prepares the mail by which the customer asks for it; sending it is left to them. */
export async function requestProfileDeletion({ actions, getState }: MenuTools) {
  const customerId = await getValueFromToken('crmId').catch(() => '');
  const { firstName, lastName } = getState().userProfile;
  const body = [
    'Please provide your contact details and a representative will reach out to you within 24 hours.',
    '',
    `Customer Id: ${customerId}`,
    `Name: ${toTitleCase(firstName)} ${toTitleCase(lastName)} `,
    'Contact Number: ',
  ].join('\r\n');

  const mail = { to: bank.profileRequestsMailbox, subject: 'Delete Profile', body };
  const isPrepared = customerId !== '' && (await opening.composeMail(mail));
  if (!isPrepared) actions.serverError();
}
