import type { Database } from './database';
import { slugOf } from './naming';
import type { User, Values } from './types';

/** A fresh account: no camper type yet, which makes the app ask for one. */
export function newUser(
  db: Database,
  { email, fullName, password, ...more }: { email: string; fullName: string; password: string } & Values,
): User {
  const id = db.nextId();
  const [firstName = '', ...rest] = fullName.trim().split(/\s+/);
  const lastName = rest.join(' ');
  return {
    id,
    type: 'users',
    email,
    password,
    fullName,
    name: lastName ? `${firstName} ${lastName[0]}.` : firstName,
    firstName,
    lastName,
    slug: `${slugOf(fullName)}-${id}`,
    createdAt: new Date().toISOString(),
    avatarUrl: null,
    capabilities: [],
    orvo: false,
    totalOrvoScans: 2,
    remainingOrvoScans: 2,
    reviewsCount: 0,
    listsCount: 0,
    tripsCount: 0,
    photosCount: 0,
    videosCount: 0,
    mediaCount: 0,
    editsCount: 0,
    ...more,
  };
}
