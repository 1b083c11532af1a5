import { sceneNames } from '../../navigation/sceneNames';
import { destinationType as destinationTypes, transactionTypes } from '../../shared/constants';
import type { FxRate } from '../../shared/types/tools';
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

  const destinationCurrency = currencyOf(destinationAccount);
  const isForeign = sourceAccount.currency !== homeCurrency;
  if (
    isForeign &&
    destinationCurrency &&
    destinationCurrency !== homeCurrency &&
    destinationCurrency !== sourceAccount.currency
  ) {
    return currencyMismatch;
  }
  if (isForeign && destinationType === destinationTypes.EXTERNAL) return otherBankMismatch;

  const isBeingPrepared =
    scene === sceneNames.TRANSACTION_DETAILS &&
    state.global.transactionType === transactionTypes.transfer;
  const needed = isBeingPrepared ? selectAmountNeeded(state, sourceAccount.currency) : undefined;
  return needed !== undefined && toCents(needed) > toCents(Number(sourceAccount.availableBalance))
    ? availableBalanceError
    : undefined;
}

// Binary sums of cents can end up a hair above the same balance.
const toCents = (amount: number) => Math.round(amount * 100);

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
  return price === undefined || fee === undefined ? undefined : price + fee;
}

/** The bank sells foreign money to an account in its own currency, and buys it from a foreign one. */
function convert(
  sum: number,
  from: string,
  to: string,
  rates: readonly FxRate[],
): number | undefined {
  if (from === to || sum === 0) return sum;
  const rateOf = (currency: string, code: string) =>
    rates.find(rate => rate.baseCurrency === currency && rate.rateCode === code)?.units;

  if (to === homeCurrency) {
    const selling = rateOf(from, 'CNS');
    return selling && sum * selling;
  }
  const buying = from === homeCurrency ? rateOf(to, 'CNB') : undefined;
  return buying && sum / buying;
}
