const camperTypes: Record<string, string[]> = {
  Cabins: ['cabin'],
  Yurts: ['cabin'],
  Dispersed: ['backpacker', 'tent'],
  RVs: ['rv', 'trailer'],
  'Standard (Tent / RV)': ['tent', 'trailer'],
  'Tent Cabins': ['cabin', 'tent'],
  Tents: ['tent', 'trailer', 'backpacker'],
};

/** The kinds of campers that a kind of site suits. */
export const accommodationNameToCamperTypes = (name: string): string[] =>
  Object.hasOwn(camperTypes, name) ? camperTypes[name] : ['other'];
