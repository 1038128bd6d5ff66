import pluralize from 'pluralize';

export type StarFill = 'full' | 'half' | 'empty';

/** What each star shows, for a rating rounded to the nearest half star. */
export function starFills(rating = 0, starsCount = 5): StarFill[] {
  const shown = Math.round(rating * 2) / 2;
  return Array.from({ length: starsCount }, (_, index) => {
    if (shown >= index + 1) return 'full';
    return shown === index + 0.5 ? 'half' : 'empty';
  });
}

export function ratingText(reviewCount: number | undefined, label: string | undefined) {
  return reviewCount === undefined ? label : pluralize('Review', reviewCount, true);
}
