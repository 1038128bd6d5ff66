import sortBy from 'lodash/sortBy';
import { CAMPER_TYPE_CONFIG } from '../auth/onboarding/camperTypes';

const order = CAMPER_TYPE_CONFIG.map(({ name }) => name);

/** The names in the order in which they are asked for; unknown ones come first. */
export const sortCamperTypes = (names?: string[] | null) =>
  sortBy(names ?? [], (name) => order.indexOf(name));
