import { opening } from '@/platform/otherApps/opening';

/** How customers reach the bank. These stand in until the bank gives its own. */
export const bank = {
  customerCareNumber: '1-888-555-0142',
  /** For customers whom the bank denies something. */
  restrictedActionNumber: '1-888-555-0143',
  /** Takes requests about online profiles, such as their deletion. */
  profileRequestsMailbox: 'profile.requests@zavorabank.example',
  website: 'https://www.zavorabank.example',
  /** As texts call it. */
  websiteName: 'zavorabank.example',
  loansPage: 'https://www.zavorabank.example/loans',
  creditCardsPage: 'https://www.zavorabank.example/credit-cards',
} as const;

/** For a sentence, whose lines don't break at its hyphens. */
export const writtenNumber = (phoneNumber: string) => phoneNumber.replaceAll('-', '\u2011');

/** Starts a call to the bank's customer care in the phone's dialler. */
export function contactCustomerCare() {
  void opening.dial(bank.customerCareNumber);
}
