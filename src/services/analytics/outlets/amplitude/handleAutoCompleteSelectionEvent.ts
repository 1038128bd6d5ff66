type Params = Record<string, unknown>;

const searchLocations: Record<string, string> = {
  Welcome: 'home page',
  Search: 'map page',
  TripSummaryScreen: 'road trip page',
  TripWizard: 'road trip creation',
  TripSettings: 'road trip settings',
  AddLocation: 'Add Location',
  CreateQuarvelAlert: 'quarvel alerts page',
};

/** Of a place picked in an autocomplete list. */
export function handleAutoCompleteSelectionEvent({
  fromScreen,
  query,
  searchType,
  startDate,
  endDate,
}: Params): Params {
  // While joining, people name their home, not a place to camp.
  if (fromScreen === 'Join') return {};
  const hasDates = Boolean(startDate && endDate);
  return {
    'search location': searchLocations[String(fromScreen)],
    'search text': query,
    'search type': searchType || undefined,
    'date search': hasDates,
    ...(hasDates && { 'check in date': startDate, 'check out date': endDate }),
  };
}
