import omit from 'lodash/omit';
import type { TripStop } from '../types';

/** All that the server keeps of a stop. */
export const toChangeset = (stop: TripStop) => omit(stop, ['meta', 'stopNumber']);
