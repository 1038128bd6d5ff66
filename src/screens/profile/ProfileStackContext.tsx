import { createContext, type ReactNode, useMemo } from 'react';
import { makeSelectUser, makeSelectUserMediaItems, makeSelectUserReviews } from '@/store/models/selectors';

const makeUserSelectors = (id: string) => ({
  id,
  selectUser: makeSelectUser(id),
  selectUserReviews: makeSelectUserReviews(id),
  selectUserMediaItems: makeSelectUserMediaItems(id),
});

/** The selectors of one user, for every screen of a profile. Empty elsewhere. */
export const ProfileStackContext = createContext<Partial<ReturnType<typeof makeUserSelectors>>>({});

export function ProfileStackProvider({ id, children }: { id: string; children: ReactNode }) {
  const value = useMemo(() => makeUserSelectors(id), [id]);
  return <ProfileStackContext value={value}>{children}</ProfileStackContext>;
}
