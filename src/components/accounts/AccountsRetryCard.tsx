/*
 * Reads the error of one account slice and, while there is one, offers a card that dispatches that
 * slice's loading action again.
 */
import { getFinacleAccounts, getPrimeAccounts } from '@/state/actions/accounts/getAccounts';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { RetryCard } from '../accountCard/RetryCard';

/**
 * Each key is also the wording of the message, as in "your credit card accounts", so renaming one
 * changes what the customer reads. `as const` keeps the slice names literal, which lets them index
 * the state.
 */
const kinds = {
  bank: { slice: 'finacleAccounts', load: getFinacleAccounts },
  'credit card': { slice: 'primeAccounts', load: getPrimeAccounts },
} as const;

type Props = { readonly kind?: keyof typeof kinds };

/** Heads a list to choose from while the accounts of this kind couldn't be loaded. */
export function AccountsRetryCard({ kind = 'bank' }: Props) {
  const dispatch = useAppDispatch();
  const { slice, load } = kinds[kind];
  const hasFailed = useAppSelector(state => Boolean(state[slice].error));
  if (!hasFailed) return null;
  return (
    <RetryCard
      text={`Error loading your ${kind} accounts. Tap to retry.`}
      onPress={() => dispatch<Promise<unknown>>(load())}
    />
  );
}
