import { formatSum, unbroken } from '@/shared/money/money';
import { toTitleCase } from '@/shared/texts/strings';
import type { BankAccount } from '@/shared/types/accounts';
import type { Thunk } from '@/state/thunk';
import { withNumber } from '../accountNames';
import { payBills } from '../payBills';

/** Pays the card's own payee, with which its screen has begun the payment. */
export const payCard =
  (source: BankAccount, amount: number): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const payee = getState().billPayment.paymentDetails[0]?.destinationAccount;
    if (!payee) return;

    const describe = (dayLine: string) => [
      [
        `Pay: ${unbroken(formatSum(source.currency, amount))}`,
        `To: ${payee.payeeNickname} (${payee.payeeId})`,
        `From: ${withNumber(toTitleCase(source.accountType), source)}`,
        dayLine,
      ],
    ];
    await dispatch(payBills({ bills: [{ payee, source, amount }], describe, isCardBill: true }));
  };
