import { DebitCardState } from '@/shared/constants';
import type { AccountTransaction } from '@/shared/types/accounts';
import type { LumioCardState } from '@/shared/types/cards';
import type { PastPayment } from '@/shared/types/payments';
import type { CustomerInfo } from '@/shared/types/profile';
import { accountAliases, bankAccounts } from './accounts/bankAccounts';
import { creditCards } from './cards/creditCards';
import { customer } from './customer';
import { devices } from './notifications/devices';
import { inbox } from './notifications/messages';
import { autoPayments } from './payments/autoPayments';
import { payees } from './payments/payees';
import { beneficiaries, otherBeneficiaries } from './transfers/beneficiaries';

type Entry = {
  /** The number of the account or card. */
  readonly account: string;
  readonly transaction: AccountTransaction;
};

const customerInfo: CustomerInfo = {
  cellPhoneContactId: '',
  emailContactId: '4820617',
  homePhoneContactId: '593042',
  trn: customer.trn,
  dob: '14-Mar-1986',
  gender: 'male',
  email: 'marlon.bennett@example.com',
  homePhone: '+18769274135',
  // No number was ever given.
  cellPhone: '+',
  address: '14 Hope Road, Kingston 10',
};

/** All that can change while the app runs. Records are replaced, never changed in place. */
export function openBooks() {
  let lastNumber = 41062700;
  return {
    nextNumber: () => ++lastNumber,

    username: '',
    wrongPasswords: 0,
    hasSoftToken: false,
    customerInfo,
    isSurveyCompleted: false,

    accounts: bankAccounts,
    aliases: accountAliases,
    creditCards,
    /** Money that moved during this run, newest first. */
    entries: [] as readonly Entry[],
    /** By serial number. */
    blockedCards: [] as readonly string[],
    debitCardStatus: DebitCardState.Active as DebitCardState,
    lumioCardStatus: 'ACTIVE' as LumioCardState,

    beneficiaries,
    otherBeneficiaries,

    payees,
    /** Made during this run, newest first. */
    payments: [] as readonly PastPayment[],
    autoPayments: autoPayments(),

    inbox: inbox(),
    devices,
    isSubscribed: true,
  };
}

export type Books = ReturnType<typeof openBooks>;
