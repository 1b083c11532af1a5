import { RetryCard } from '@/components/accountCard/RetryCard';
import { getFinacleAccounts } from '@/state/actions/accounts/getAccounts';
import { useAppDispatch, useAppSelector } from '@/state/hooks';

/** Heads every list of a transfer while the bank accounts couldn't be loaded. */
export function AccountsRetryCard() {
  const dispatch = useAppDispatch();
  const hasFailed = useAppSelector(state => Boolean(state.finacleAccounts.error));
  if (!hasFailed) return null;
  return (
    <RetryCard
      text="Error loading your bank accounts. Tap to retry."
      onPress={() => dispatch(getFinacleAccounts())}
    />
  );
}
