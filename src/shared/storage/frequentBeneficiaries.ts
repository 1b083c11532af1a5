import { type DestinationType, destinationType } from '../constants';
import { isRecord } from '../isRecord';
import type { Beneficiary, OtherBeneficiary } from '../types/transfers';
import type { StorageKey } from './storage';
import { updateStoredList } from './storedLists';

/** Counts one use and keeps the beneficiary's latest details with it. */
const countUse = (
  key: StorageKey,
  counter: 'transferFrequency' | 'requestFrequency',
  beneficiary: Beneficiary,
) =>
  updateStoredList(key, isRecord, list => {
    const earlier = list.find(known => known.beneficiaryAccount === beneficiary.beneficiaryAccount);
    const uses = Number(earlier?.[counter]) || 0;
    const counted = { ...beneficiary, [counter]: uses + 1 };
    return earlier ? list.map(known => (known === earlier ? counted : known)) : [...list, counted];
  });

/** Counts a transfer to another customer of the bank, whom Quick Send may offer first. */
export async function updateTransferFrequency(
  type: DestinationType,
  beneficiary: Beneficiary | OtherBeneficiary,
) {
  const isCounted = type === destinationType.INTERNAL_OTHER && 'beneficiaryAccount' in beneficiary;
  if (!isCounted) return undefined;
  return countUse('frequentTransferZavBeneficiaries', 'transferFrequency', beneficiary);
}

export const updateRequestFrequency = (beneficiary: Beneficiary) =>
  countUse('frequentRequestBeneficiaries', 'requestFrequency', beneficiary);
