import { opening } from '@/platform/otherApps/opening';
import type { DialogName } from '@/shared/dialogNames';
import { isRecord } from '@/shared/isRecord';
import { contactCustomerCare } from '@/shared/links/bank';
import { webLinks } from '@/shared/links/webLinks';
import {
  beforeWeBeginDebitCardTitle,
  beforeWeBeginTRNTitle,
  loginAdvice,
} from '@/shared/texts/texts';
import { leaveSignUp } from '@/state/actions/signUp/leaveSignUp';
import { showWebLink } from '@/state/actions/webView/webView';
import type { CatalogueEntry } from '../CatalogueEntry';
import { CardNumberHelp, PinningHelp, SerialNumberHelp } from '../SignUpHelp';

const help = (name: DialogName, header: string, body: CatalogueEntry['body']): CatalogueEntry => ({
  name,
  header,
  body,
  yesButtonText: 'OKAY',
});

const callForHelp = (name: DialogName, header: string, body: string): CatalogueEntry => ({
  name,
  header,
  body,
  yesButtonText: 'Call Customer Care',
  yesButtonAction: contactCustomerCare,
  noButtonText: 'Dismiss',
});

export const signUpHelp: readonly CatalogueEntry[] = [
  help('LocateCardNumber', 'Finding Your Card Number', <CardNumberHelp />),
  help('LocateSerialNumber', 'Security Token (Hard) Serial Number', <SerialNumberHelp />),
  help(
    'PinInfo',
    'What Is Your Lumio/Debit Card PIN?',
    'Your PIN is the 4-digit number you enter at an ABM or on a Point-of-Sale machine when using your ZAV Visa Debit or Lumio Card.',
  ),
  help(
    'CardNumberRequired',
    'Action Required',
    'Please enter the last four (4) digits of your lumio/debit card number.',
  ),
  help(
    'BeforeWeBeginDebitCardInformation',
    beforeWeBeginDebitCardTitle,
    'This is your Lumio or Visa Debit card used at the ABM or Point of Sale Machine.',
  ),
  help(
    'BeforeWeBeginTRNInformation',
    beforeWeBeginTRNTitle,
    'This is your Tax Registration Number or any ID that was used to open your bank account.',
  ),
  {
    ...callForHelp(
      'ProfileAlreadyExist',
      'Profile Already Exist',
      `Your card is already registered with an online profile. Please contact customer care for assistance. ${loginAdvice}`,
    ),
    noButtonAction: ({ dispatch }) => dispatch(leaveSignUp()),
  },
  callForHelp(
    'DebitCardIssue',
    'Debit Card Issue',
    'Unfortunately, we have identified an issue with your Debit Card. Kindly contact our Customer Care Center for further assistance.',
  ),
  callForHelp(
    'VirtualCardSignUp',
    'Unable To Complete Signup',
    'Please contact the Customer Care team for assistance with your Virtual Card number.',
  ),
  {
    name: 'PinningRequired',
    header: 'Pinning Required',
    body: <PinningHelp />,
    yesButtonText: 'Visit Website',
    yesButtonAction: ({ dispatch }) => dispatch(showWebLink(webLinks.pinCard)),
    noButtonText: 'Dismiss',
  },
  {
    name: 'RetreiveAccessCode',
    header: 'Retrieve Access Code',
    yesButtonText: 'Open Email',
    yesButtonAction: () => void opening.mailInbox(),
    noButtonText: 'Dismiss',
    withCustomData: (_, props) => {
      const email = isRecord(props) && typeof props.email === 'string' ? props.email : '';
      return {
        body: `Your one time access code has been generated and sent to your email address ending ${email}`,
      };
    },
  },
];
