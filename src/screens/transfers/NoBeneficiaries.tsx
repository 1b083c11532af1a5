/*
 * Shows what belongs where no beneficiary cards can be shown: a retry after a failed load,
 * otherwise the empty state, which also covers the time of loading.
 */
import { images } from '@/assets/images/images';
import { EmptyState } from '@/components/EmptyState';
import { RetryState } from '@/components/RetryState';
import { useBeneficiaries } from './useBeneficiaries';

type Props = {
  readonly isOtherBank: boolean;
  /** What to do about it where there are none. */
  readonly advice?: string;
  readonly noMarginTop?: boolean;
};

/** Stands in place of the beneficiaries' cards. */
export function NoBeneficiaries({ isOtherBank, advice, noMarginTop }: Props) {
  const { isFetching, hasFailed, reload } = useBeneficiaries(isOtherBank);
  // Failure is tested first, since a list that couldn't be loaded must not be reported as having
  // no beneficiaries.
  if (hasFailed) {
    return (
      <RetryState
        primaryText="Unable To Retrieve Your Beneficiaries"
        noMarginTop={noMarginTop}
        onRetry={reload}
      />
    );
  }
  return (
    <EmptyState
      isFetching={isFetching}
      image={images.noResultsFound}
      primaryText="There are no beneficiaries to display."
      secondaryText={advice}
      noMarginTop={noMarginTop}
    />
  );
}
