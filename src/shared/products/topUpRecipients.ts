import type { BillPayee } from '../types/payments';
import { getValueFromBillPayeeAccount } from './payees';

/** The two carriers, as the customer knows them. */
export const serviceProvider = { DIGICEL: 'Digicel', FLOW: 'Flow' } as const;
export type ServiceProvider = (typeof serviceProvider)[keyof typeof serviceProvider];

export const merchantIdOf = (carrier: ServiceProvider) =>
  carrier === serviceProvider.DIGICEL ? 'DTOP' : 'FTOP';

export const serviceProviderOf = ({ bnfId }: Pick<BillPayee, 'bnfId'>): ServiceProvider =>
  bnfId === 'DTOP' ? serviceProvider.DIGICEL : serviceProvider.FLOW;

/** The field in which a carrier's payees keep their phone number. */
export const phoneFieldOf = (merchantId: string) => `${merchantId}_PHONE_NO_MFM`;

/** The field that lists the credits which a carrier sells. */
export const creditFieldOf = (merchantId: string) => `${merchantId}_CREDIT_AMT_MFM`;

export const getMobileNumberFromBillPayeeAccount = (recipient: BillPayee): string | undefined =>
  getValueFromBillPayeeAccount(recipient, phoneFieldOf('DTOP')) ||
  getValueFromBillPayeeAccount(recipient, phoneFieldOf('FTOP'));
