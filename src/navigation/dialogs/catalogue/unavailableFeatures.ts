import type { DialogName } from '@/shared/dialogNames';
import { webLinks } from '@/shared/links/webLinks';
import {
  autoPayAddUnavailableTitle,
  autoPayEditDeleteUnavailableTitle,
  autoPayUnavailableTitle,
  autoPayViewHistoryUnavailableTitle,
} from '@/shared/texts/texts';
import { showWebLink } from '@/state/actions/webView/webView';
import type { CatalogueEntry } from '../CatalogueEntry';

type Row = readonly [name: DialogName, header: string, subject: string];

const backShortly =
  (closing: string) =>
  ([name, header, subject]: Row): CatalogueEntry => ({
    name,
    header,
    body: `${subject} is currently unavailable but will be back shortly. ${closing} for the inconvenience.`,
    yesButtonText: 'Okay',
  });

const onWebsite = ([name, header, subject]: Row): CatalogueEntry => ({
  name,
  header,
  body: `${subject} is currently unavailable but can still be done from our website. We apologize for the inconvenience.`,
  yesButtonText: 'Visit Website',
  yesButtonAction: ({ dispatch }) => dispatch(showWebLink(webLinks.signIn)),
  noButtonText: 'Dismiss',
});

const tryLater = ([name, header, subject]: Row): CatalogueEntry => ({
  name,
  header,
  body: `${subject} is currently unavailable. Please try again later.`,
  yesButtonText: 'OKAY',
});

const temporarily = ([name, header, subject]: Row): CatalogueEntry => ({
  name,
  header,
  body: `${subject} is temporarily unavailable.`,
  yesButtonText: 'OKAY',
});

const sorry: readonly Row[] = [
  ['AddRecipientDisabled', 'Add Recipient Unavailable', 'Adding recipients for mobile top-up'],
  [
    'DeleteRecipientDisabled',
    'Delete Recipient Unavailable',
    'Deleting recipients for mobile top-up',
  ],
  ['EditRecipientDisabled', 'Edit Recipient Unavailable', 'Editing recipients for mobile top-up'],
  [
    'ManageRecipientDisabled',
    'Edit/Delete Recipient Unavailable',
    'Editing and Deleting recipients for mobile top-up',
  ],
  ['AddPayeeDisabled', 'Add Payee Unavailable', 'Add payee'],
  ['BillPaymentsDisabled', 'Bill Payments Unavailable', 'Bill payments'],
  ['MobileTopUpDisabled', 'Mobile Top-Up Unavailable', 'Mobile Top-Up'],
  [
    'CreditCardBillPaymentsDisabled',
    'Credit Card Bill Payments Unavailable',
    'Payments to credit cards',
  ],
  ['TransfersDisabled', 'Transfers Unavailable', 'Transfers'],
  ['ViewStatementsDisabled', 'View Statements Unavailable', 'View Statements'],
  [
    'ViewBankAccountStatementsDisabled',
    'Bank Account Statements Unavailable',
    'Bank Account Statements',
  ],
  [
    'ViewCreditCardStatementsDisabled',
    'Credit Card Statements Unavailable',
    'Credit Card Statements',
  ],
];

const sorryWithCurlyApostrophe: readonly Row[] = [
  ['LoginDisabled', 'Important Notice', 'Login'],
  ['ManageProfileDisabled', 'Manage Profile Unavailable', 'Profile management'],
  ['ManageCreditCardDisabled', 'Manage Credit Card Unavailable', 'Credit card management'],
  ['TokenManagementDisabled', 'Token Management Unavailable', 'Token management'],
];

const verySorry: readonly Row[] = [
  ['LiveChatDisabled', 'Customer Care Live Chat Unavailable', 'Customer Care Live Chat'],
  [
    'openNewAccountForExistingCustomerDisabled',
    'Opening A New Account Unavailable',
    'Opening a new account',
  ],
];

const websiteInstead: readonly Row[] = [
  ['AddBeneficiaryDisabled', 'Add Beneficiary Unavailable', 'Adding a beneficiary'],
  ['DeleteBeneficiariesDisabled', 'Delete Beneficiaries Unavailable', 'Deleting beneficiaries'],
  [
    'DeleteOtherBankBeneficiariesDisabled',
    'Deleting Other Bank Beneficiaries Unavailable',
    'Deleting beneficiaries from other banks',
  ],
  ['EditBeneficiariesDisabled', 'Edit Beneficiary Unavailable', 'Editing beneficiaries'],
  [
    'EditOtherBankBeneficiariesDisabled',
    'Edit Other Bank Beneficiary Unavailable',
    'Editing other bank beneficiaries',
  ],
  [
    'EditDeleteBeneficiariesDisabled',
    'Edit/Delete Beneficiary Unavailable',
    'Editing and deleting beneficiaries',
  ],
];

const autoPayment: readonly Row[] = [
  ['AutoPayFeatureUnavailable', autoPayUnavailableTitle, 'Auto-payment'],
  [
    'AutoPayViewHistoryFeatureUnavailable',
    autoPayViewHistoryUnavailableTitle,
    'Auto-payment History View',
  ],
  [
    'AutoPayEditDeleteFeatureUnavailable',
    autoPayEditDeleteUnavailableTitle,
    'Auto-payment Edit & Delete',
  ],
  ['AutoPayAddFeatureUnavailable', autoPayAddUnavailableTitle, 'Auto-payment Add'],
];

const quickSend: readonly Row[] = [
  ['QuickAddDisabled', 'Quick Add Unavailable', 'Adding a beneficiary via Quick Send'],
  ['QuickRequestDisabled', 'Quick Request Unavailable', 'Making a Quick Request'],
  ['QuickSendDisabled', 'Quick Send Unavailable', 'Making a transfer via Quick Send'],
];

/** Told when the bank has switched a feature off. */
export const unavailableFeatures: readonly CatalogueEntry[] = [
  ...sorry.map(backShortly("We're sorry")),
  ...sorryWithCurlyApostrophe.map(backShortly('We’re sorry')),
  ...verySorry.map(backShortly("We're very sorry")),
  ...websiteInstead.map(onWebsite),
  ...autoPayment.map(tryLater),
  ...quickSend.map(temporarily),
  {
    name: 'AddOtherBeneficiaryDisabled',
    header: 'Add Other Bank Beneficiary Unavailable',
    body: 'Adding a beneficiary for another bank is currently unavailable. We apologize for the inconvenience.',
    yesButtonText: 'Okay',
  },
];
