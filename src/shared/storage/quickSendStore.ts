/*
 * Reads and writes what Quick Send needs on this phone: plain storage holds the switch, the
 * account and the lists, and secure storage holds the owner's username. Setting up clears another
 * owner's data first, writes the new data and turns the switch on last. Later copies of the
 * beneficiaries go through writeCopy, either when the list has changed or under a daily count.
 */
import { secureStorage } from '@/platform/storage/secureStorage';
import { date, toBankDay } from '../dates/dates';
import { isRecord } from '../isRecord';
import { isSameUsername } from '../session/isSameUsername';
import type { BankAccount } from '../types/accounts';
import type { Beneficiary } from '../types/transfers';
import { getDataFromAsyncStorage, type StorageKey, storeDataToAsyncStorage } from './storage';
import { readStoredList } from './storedLists';

export type CountedBeneficiary = Beneficiary & {
  readonly transferFrequency?: number;
  readonly requestFrequency?: number;
};

/** What this phone keeps, so that Quick Send works before anybody has logged in. */
export type KeptForQuickSend = {
  readonly isEnabled: boolean;
  readonly quickSendAccount: BankAccount | null;
  readonly zavBeneficiaries: readonly Beneficiary[];
  readonly frequentTransferZavBeneficiaries: readonly CountedBeneficiary[];
  readonly frequentRequestBeneficiaries: readonly CountedBeneficiary[];
};

type KeptAccount = BankAccount & { readonly crmid?: unknown };

/**
 * An empty account number is refused too. The empty object that forgetQuickSend stores fails this
 * check, so it is read back as null.
 */
const isAccount = (value: unknown): value is KeptAccount =>
  isRecord(value) && typeof value.accountNumber === 'string' && value.accountNumber !== '';

/** Earlier versions of the app kept its owner as `crmid`. */
function readAccount(value: unknown): BankAccount | null {
  if (!isAccount(value)) return null;
  const { crmid, ...account } = value;
  // A filled `crmId` wins over the older `crmid`; with neither, the owner becomes an empty string.
  return { ...account, crmId: account.crmId || String(crmid ?? '') };
}

const isBeneficiary = (value: unknown): value is CountedBeneficiary =>
  isRecord(value) && typeof value.beneficiaryAccount === 'string';

/**
 * Only a stored `true` counts, so a flag that was never written reads as false.
 */
const isSet = async (flag: StorageKey) => (await getDataFromAsyncStorage(flag)) === true;

const switchKey = 'quickSendEnabled';

/**
 * Hands over the stored value as it is, whereas isQuickSendEnabled turns everything but `true`
 * into false.
 */
export const readQuickSendSwitch = () => getDataFromAsyncStorage(switchKey);

export const isQuickSendEnabled = () => isSet(switchKey);

export async function readQuickSend(): Promise<KeptForQuickSend> {
  const [isEnabled, account, zavBeneficiaries, sentTo, asked] = await Promise.all([
    isQuickSendEnabled(),
    getDataFromAsyncStorage('quickSendAccount'),
    readStoredList('zavBeneficiaries', isBeneficiary),
    readStoredList('frequentTransferZavBeneficiaries', isBeneficiary),
    readStoredList('frequentRequestBeneficiaries', isBeneficiary),
  ]);
  return {
    isEnabled,
    quickSendAccount: readAccount(account),
    zavBeneficiaries,
    frequentTransferZavBeneficiaries: sentTo,
    frequentRequestBeneficiaries: asked,
  };
}

/** Quick Send is offered to whoever has made a transfer, until they have said yes or no. */
export async function isQuickSendOfferDue(): Promise<boolean> {
  const [hasTransferred, isDismissed, isEnabled] = await Promise.all([
    isSet('hasDoneTransaction'),
    isSet('quickSendDismissed'),
    isQuickSendEnabled(),
  ]);
  // storeQuickSend also sets the dismissed flag, so turning Quick Send off later does not bring
  // the offer back.
  return hasTransferred && !isDismissed && !isEnabled;
}

