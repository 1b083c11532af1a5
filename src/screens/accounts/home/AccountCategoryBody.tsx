import type { ReactNode } from 'react';
import { NoteCard } from '@/components/accountCard/NoteCard';
import { RetryCard } from '@/components/accountCard/RetryCard';
import { Spinner } from '@/components/Spinner';
import { logEvent } from '@/shared/analytics/analytics';
import { keyOf } from '@/shared/products/accounts';
import { splitWords } from '@/shared/texts/strings';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { AccountCard } from './AccountCard';
import type { CategorySelector, Holding } from './accountCategories';
import { isPortfolio } from './accountCategories';

type Props = {
  readonly selectCategory: CategorySelector;
  /** What else the bank has to offer on this subject. */
  readonly children?: ReactNode;
};

/** The accounts of one category, or why there are none. */
export function AccountCategoryBody({ selectCategory, children }: Props) {
  const dispatch = useAppDispatch();
  const { title, subject, accounts, isFetching, error, load } = useAppSelector(selectCategory);
  const retry = () => dispatch(load());
  const isEmpty = accounts.length === 0;

  return (
    <>
      {children}
      {isEmpty && isFetching && (
        <NoteCard text={`Loading your ${subject} accounts.`}>
          <Spinner />
        </NoteCard>
      )}
      {accounts.map(account => (
        <AccountCard
          key={holdingKey(account)}
          account={account}
          onOpen={() => logEvent(`PRESSED_${splitWords(title).join('_').toUpperCase()}_CARD`)}
        />
      ))}
      {isEmpty && !isFetching && !error && <NoteCard text={`No ${subject} accounts present.`} />}
      {Boolean(error) && (
        <RetryCard text={`Error loading your ${subject} accounts. Tap to retry.`} onPress={retry} />
      )}
    </>
  );
}

const holdingKey = (holding: Holding) =>
  isPortfolio(holding) ? holding.accountNumber : keyOf(holding);
