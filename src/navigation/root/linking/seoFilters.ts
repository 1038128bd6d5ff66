/** The filters in the addresses of the web site's camping pages. */
export const SEO_FILTERS = [
  { type: 'accommodations', value: 'tent', displayName: 'Tents', slug: 'tent', displayText: 'Tent' },
  { type: 'accommodations', value: 'rv', displayName: 'RVs', slug: 'rv', displayText: 'RV' },
  {
    type: 'accommodations',
    value: 'dispersed',
    displayName: 'Dispersed',
    slug: 'dispersed',
    displayText: 'Dispersed',
  },
  { type: 'accommodations', value: 'cabin', displayName: 'Cabins', slug: 'cabin', displayText: 'Cabin' },
  { type: 'accommodations', value: 'yurt', displayName: 'Yurts', slug: 'yurt', displayText: 'Yurt' },
  {
    type: 'accommodations',
    value: 'horse',
    displayName: 'Equestrian',
    slug: 'horse',
    displayText: 'Equestrian',
  },
  {
    type: 'features',
    value: 'pets_allowed',
    displayName: 'Pets Allowed',
    slug: 'pets-allowed',
    displayText: 'Pet Friendly',
  },
] as const;
