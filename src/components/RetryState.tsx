import type { ComponentProps } from 'react';
import { images } from '@/assets/images/images';
import type { PressHandler } from './buttons/useSinglePress';
import { EmptyState } from './EmptyState';

type Props = Pick<
  ComponentProps<typeof EmptyState>,
  'primaryText' | 'secondaryText' | 'noMarginTop'
> & {
  readonly onRetry: PressHandler;
  readonly retryText?: string;
};

/** Stands where a list couldn't be loaded, and offers to try again. */
export const RetryState = ({ onRetry, retryText = 'Retry', ...state }: Props) => (
  <EmptyState
    {...state}
    image={images.errorFetchingData}
    button={{ text: retryText, onPress: onRetry }}
  />
);
