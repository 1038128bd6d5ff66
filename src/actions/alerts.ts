import castArray from 'lodash/castArray';
import isEqual from 'lodash/isEqual';
import map from 'lodash/map';
import uniqBy from 'lodash/uniqBy';
import { getUser } from '@/actions/fetch';
import { asOneUser } from '@/actions/writeQueue/asOneUser';
import type { ModelsAnswer } from '@/api/jsonApi/normalizeModels';
import { pathSegment } from '@/api/paths';
import type { QueryParams } from '@/api/query';
import { type Answer, get, patch, post } from '@/api/requests';
import {
  type AlertRecord,
  type AvailabilityScan,
  type AvailabilityScans,
  type QuarvelAlertPlan,
  type RecordLink,
  type ScanAttributes,
  selectAvailabilityScans,
  updateAvailabilityScans,
  updateQuarvelAlertPlans,
} from '@/screens/alerts/quarvelAlertsSlice';
import { selectPATCHRequests, selectPOSTRequests } from '@/store/requests/requestsSelectors';
import { selectCurrentUserId } from '@/store/session/sessionSelectors';
import type { AppThunk } from '@/store/types';

interface AlertDocument<Data> {
  data?: Data;
  included?: AlertRecord[];
  links?: { next?: string | null };
  meta?: { warnings?: unknown };
}

type Relationship = { data: RecordLink | RecordLink[] };

interface ScanChange extends RecordLink {
  attributes: Partial<ScanAttributes>;
  relationships?: Record<string, Relationship>;
}

/** What an answer says. None, as without a connection, says nothing and must not replace what is stored. */
function readDocument<Data>(answer: Answer<AlertDocument<Data>> | undefined): AlertDocument<Data> {
  const body = answer?.data;
  if (!body || typeof body !== 'object') throw new Error('The server has not answered.');
  // The server takes some requests and refuses them all the same.
  if (body.meta?.warnings) throw new Error(String(body.meta.warnings));
  return body;
}

export const filterIncludedDuplicates = <Row extends RecordLink>(records: Row[]): Row[] =>
  uniqBy(records, ({ type, id }) => `${type}/${id}`);

/** The query of the next page, just as the server wrote it. */
const getNextQuery = (next: string): QueryParams =>
  [...new URL(next).searchParams].map(([name, value]) => ({ name, value }));

/** Fetches and stores all alerts of the user. Gives what failed. */
export const getAvailabilityScanRecords =
  (): AppThunk<Promise<AvailabilityScans | Error>> => async (dispatch, getState) => {
    const userId = selectCurrentUserId(getState());
    const data: AvailabilityScan[] = [];
    const included: AlertRecord[] = [];
    let query: QueryParams | undefined = {
      include: 'campgrounds,quarvel-alert-plan,search-location',
      filter: { 'user-id': userId },
      time: Date.now(),
    };
    try {
      while (query) {
        const page: AlertDocument<AvailabilityScan[]> = readDocument(
          await dispatch(get('availability-scans', query)),
        );
        data.push(...(page.data ?? []));
        included.push(...(page.included ?? []));
        query = page.links?.next ? getNextQuery(page.links.next) : undefined;
      }
      const scans = { data, included: filterIncludedDuplicates(included) };
      // Whoever uses the phone by now must not see them.
      if (selectCurrentUserId(getState()) === userId) dispatch(updateAvailabilityScans(scans));
      return scans;
    } catch (error) {
      return error as Error;
    }
  };

/** Fetches and stores what kinds of alerts there are. Gives what failed. */
export const getQuarvelAlertPlans = (): AppThunk<Promise<QuarvelAlertPlan[] | Error>> => async (dispatch) => {
  try {
    const { data } = readDocument<QuarvelAlertPlan[]>(await dispatch(get('quarvel-alert-plans', null)));
    if (!Array.isArray(data)) throw new Error('The server has sent no plans.');
    dispatch(updateQuarvelAlertPlans(data));
    return data;
  } catch (error) {
    return error as Error;
  }
};

/** How many alerts a user has left at this moment. Goes past the store, which may be older. */
export const getRemainingScans =
  (userId: string): AppThunk<Promise<number>> =>
  async (dispatch) => {
    const answer = await dispatch(
      get<ModelsAnswer>(`users/${pathSegment(userId)}`, {
        fields: { users: 'total-orvo-scans,remaining-orvo-scans' },
      }),
    );
    const [user] = Object.values(answer?.data?.models?.users ?? {});
    if (!user) throw new Error('The server has sent no user.');
    return Number(user.remainingOrvoScans) || 0;
  };

const scanType = 'orvo-availability-scans';

type Failure = { response?: { status: number; data?: { errors?: unknown } } } | undefined;

/** The answer that refuses a request. A server that broke down refuses nothing: it may have done what was asked. */
function getRefusal(failure: unknown) {
  const response = (failure as Failure)?.response;
  return response && response.status < 500 ? response : undefined;
}

