import type { SqlRow } from '@/platform/sqlite';
import type { Model } from '@/store/models/types';
import type { RootState } from '@/store/types';
import { Database } from '../Database';
import { returnQuarvelModelInstanceResponse } from './answers';
import { addCommonCampgroundAttributes } from './campgroundAttributes';
import { formatRow } from './formatRow';

const accesses = ['Boat', 'Drive', 'Hike', 'Walk'];

export function campgroundDataFormatter(row: SqlRow): Model {
  const record = formatRow(row);
  return addCommonCampgroundAttributes({
    ...record,
    id: String(record.id),
    type: 'campgrounds',
    coordinates: { type: 'Point', coordinates: [record.longitude, record.latitude] },
    accessTypes: accesses
      .filter((access) => record[`access${access}`] === true)
      .map((access) => `${access.toLowerCase()}-in`),
  });
}

export function reviewDataFormatter(row: SqlRow): Model {
  const record = formatRow(row);
  return { ...record, id: String(record.id), type: 'reviews', subjectType: 'Campground' };
}

export function userDataFormatter(row: SqlRow): Model {
  const record = formatRow(row);
  const { name, firstName, lastName } = record;
  const hasName = typeof name === 'string' && name.trim() !== '';
  return {
    ...record,
    id: String(record.id),
    type: 'users',
    name: hasName ? name : [firstName, lastName].filter(Boolean).join(' '),
  };
}

type Table = 'campgrounds' | 'reviews' | 'users';

const formatters: Record<Table, (row: SqlRow) => Model> = {
  campgrounds: campgroundDataFormatter,
  reviews: reviewDataFormatter,
  users: userDataFormatter,
};

type Query = (id: string, state: RootState) => Promise<ReturnType<typeof returnQuarvelModelInstanceResponse>>;

/** Answers with the rows of these tables whose condition holds for the id. */
const answerWith =
  (...reads: [table: Table, condition: string][]): Query =>
  async (id, state) => {
    const records: Model[] = [];
    for (const [table, condition] of reads) {
      const statement = `SELECT * FROM ${table} WHERE ${condition}`;
      records.push(...(await Database.exec(statement, formatters[table], [id])));
    }
    return returnQuarvelModelInstanceResponse(records, state);
  };

const SUBJECT_OF_REVIEWS = 'id IN (SELECT subject_id FROM reviews WHERE';
const AUTHOR_OF_REVIEWS = 'id IN (SELECT author_id FROM reviews WHERE';

export const getCampground = answerWith(['campgrounds', 'id = ?']);
export const getReview = answerWith(['reviews', 'id = ?']);
export const getUser = answerWith(['users', 'id = ?']);
export const getCampgroundForReview = answerWith(['campgrounds', `${SUBJECT_OF_REVIEWS} id = ?)`]);
export const getUserForReview = answerWith(['users', `${AUTHOR_OF_REVIEWS} id = ?)`]);
export const getReviewsForCampground = answerWith(
  ['reviews', 'subject_id = ?'],
  ['users', `${AUTHOR_OF_REVIEWS} subject_id = ?)`],
);
export const getUserReviews = answerWith(
  ['reviews', 'author_id = ?'],
  ['campgrounds', `${SUBJECT_OF_REVIEWS} author_id = ?)`],
);
