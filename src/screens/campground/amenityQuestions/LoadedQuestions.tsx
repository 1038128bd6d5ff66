/*
 * Shows its children as soon as there are questions, and until then a placeholder that follows the
 * request. The children are also the placeholder's content for an empty result.
 */
import isEmpty from 'lodash/isEmpty';
import type { ReactNode } from 'react';
import type { Fetch } from '@/actions/asFetch';
import { FetchPlaceholder, useFetched } from '@/components/fetched';
import { useMountEffect } from '@/components/hooks';
import type { AmenityQuestions } from './AmenityResponse';

interface Props {
  questions: AmenityQuestions;
  fetch: Fetch | undefined;
  children: ReactNode;
}

/** Holds back what asks the questions until they are there: without one, everything would seem answered. */
export function LoadedQuestions({ questions, fetch, children }: Props) {
  const fetched = useFetched(fetch);
  const hasNone = isEmpty(questions);
  // Runs once, at mount: questions that are already there cause no request.
  useMountEffect(() => {
    if (hasNone) fetched.load();
  });
  if (!hasNone) return children;
  return (
    <FetchPlaceholder
      isInline
      fetched={fetched}
      failureText="The questions couldn’t be loaded."
      empty={children}
    />
  );
}
