import { getBillPayees } from '@/state/actions/payments/billPayee';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { RetryCard } from '../accountCard/RetryCard';

type Props = { readonly kind?: 'payees' | 'recipients' };

/**
 * Says that the payees couldn't be loaded, as one that was just added may be missing. It stands below what
 * is pressed, which it would move when it comes.
 */
export function PayeesRetryCard({ kind = 'payees' }: Props) {
  const dispatch = useAppDispatch();
  const hasFailed = useAppSelector(state => Boolean(state.billPayee.error));
  if (!hasFailed) return null;
  return (
    <RetryCard
      text={`Error loading your ${kind}. Tap to retry.`}
      onPress={() => dispatch(getBillPayees())}
    />
  );
}
