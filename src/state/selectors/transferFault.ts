import { sceneNames } from '@/routing/sceneNames';
import { transactionTypes } from '@/shared/constants';
import { homeCurrency } from '@/shared/money/currencies';
import { canBeExchanged, fromHomeCurrency, toHomeCurrency } from '@/shared/money/exchange';
import { sumMoney } from '@/shared/money/money';
import { isOverBalance } from '@/shared/products/accounts';
import { currencyOf, isAtOtherBank } from '@/shared/products/transfers';
import type { BankAccount } from '@/shared/types/accounts';
import type { FxRate } from '@/shared/types/tools';
import type { TransferDestination } from '@/shared/types/transfers';
import type { AppState } from '../rootReducer';
import { includeFee, selectTransferDestination, selectTransferSource } from './transfer';

export const currencyMismatch =
  'For transfers, account currencies must match or at least one must be in JMD';
const otherBankMismatch = 'For other bank transfers, your source account must be in JMD';
const currencyUnknown = "This account's currency is unknown, so that no money can be sent to it.";
export const availableBalanceError = 'Amount exceeds available balance. Please reduce the amount.';

/** Why the transfer that is being prepared can't be made, in words for the customer. */
export function selectTransferFault(
  state: AppState,
  scene: string | undefined,
): string | undefined {
  const isAmountAsked =
    scene === sceneNames.TRANSACTION_DETAILS &&
    state.global.transactionType === transactionTypes.transfer;
  return selectDestinationFault(state) ?? (isAmountAsked ? selectAmountFault(state) : undefined);
}

export const selectDestinationFault = (state: AppState): string | undefined =>
  destinationFault(state.transfer.sourceAccount, selectTransferDestination(state));

/** Foreign money goes only to accounts of this bank, in its own currency or in Jamaican dollars. */
export function destinationFault(
  source: BankAccount | null,
  destination: TransferDestination | null,
): string | undefined {
  if (!source || !destination) return undefined;
  if (isAtOtherBank(destination)) {
    return source.currency === homeCurrency ? undefined : otherBankMismatch;
  }
  const currency = currencyOf(destination);
  if (!currency) return currencyUnknown;
  return canBeExchanged(source.currency, currency) ? undefined : currencyMismatch;
}

function selectAmountFault(state: AppState): string | undefined {
  const source = selectTransferSource(state);
  if (!source) return undefined;
  const needed = selectAmountNeeded(state, source.currency) ?? 0;
  return needed > 0 && isOverBalance(needed, source) ? availableBalanceError : undefined;
}

/** What the transfer takes from its source, fee included; unknown while an exchange rate is missing. */
function selectAmountNeeded(state: AppState, sourceCurrency: string): number | undefined {
  const { amount, transferCurrency } = state.transfer;
  const inSourceCurrency = (sum: number, currency: string) =>
    convert(sum, currency, sourceCurrency, state.currencyConversion.rates);
  const price = inSourceCurrency(amount, transferCurrency);
  const fee = inSourceCurrency(includeFee(state), homeCurrency);
  return price === undefined || fee === undefined ? undefined : sumMoney([price, fee]);
}

function convert(
  sum: number,
  from: string,
  to: string,
  rates: readonly FxRate[],
): number | undefined {
  if (from === to || sum === 0) return sum;
  if (to === homeCurrency) return toHomeCurrency(sum, from, rates);
  return from === homeCurrency ? fromHomeCurrency(sum, to, rates) : undefined;
}