/** Rejects with what the server has against it, or with nothing. */
export const createAvailabilityScanRecord =
  (
    attributes: Partial<ScanAttributes>,
    relationships: Record<string, Relationship>,
  ): AppThunk<Promise<AvailabilityScan | undefined>> =>
  async (dispatch) => {
    try {
      const body = { data: { type: scanType, attributes, relationships } };
      return readDocument<AvailabilityScan>(await dispatch(post(scanType, body))).data;
    } catch (error) {
      throw getRefusal(error)?.data?.errors;
    }
  };

/** A new alert that was sent without an answer, and the alerts that there were before. */
export interface UnansweredScan {
  attributes: Partial<ScanAttributes>;
  relationships: Record<string, Relationship>;
  knownIds: string[];
  /** What came of it, once that is known. */
  created?: RecordLink;
}

const getCampgroundIds = ({ campgrounds }: Record<string, Relationship | undefined> = {}) =>
  map(castArray(campgrounds?.data ?? []), 'id').sort();

/** Asks for the alert that came of such a request, if one did. Gives what failed. */
const findCreatedScan =
  ({
    attributes,
    relationships,
    knownIds,
  }: UnansweredScan): AppThunk<Promise<AvailabilityScan | undefined | Error>> =>
  async (dispatch) => {
    const scans = await dispatch(getAvailabilityScanRecords());
    if (scans instanceof Error) return scans;
    return scans.data?.find(
      (scan) =>
        !knownIds.includes(scan.id) &&
        scan.attributes.startDate === attributes.startDate &&
        String(scan.attributes.minimumNights) === String(attributes.minimumNights) &&
        isEqual(
          getCampgroundIds(scan.relationships as typeof relationships),
          getCampgroundIds(relationships),
        ),
    );
  };

/**
 * Creates an alert once, however often it is tried. `unanswered` is to be handed over at the next try: the server may
 * have the alert although the answer got lost.
 */
export const createScanOnce = (
  { attributes, relationships }: Omit<UnansweredScan, 'knownIds'>,
  planId: string,
  unanswered?: UnansweredScan,
): AppThunk<Promise<{ isCreated: boolean; isRefused?: boolean; unanswered?: UnansweredScan }>> =>
  asOneUser(async (dispatch, getState) => {
    const getKnown = () => selectAvailabilityScans(getState()).data;
    // What failed although its request went well was answered with warnings: refused, and perhaps made all the same.
    const isWarned = (selectRequests: typeof selectPOSTRequests, path: string) =>
      selectRequests(getState())[path]?.state === 'resolved';
    let attempt = unanswered;
    try {
      const created = attempt && (attempt.created ?? (await dispatch(findCreatedScan(attempt))));
      if (created instanceof Error) return { isCreated: false, unanswered };
      if (created) {
        // The camper may have changed something since.
        const change = { id: created.id, type: created.type, attributes, relationships };
        const saved = await dispatch(updateAvailabilityScanRecord(change));
        const isCreated = !(saved instanceof Error);
        const path = `${created.type}/${pathSegment(created.id)}`;
        return {
          isCreated,
          isRefused: !isCreated && (Boolean(getRefusal(saved)) || isWarned(selectPATCHRequests, path)),
          unanswered: { ...attempt, created } as UnansweredScan,
        };
      }
      if (!getKnown()) await dispatch(getAvailabilityScanRecords());
      attempt = { attributes, relationships, knownIds: map(getKnown(), 'id') };
      const quarvelAlertPlan = { data: { id: planId, type: 'quarvel-alert-plans' } };
      await dispatch(createAvailabilityScanRecord(attributes, { quarvelAlertPlan, ...relationships }));
      return { isCreated: true };
    } catch (reasons) {
      if (Array.isArray(reasons)) return { isCreated: false, isRefused: true };
      return { isCreated: false, isRefused: isWarned(selectPOSTRequests, scanType), unanswered: attempt };
    }
  });

/** Saves a change, then fetches what it may have changed beside. Gives what failed. */
export const updateAvailabilityScanRecord =
  ({
    id,
    type,
    attributes,
    relationships,
  }: ScanChange): AppThunk<Promise<AvailabilityScan | undefined | Error>> =>
  async (dispatch, getState) => {
    let saved: AvailabilityScan | undefined;
    try {
      const body = { data: { type, id, attributes, relationships } };
      saved = readDocument<AvailabilityScan>(await dispatch(patch(`${type}/${pathSegment(id)}`, body))).data;
    } catch (error) {
      return error as Error;
    }
    await dispatch(getAvailabilityScanRecords());
    const userId = selectCurrentUserId(getState());
    if (userId) await Promise.allSettled([dispatch(getUser(userId))]);
    return saved;
  };
