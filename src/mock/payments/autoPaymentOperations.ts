import type { BankApi } from '@/networkRequests/BankApi';
import { htmlCharCodeToString } from '@/shared/texts/strings';
import type { RecurringPaymentOrder } from '@/shared/types/payments';
import type { Books } from '../books';
import { orderedAutoPayment } from './autoPayments';

export function autoPaymentOperations(books: Books) {
  const seriesOf = (reqId: number, order: RecurringPaymentOrder) => {
    const payee = books.payees.find(it => it.payeeId === order.payeeId);
    return orderedAutoPayment(reqId, order, htmlCharCodeToString(payee?.payeeNickname ?? ''));
  };

  return {
    getRecurringBillPayments: async () => books.autoPayments,
    addRecurringBillPayment: async order => {
      books.autoPayments = [...books.autoPayments, seriesOf(books.nextNumber(), order)];
    },
    editRecurringBillPayment: async (reqId, order) => {
      books.autoPayments = books.autoPayments.map(it =>
        it.reqId === reqId ? seriesOf(reqId, order) : it,
      );
    },
    cancelRecurringBillPayment: async reqId => {
      books.autoPayments = books.autoPayments.filter(it => it.reqId !== reqId);
    },
  } satisfies Partial<BankApi>;
}
