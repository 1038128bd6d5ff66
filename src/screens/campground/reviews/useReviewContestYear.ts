import { useState } from 'react';

/** The year that names the giveaway: the next one begins before Christmas. */
export function getContestYear(date: Date): number {
  const hasNextBegun = date.getMonth() === 11 && date.getDate() > 20;
  return date.getFullYear() + Number(hasNextBegun);
}

export function useReviewContestYear(): number {
  const [year] = useState(() => getContestYear(new Date()));
  return year;
}
