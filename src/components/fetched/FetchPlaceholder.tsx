import type { ReactNode } from 'react';
import { Spinner } from '../spinner';
import { View } from '../view';
import { LoadFailure, LoadFailureLine } from './LoadFailure';
import type { Fetched } from './useFetched';

export interface FetchPlaceholderProps {
  fetched: Pick<Fetched, 'state' | 'load'>;
  /** Shown when there is nothing. */
  empty?: ReactNode;
  /** In the place of the ring. */
  whileLoading?: ReactNode;
  failureText?: string;
  /** Says a failure in one line: below what has been loaded, or inside a page. */
  isInline?: boolean;
}

export function LoadingRing({ size = 'large' }: { size?: 'small' | 'large' }) {
  return (
    <View.Column alignItems="center" padding="medium">
      <Spinner size={size} color="$colors-baseGray" />
    </View.Column>
  );
}

/** Stands where something fetched would, while there is nothing to show: loading, failed or empty. */
export function FetchPlaceholder({
  fetched,
  empty = null,
  whileLoading = <LoadingRing />,
  failureText,
  isInline,
}: FetchPlaceholderProps) {
  if (fetched.state === 'unasked' || fetched.state === 'loading') return whileLoading;
  if (fetched.state !== 'failed') return empty;
  const Failure = isInline ? LoadFailureLine : LoadFailure;
  return <Failure text={failureText} onRetry={fetched.load} />;
}
