/*
 * Picks the instructions a customer gets for changing a token, by how much they hold. The balances
 * of the savings and chequing accounts are turned into Jamaican dollars and added up, and the
 * total is held against a limit from the state. A total that can't be worked out counts as too
 * high, so doubt leads to the Brindel steps.
 */
import { bank } from '@/shared/links/bank';
import { toHomeCurrency } from '@/shared/money/exchange';
import { isKnown, sumMoney } from '@/shared/money/money';
import type { AppState } from '@/state/rootReducer';
import { selectSavingsCheckings } from '@/state/selectors/accounts';
import { selectAccountBalanceThreshold } from '@/state/selectors/features';

export type NextSteps = { readonly description: string; readonly steps: readonly string[] };

/**
 * Both sets of steps are constants, so the selector returns the same reference each time and a
 * component reading it is not drawn again for nothing.
 */
export const zavTokenManagementNextSteps: NextSteps = {
  description: `You will be directed to the ${bank.websiteName} website to complete your request.`,
  steps: [
    `Once successfully logged in to ${bank.websiteName}, select 'My Profile' then 'Token Management'.`,
    'Select Change Token and follow instructions thereafter.',
  ],
};

export const brindelNextSteps: NextSteps = {
  description:
    'You will be taken to the Brindel page to complete your request. Please follow the steps below.',
  steps: [
    `Once logged in to the ${bank.websiteName} website, select 'Help & Services' then 'Brindel Service Requests and Complaints'.`,
    "Once on the Brindel portal, select 'Create a Service Request'.",
    "Select 'Internet Banking' from the list of options.",
    'Select a service  and subrequest from the dropdown list and continue.',
  ],
};

/** For those without their token. Only whoever is known to hold little may change it unchecked. */
export function selectNextSteps(state: AppState): NextSteps {
  const total = selectTotalInJmd(state);
  // The limit itself still counts as little. The check for undefined comes first because an
  // unknown total must not pass for a small one.
  const holdsLittle = total !== undefined && total <= selectAccountBalanceThreshold(state);
  return holdsLittle ? zavTokenManagementNextSteps : brindelNextSteps;
}

/** Of the savings and chequing accounts; unknown as soon as one of them is. */
function selectTotalInJmd(state: AppState): number | undefined {
  // Needed because every() is true for an empty array: without this line, accounts that are not
  // there would pass as known balances.
  if (state.finacleAccounts.allAccounts.length === 0) return undefined;
  const { rates } = state.currencyConversion;
  const balances = selectSavingsCheckings(state).map(({ accountBalance, currency }) =>
    isKnown(accountBalance) ? toHomeCurrency(Number(accountBalance), currency, rates) : undefined,
  );
  // One balance that is missing, not a number or without a rate makes the whole total unknown.
  // Leaving that account out instead would understate what the customer holds.
  return balances.every(Number.isFinite) ? sumMoney(balances) : undefined;
}
