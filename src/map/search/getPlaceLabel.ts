/** A place as the search bar names it. */
export const getPlaceLabel = ({ name, region }: { name?: string | null; region?: string | null }): string =>
  [name, region].filter(Boolean).join(', ');
