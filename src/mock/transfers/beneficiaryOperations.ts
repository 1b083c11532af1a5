/*
 * Reads and changes the customer's two lists of payees, which live in the shared books. Adding
 * picks the list by the payee's type, while editing and deleting have a separate method for each
 * list. Every change puts a new array in place of the old one, so an array that was handed out
 * before is not altered.
 */
import type { BankApi } from '@/networkRequests/BankApi';
import type { Caller } from '@/networkRequests/Caller';
import type { Books } from '../books';
import { handleRsaExceptions } from '../challenges';
import { customer } from '../customer';
import { type Refusal, refuse } from '../refusals';
import { participatingBanks } from './participatingBanks';

/**
 * Nicknames that call up a refusal on purpose: adding a payee called 'duplicate' is answered with
 * 409.
 */
const refusedNicknames: Readonly<Record<string, Refusal>> = {
  error: 500,
  error502: 502,
  duplicate: 409,
};

export function beneficiaryOperations(books: Books, caller: Caller) {
  return {
    getBeneficiaryDetails: async () => books.beneficiaries,
    getOtherBeneficiaryDetails: async () => books.otherBeneficiaries,
    getParticipatingOtherBanks: async () => participatingBanks,

    // The three checks come before the first write, so when one of them throws, both lists stay as
    // they were.
    addBeneficiary: async ({ beneficiaryType, beneficiaryAccount, ...given }) => {
      refuse({ '000000000': 400 }, beneficiaryAccount);
      refuse(refusedNicknames, given.beneficiaryNickname);
      handleRsaExceptions(given.beneficiaryNickname, caller);

      const names = {
        crmId: customer.crmId,
        beneficiaryName: given.beneficiaryName,
        beneficiaryNickname: given.beneficiaryNickname,
      };
      // Any type but 'otherbank' is kept as given and lands in the bank's own list, with JMD as
      // its currency.
      if (beneficiaryType !== 'otherbank') {
        const added = { id: books.nextNumber(), beneficiaryType, beneficiaryAccount };
        books.beneficiaries = [
          ...books.beneficiaries,
          { ...names, ...added, beneficiaryCurrency: 'JMD' },
        ];
        return;
      }
      // The reference leads to the branch, and the branch to its bank: 'JM34200025' finds
      // '34200025', whose first three digits give '342'. An unknown reference leaves both ids
      // empty.
      const branchId =
        participatingBanks.find(bank => bank.bankRefNo === given.bankRefNo)?.hostBranchCode ?? '';
      books.otherBeneficiaries = [
        ...books.otherBeneficiaries,
        {
          ...names,
          beneficiaryId: books.nextNumber(),
          bankId: branchId.slice(0, 3),
          branchId,
          accountNumber: beneficiaryAccount,
          accountType: given.beneficiaryAccountType ?? 'saving',
          isACH: true,
        },
      ];
    },
    // Fields in the changes replace the stored ones and the others remain. An unknown id changes
    // no payee and raises no error.
    editBeneficiary: async changes => {
      books.beneficiaries = books.beneficiaries.map(it =>
        it.id === changes.id ? { ...it, ...changes } : it,
      );
    },
    // Copies just these four fields, so bank, branch and isACH keep their values whatever else the
    // changes contain.
    editOtherBankBeneficiary: async changes => {
      const { beneficiaryId, accountNumber, accountType, beneficiaryName, beneficiaryNickname } =
        changes;
      books.otherBeneficiaries = books.otherBeneficiaries.map(it =>
        it.beneficiaryId === beneficiaryId
          ? { ...it, accountNumber, accountType, beneficiaryName, beneficiaryNickname }
          : it,
      );
    },
    // Id 1001 is there to call up a refusal; the check runs before the filter, so the list is
    // still untouched then.
    deleteBeneficiary: async id => {
      refuse({ 1001: 500 }, id);
      books.beneficiaries = books.beneficiaries.filter(it => it.id !== id);
    },
    deleteOtherBankBeneficiary: async id => {
      refuse({ 1001: 500 }, id);
      books.otherBeneficiaries = books.otherBeneficiaries.filter(it => it.beneficiaryId !== id);
    },
  } satisfies Partial<BankApi>;
}
