import { createContext, useContext } from 'react';
import type { RequestError } from '@/store/requests/types';
import type { ReviewDraft } from './ReviewDraft';

export interface ReviewWizard {
  draft: ReviewDraft;
  /** Runs a save unless one is under way. */
  save(run: () => Promise<void>): Promise<void>;
  isSaving: boolean;
  /** Readies photos and videos that were picked. What sends them has to wait. */
  prepare(run: () => Promise<void>): Promise<void>;
  isPreparing: boolean;
  /** Why photos and videos of the last save were refused. */
  mediaErrors: RequestError[];
  setMediaErrors(errors: RequestError[]): void;
  /** Takes the wizard off the screen, or from below another one, and empties its draft. */
  exit(): void;
}

/** What the steps of one wizard share. */
export const ReviewWizardContext = createContext<ReviewWizard | null>(null);

export function useWizard(): ReviewWizard {
  const wizard = useContext(ReviewWizardContext);
  if (!wizard) throw new Error('A step of the review wizard stands outside the wizard.');
  return wizard;
}
