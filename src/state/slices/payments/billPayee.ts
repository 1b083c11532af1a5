import type { AnswerOf } from '@/networkRequests/BankApi';
import { afterChange } from '@/shared/products/payees';
import { decoded } from '@/shared/texts/decoded';
import type { BillPayee, BillPayeeChanges } from '@/shared/types/payments';
import { actionTypes, requestTypes } from '../../actionTypes';
import { listOf } from '../../listOf';
import { requestCases, slice } from '../../slice';

/** Everybody whom the customer pays: billers, credit cards and phones to top up. */
export const billPayee = slice(
  { isFetching: false, error: null as unknown, billPayeeAccounts: [] as readonly BillPayee[] },
  {
    ...requestCases(requestTypes('GET_BILL_PAYEES'), (payees: AnswerOf<'getBillPayees'>) => ({
      billPayeeAccounts: listOf(payees).map(payee => ({
        ...payee,
        payeeNickname: decoded(payee.payeeNickname),
      })),
    })),
    // Both hold also where the list can't be loaded again.
    [actionTypes.Payees.UPDATE.SUCCESS]: (changes: BillPayeeChanges, { billPayeeAccounts }) => ({
      billPayeeAccounts: afterChange(billPayeeAccounts, changes),
    }),
    [actionTypes.Payees.Delete.SUCCESS]: (payeeId: number, { billPayeeAccounts }) => ({
      billPayeeAccounts: billPayeeAccounts.filter(payee => payee.payeeId !== payeeId),
    }),
  },
);