export const setQuickSendDismissed = (isDismissed: boolean) =>
  storeDataToAsyncStorage('quickSendDismissed', isDismissed);

const ownerKey = 'quickSendUsername';

/** The username with which Quick Send was set up; the phone's sensor may stand for another. */
export async function readQuickSendUsername(): Promise<string | undefined> {
  const username = await secureStorage.get(ownerKey);
  return typeof username === 'string' ? username : undefined;
}

export const noteQuickSendOwner = (username: string) => secureStorage.set(ownerKey, username);

export const forgetQuickSendOwner = () => secureStorage.remove(ownerKey);

export async function storeQuickSend(
  username: string,
  account: BankAccount,
  beneficiaries: readonly Beneficiary[],
) {
  const earlierOwner = await readQuickSendUsername();
  // Must finish before the writes below, or the clearing could wipe what they have just stored. It
  // also empties the counted lists, which nothing below replaces, so one customer's habits don't
  // pass to the next. "Ann" and "ann " are the same owner and keep their counts.
  if (earlierOwner && !isSameUsername(earlierOwner, username)) await forgetQuickSend();
  await Promise.all([
    noteQuickSendOwner(username),
    storeDataToAsyncStorage('quickSendAccount', account),
    copyBeneficiaries(beneficiaries),
    setQuickSendDismissed(true),
  ]);
  // Comes last, so that Quick Send is not on before its account and beneficiaries are stored; if
  // one of those writes rejects, this line is not reached.
  await storeDataToAsyncStorage(switchKey, true);
}

const lists: readonly StorageKey[] = [
  'zavBeneficiaries',
  'frequentTransferZavBeneficiaries',
  'frequentRequestBeneficiaries',
];

export async function forgetQuickSend() {
  // Overwrites the account and lists with empty values and removes only the username. The
  // dismissed flag and the daily count stay as they are.
  await Promise.all([
    storeDataToAsyncStorage(switchKey, false),
    storeDataToAsyncStorage('quickSendAccount', {}),
    forgetQuickSendOwner(),
    ...lists.map(key => storeDataToAsyncStorage(key, [])),
  ]);
}

/**
 * The day is stored along with the list because copyBeneficiariesDaily decides by it whether the
 * count goes on.
 */
const writeCopy = (beneficiaries: readonly Beneficiary[]) =>
  Promise.all([
    storeDataToAsyncStorage('zavBeneficiaries', beneficiaries),
    storeDataToAsyncStorage('beneficiariesLastUpdated', toBankDay(date())),
  ]);

export async function copyBeneficiaries(beneficiaries: readonly Beneficiary[]) {
  const kept = await readStoredList('zavBeneficiaries', isBeneficiary);
  // Compares the texts, so another order of entries or of their keys also causes a write. With
  // nothing kept, it writes even an empty list.
  const isUpToDate = kept.length > 0 && JSON.stringify(kept) === JSON.stringify(beneficiaries);
  if (!isUpToDate) await writeCopy(beneficiaries);
}

const dailyCopies = 3;

/**
 * A count that is missing or is no number becomes 0.
 */
const readDailyCount = async () =>
  Number(await getDataFromAsyncStorage('dailyGetBeneficiariesCount')) || 0;

export const isDailyCopyDue = async () => (await readDailyCount()) < dailyCopies;

/** The copy that follows a login. Its count starts anew once the day of the last copy has begun. */
export async function copyBeneficiariesDaily(beneficiaries: readonly Beneficiary[]) {
  const lastDay = await getDataFromAsyncStorage('beneficiariesLastUpdated');
  const countsOn = !lastDay || date(String(lastDay)).isAfter(date());
  const count = countsOn ? await readDailyCount() : 0;
  if (count >= dailyCopies) return;
  await writeCopy(beneficiaries);
  // Counted only after the copy, so a copy that rejects uses up none of the three. From a count of
  // 2 the list is written and 3 is stored; a count of 3 that still holds stops the next copy.
  await storeDataToAsyncStorage('dailyGetBeneficiariesCount', count + 1);
}
