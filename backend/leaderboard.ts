import type { Database } from './database';
import type { Resource } from './types';

interface Ranked {
  rank: number;
  score: number;
  user: { id: string; name: string; avatarUrl: string | null };
}

export interface Leaderboard extends Resource {
  contestId: string;
  participants: number;
  rankedUserInfo: Ranked[];
  userPosition: { rank: number; score: number } | null;
}

const POINTS = { review: 2, photo: 3, video: 8 };
/** More of one kind in a review bring nothing. */
const MOST = { review: 1, photo: 10, video: 2 };
type Counts = typeof POINTS;

/** What one review earns with its text, photos and videos; the first one of a place counts twice. */
export const pointsFor = (counts: Counts, isFirst: boolean) =>
  (Object.keys(POINTS) as (keyof Counts)[]).reduce(
    (sum, kind) => sum + Math.min(MOST[kind], counts[kind]) * POINTS[kind],
    0,
  ) * (isFirst ? 2 : 1);

export const activeContests = (db: Database) =>
  db
    .other('contests')
    .all()
    .filter(({ endTime }) => String(endTime) > db.now.toISOString());

/** Ranks the campers who reviewed or photographed places in the contest's states since it began. */
export function leaderboardOf(db: Database, contestId: string, positionFor?: string): Leaderboard | null {
  const contest = db.other('contests').get(contestId);
  if (!contest) return null;
  const regions = contest.regions as string[];
  const startTime = String(contest.startTime);
  const scores = new Map<string, number>();
  const count = (row: { subjectId: string; authorId: string; createdAt: string }, points: number) => {
    const region = db.places.get(row.subjectId)?.region;
    if (!region || !regions.includes(region) || row.createdAt < startTime) return;
    scores.set(row.authorId, (scores.get(row.authorId) ?? 0) + points);
  };
  for (const review of db.reviews.values()) count(review, POINTS.review);
  for (const item of db.media.values()) count(item, item.mediaType === 'Photo' ? POINTS.photo : POINTS.video);

  const rankedUserInfo = [...scores]
    .sort(([, a], [, b]) => b - a)
    .flatMap(([userId, score], _index, ranking) => {
      const user = db.users.get(userId);
      if (!user) return [];
      // Equal scores share a rank.
      const rank = ranking.findIndex(([, other]) => other === score) + 1;
      return [{ rank, score, user: { id: user.id, name: user.name, avatarUrl: user.avatarUrl } }];
    });
  const own = rankedUserInfo.find((entry) => entry.user.id === positionFor);
  return {
    id: contestId,
    type: 'leaderboards',
    contestId,
    participants: rankedUserInfo.length,
    rankedUserInfo,
    userPosition: own ? { rank: own.rank, score: own.score } : null,
  };
}
