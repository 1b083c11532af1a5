import { type DestinationType, destinationType } from '../constants';
import { isRecord } from '../isRecord';
import type { Beneficiary, OtherBeneficiary } from '../types/transfers';
import { updateStoredList } from './storedLists';

/** Which list counts a use, the field that names its beneficiaries, and the one that counts. */
type FrequencyList = {
  readonly key: string;
  readonly matchedOn: 'beneficiaryAccount' | 'accountNumber';
  readonly counter: 'transferFrequency' | 'requestFrequency';
};

const otherBankTransfers: FrequencyList = {
  key: 'frequentTransferOtherBankBeneficiaries',
  matchedOn: 'accountNumber',
  counter: 'transferFrequency',
};

const transferLists: Readonly<Partial<Record<DestinationType, FrequencyList>>> = {
  [destinationType.INTERNAL_OTHER]: {
    key: 'frequentTransferZavBeneficiaries',
    matchedOn: 'beneficiaryAccount',
    counter: 'transferFrequency',
  },
  [destinationType.EXTERNAL_ACH]: otherBankTransfers,
  [destinationType.EXTERNAL_RTGS]: otherBankTransfers,
};

const requests: FrequencyList = {
  key: 'frequentRequestBeneficiaries',
  matchedOn: 'beneficiaryAccount',
  counter: 'requestFrequency',
};

/** Counts one use and keeps the beneficiary's latest details with it. */
const countUse = (
  { key, matchedOn, counter }: FrequencyList,
  beneficiary: Readonly<Record<string, unknown>>,
) =>
  updateStoredList(key, isRecord, list => {
    const earlier = list.find(known => known[matchedOn] === beneficiary[matchedOn]);
    const uses = Number(earlier?.[counter]) || 0;
    const counted = { ...beneficiary, [counter]: uses + 1 };
    return earlier ? list.map(known => (known === earlier ? counted : known)) : [...list, counted];
  });

/** Counts a transfer; those between own accounts and to billers aren't counted. */
export async function updateTransferFrequency(
  type: DestinationType,
  beneficiary: Beneficiary | OtherBeneficiary,
) {
  const list = transferLists[type];
  return list && countUse(list, beneficiary);
}

export const updateRequestFrequency = (beneficiary: Beneficiary) => countUse(requests, beneficiary);
