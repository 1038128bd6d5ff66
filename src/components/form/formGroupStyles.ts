import { ScaledStyleSheet } from '@/components/theme';

const SEARCH_FILTERS = 'search_filters';

export const isSearchFilters = (formId?: string) => formId === SEARCH_FILTERS;

/** The id of a group in its filter panel, without the panel's own name before it. */
export function getNodeId(fieldId: string | undefined, formId: string | undefined) {
  const prefix = `${formId}_`;
  return formId && fieldId?.startsWith(prefix) ? fieldId.slice(prefix.length) : fieldId;
}

export const MINIMUM_RATING_GROUP = 'minimum-rating-group';

const groupStyles = ScaledStyleSheet.create({
  [MINIMUM_RATING_GROUP]: { marginTop: '24@s' },
  'bookable-on-the-quarvel-group': { marginTop: '40@s' },
  'free-camping-locations-group': { paddingTop: '24@s' },
  'advanced-search-group': { marginTop: '-16@s' },
});

export function getGroupStyle(nodeId: string | undefined, formId: string | undefined) {
  if (nodeId === 'advanced-search-group' && isSearchFilters(formId)) return undefined;
  return groupStyles[nodeId as keyof typeof groupStyles];
}

const belowText = { marginTop: 'base' } as const;

export const leafSpacing: Record<string, { marginTop?: 'base' | 'medium'; marginBottom?: 'base' }> = {
  autoComplete: belowText,
  email: belowText,
  numeric: belowText,
  phone: belowText,
  string: belowText,
  text: belowText,
  slider: belowText,
  switch: { marginTop: 'medium', marginBottom: 'base' },
};
