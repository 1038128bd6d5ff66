import { createContext, type ReactNode, useContext, useMemo } from 'react';
import type { User } from '@/store/models/resources';
import { type JoinedList, makeSelectList, makeSelectUser } from '@/store/models/selectors';
import { useAppSelector } from '@/store/react';

const makeValue = (id?: string, userId?: string | null) => ({
  id,
  userId: userId ?? undefined,
  selectList: makeSelectList(id),
  selectUser: makeSelectUser(userId),
});

/** Which list the screens below show, and whose it is. */
export const ListScreenContext = createContext<Partial<ReturnType<typeof makeValue>>>({});

interface Props {
  id?: string;
  /** The list's author. */
  userId?: string | null;
  children: ReactNode;
}

export function ListScreenProvider({ id, userId, children }: Props) {
  const value = useMemo(() => makeValue(id, userId), [id, userId]);
  return <ListScreenContext value={value}>{children}</ListScreenContext>;
}

const nothing = {};
const selectNothing = () => undefined;

/** The list, or an empty record until the store has it. */
export function useList(): Partial<JoinedList> {
  const { selectList = selectNothing } = useContext(ListScreenContext);
  return useAppSelector(selectList) ?? nothing;
}

/** The list's author, or an empty record. */
export function useListUser(): Partial<User> {
  const { selectUser = selectNothing } = useContext(ListScreenContext);
  return useAppSelector(selectUser) ?? nothing;
}
