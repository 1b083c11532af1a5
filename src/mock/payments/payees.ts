/*
 * Defines the payees that the customer starts with and the form in which a payee's fields are
 * stored. `fieldMapping` makes that form for the list here and also for payees that are added or
 * changed later, so masking happens in one place.
 */
import type { BillPayee, PayeeFieldMapping } from '@/shared/types/payments';
import { creditCards } from '../cards/creditCards';

const currencies = ['JMD', 'EUR', 'GBP', 'USD', 'CAD'];

/** What the bank keeps of one field of a payee. Card numbers are masked. */
export const fieldMapping = (
  cmfId: number,
  merchantFieldId: string,
  value: string,
): PayeeFieldMapping => {
  // Masking takes exactly sixteen digits and keeps the first six and the last four:
  // '1234567890123456' becomes '123456******3456'. A value that is already masked does not match
  // and stays as it is, so an update may send it back.
  const isCard = merchantFieldId === 'CCCT_CARD_NO_MFM';
  return {
    cmfId,
    merchantFieldId,
    merchantFieldValue: isCard ? value.replace(/^(\d{6})\d{6}(\d{4})$/, '$1******$2') : value,
    mandatory: 'Y',
    mask: isCard ? 'Y' : 'N',
  };
};

/**
 * The first four characters of `fieldId` are the merchant: 'DTOP_PHONE_NO' gives 'DTOP'. Field ids
 * are derived from the payee's id: 1392245 with two values gets 332245 and 332246. What is `given`
 * comes last and so overrides the defaults.
 */
const payee = (
  payeeId: number,
  payeeNickname: string,
  fieldId: string,
  values: readonly string[],
  given: Partial<BillPayee> = {},
): BillPayee => ({
  payeeId,
  payeeNickname,
  bnfId: fieldId.slice(0, 4),
  merchantFieldMappings: values.map((value, index) =>
    fieldMapping(payeeId - 1060000 + index, `${fieldId}_MFM`, value),
  ),
  supportedCurrencies: currencies,
  card: true,
  ...given,
});

/** Each has an id of its own and one card: a payment or a deletion names nothing but the payee. */
function cardPayee(payeeId: number, payeeNickname: string, cardIndex: number) {
  const cardNumber = creditCards[cardIndex]?.cardNumber ?? '';
  return payee(payeeId, payeeNickname, 'CCCT_CARD_NO', [cardNumber, cardNumber], { card: false });
}

/**
 * Ids must stay unique, because updating and deleting act on every payee with a matching id.
 */
export const payees: readonly BillPayee[] = [
  payee(1388201, 'Keisha', 'DTOP_PHONE_NO', ['8763824417']),
  payee(1388214, 'Daddy', 'DTOP_PHONE_NO', ['8764559038']),
  payee(1388230, 'Andre', 'FTOP_PHONE_NO', ['8765217746']),
  payee(1389077, 'NWC', 'NWCJ_ACC_NO', ['004418265307'], { card: false }),
  payee(1389112, 'DIGICEL', 'DIGI_PHONE_NO', ['3824417']),
  cardPayee(1393074, 'Credit Card Bill', 0),
  cardPayee(1393081, 'Credit Card Bill 2', 1),
  payee(1390458, 'Landline', 'CWJL_ACC_NO', ['1876927045518']),
  payee(1390466, 'JPS', 'JPSC_CUST_PRMS', ['204518736611']),
  payee(1390471, 'JPS 14 HOPE RD', 'JPSC_CUST_PRMS', ['204518901274']),
  payee(1391836, 'Car Loan', 'CTLC_ACC_NO', ['311750942']),
  payee(1391902, 'Home Internet!!!', 'FLOW_ACC_NO', ['88041726350019427716']),
  payee(1392245, 'Mama&#39;s Light Bill', 'JPSC_CUST_PRMS', ['209917340052', '209917340052']),
  payee(1392610, 'Tele Store', 'TELS_ACC_NO', ['40017725518830964421'], {
    supportedCurrencies: [],
    card: null,
  }),
];

/** Comes with the nickname "cc bill". */
export const creditCardBill = (payeeId: number) => cardPayee(payeeId, 'Credit Card Bill', 4);
