import { sceneNames } from '@/routing/sceneNames';
import { destinationType as destinationTypes, transactionTypes } from '@/shared/constants';
import { convertCurrency } from '@/shared/money/exchange';
import { sumMoney } from '@/shared/money/money';
import type { FxRate } from '@/shared/types/tools';
import type { AppState } from '../rootReducer';
import { selectTransferTerms } from './features';

export const currencyMismatch =
  'For transfers, account currencies must match or at least one must be in JMD';
export const otherBankMismatch = 'For other bank transfers, your source account must be in JMD';
export const availableBalanceError = 'Amount exceeds available balance. Please reduce the amount.';

const homeCurrency = 'JMD';

/** Why the transfer that is being prepared can't be made, in words for the customer. */
export function selectTransferFault(
  state: AppState,
  scene: string | undefined,
): string | undefined {
  const { sourceAccount, destinationAccount, destinationType } = state.transfer;
  if (!sourceAccount) return undefined;

  const { currency } = sourceAccount;
  const destinationCurrency = currencyOf(destinationAccount) || currency;
  if (currency !== homeCurrency) {
    if (![homeCurrency, currency].includes(destinationCurrency)) return currencyMismatch;
    if (destinationType === destinationTypes.EXTERNAL) return otherBankMismatch;
  }

  const isBeingPrepared =
    scene === sceneNames.TRANSACTION_DETAILS &&
    state.global.transactionType === transactionTypes.transfer;
  const needed = isBeingPrepared ? selectAmountNeeded(state, currency) : undefined;
  return needed !== undefined && needed > Number(sourceAccount.availableBalance)
    ? availableBalanceError
    : undefined;
}

function currencyOf(account: AppState['transfer']['destinationAccount']): string | undefined {
  if (!account) return undefined;
  if ('currency' in account) return account.currency;
  return 'beneficiaryCurrency' in account ? account.beneficiaryCurrency : undefined;
}

/** What the transfer takes from its source, fee included; unknown while an exchange rate is missing. */
function selectAmountNeeded(state: AppState, sourceCurrency: string): number | undefined {
  const { amount, transferCurrency, destinationType } = state.transfer;
  const terms = selectTransferTerms(state);
  const fees: Partial<Record<string, number>> = {
    [destinationTypes.EXTERNAL_ACH]: terms.ach.fee,
    [destinationTypes.EXTERNAL_RTGS]: terms.rtgs.fee,
  };

  const inSourceCurrency = (sum: number, currency: string) =>
    convert(sum, currency, sourceCurrency, state.currencyConversion.rates);
  const price = inSourceCurrency(amount, transferCurrency);
  const fee = inSourceCurrency(fees[destinationType] ?? 0, homeCurrency);
  return price === undefined || fee === undefined ? undefined : sumMoney([price, fee]);
}

function convert(
  sum: number,
  from: string,
  to: string,
  rates: readonly FxRate[],
): number | undefined {
  if (from === to || sum === 0) return sum;
  if (to === homeCurrency) return convertCurrency(sum, from, 'sell', rates);
  return from === homeCurrency ? convertCurrency(sum, to, 'buy', rates) : undefined;
}
