/*
 * Keeps the catalogue of billers and the form fields that each of them asks for. `merchants` is
 * flattened once, when the module loads, from a table keyed by category. `merchantDetails` works
 * per call: it takes the entry in `ownFields`, or else makes up a general account number field.
 * The two do not depend on each other, so ids outside the catalogue, such as DTOP, have fields as
 * well.
 */
import type { Merchant, MerchantDetails, MerchantField } from '@/shared/types/payments';

const categories: Readonly<
  Record<string, readonly [name: string, merchants: Readonly<Record<string, string>>]>
> = {
  EDUC: [
    'Education',
    {
      CAMI: 'CARIBBEAN MARITIME INSTITUTE',
      ICAJ: 'INSTITUTE OF ACCOUNTANTS JAMAICA  ',
    },
  ],
  ELCT: ['Electricity', { JPSC: 'JAMAICA PUBLIC SERVICE COMPANY' }],
  FAMI: [
    'Financial and Mortgage Inst',
    {
      AIMF: 'ALL ISLAND MORTGAGE FUND',
      CCCT: 'CREDIT CARD CENTRE',
      CMKT: 'ZAV CAPITAL MARKETS LIMITED',
      EDCC: 'EDUCATORS CO-OP CREDIT UNION ',
    },
  ],
  INRC: [
    'Insurance',
    { ZAVI: 'ZAV INSURANCE COMPANY LIMITED', SMRT: 'SAFE MOTORING INSURANCE    ' },
  ],
  OTBL: [
    'Other Bills',
    {
      BUSJ: 'BUSINESS REGISTRY OF JAMAICA',
      DHLJ: 'DOORSTEP HAULAGE AND LOGISTICS JA',
      HPFS: 'HOPE PARK FUNERAL SERVICES',
    },
  ],
  TLPN: [
    'Telephone',
    {
      CWJL: 'CARIBBEAN WIRELESS JAMAICA LIMITED',
      FLXD: 'FLOW POSTPAID MOBILE',
      FLXE: 'FLOW BUSINESS',
    },
  ],
};

/**
 * Follows the order in which the table is written, category by category. FLXE is the one merchant
 * whose channels leave out `BRA`.
 */
export const merchants: readonly Merchant[] = Object.entries(categories).flatMap(
  ([categoryId, [categoryName, names]]) =>
    Object.entries(names).map(([merchantId, merchantName]) => ({
      merchantId,
      merchantName,
      categoryId,
      categoryName,
      channelId: merchantId === 'FLXE' ? 'WEB!PHN!MOB' : 'WEB!PHN!MOB!BRA',
    })),
);

/**
 * Adds the `_MFM` ending itself, so callers pass the bare id: 'CCCT_CARD_NO' becomes
 * 'CCCT_CARD_NO_MFM', the id by which `fieldMapping` in payees.ts knows a card number. The pair of
 * lengths has the minimum first.
 */
const field = (
  merchantFieldMappingId: string,
  name: string,
  ruleType: string,
  [minimumFieldLength, fieldLength]: readonly [number, number],
  list: MerchantField['merchantList']['list'] = [],
): MerchantField => ({
  merchantFieldMappingId: `${merchantFieldMappingId}_MFM`,
  mandatory: 'Y',
  fieldLength,
  minimumFieldLength,
  ruleType,
  name,
  merchantList: { list },
});

/** Airtime on sale, in the order of its texts. Tax makes it a quarter dearer. */
const credits = '100.25 1000 1500 200 2000 2500 300 3000 3500 400 4000 4500 500 600 700 800 900'
  .split(' ')
  .map(listId => {
    // The cents go before the tax is added: '100.25' gives 100 * 1.25 = 125, while `listId` keeps
    // the full text. Equal minimum and maximum amounts fix the price.
    const price = Math.floor(Number(listId)) * 1.25;
    return {
      listId,
      description: `${Math.floor(Number(listId))} Credit plus GCT`,
      minAmount: price,
      maxAmount: price,
    };
  });

const topUpFields = (merchantId: string) => [
  field(`${merchantId}_PHONE_NO`, 'PHONE NUMBER', 'NUMERIC', [10, 10]),
  field(`${merchantId}_REF_NO`, 'REFERENCE NUMBER', 'ALPHANUMERIC', [10, 16]),
  field(`${merchantId}_CREDIT_AMT`, 'CREDIT AMOUNT', 'SELECTLIST', [1, 20], credits),
];

/** Merchants that ask for something else than an account number. */
const ownFields: Readonly<Record<string, readonly MerchantField[]>> = {
  DTOP: topUpFields('DTOP'),
  FTOP: topUpFields('FTOP'),
  CCCT: [field('CCCT_CARD_NO', 'CARD NUMBER', 'ASCII', [16, 16])],
  JPSC: [field('JPSC_CUST_PRMS', 'CUSTOMER AND PREMISES NUMBER', 'NUMERIC', [12, 12])],
  DIGI: [field('DIGI_PHONE_NO', 'PHONE NUMBER', 'NUMERIC', [7, 7])],
};

/**
 * An id without an entry is not refused: NWCJ gets one numeric field of 4 to 20 characters,
 * NWCJ_ACC_NO_MFM.
 */
export const merchantDetails = (merchantId: string): MerchantDetails => ({
  merchantId,
  merchantFields: {
    merchantField: ownFields[merchantId] ?? [
      field(`${merchantId}_ACC_NO`, 'ACCOUNT NUMBER', 'NUMERIC', [4, 20]),
    ],
  },
});
