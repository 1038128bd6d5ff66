import { useState } from 'react';
import type { Fetched } from '@/components';

interface Situation {
  isStored: boolean;
  isAdFinished: boolean;
  placeState: Fetched['state'];
}

export const mayReveal = ({ isStored, isAdFinished, placeState }: Situation) =>
  isStored || (isAdFinished && placeState !== 'unasked' && placeState !== 'loading');

/** A place that the device knows shows at once, any other when it and the footer's ad have come. It never hides again. */
export function useReveal({ isStored, ...situation }: Situation) {
  const [wasStored] = useState(isStored);
  const [isRevealed, setIsRevealed] = useState(false);
  if (!isRevealed && mayReveal({ ...situation, isStored: wasStored })) setIsRevealed(true);
  return isRevealed;
}
