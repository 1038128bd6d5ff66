import { createContext, type ReactNode, useContext, useMemo } from 'react';
import { makeSelectContentForMagazineLink } from '@/store/magazine/magazineSelectors';
import type { MagazinePage } from '@/store/magazine/magazineSlice';
import { useAppSelector } from '@/store/react';

interface MagazineScreen {
  link?: string;
  selectContent?: ReturnType<typeof makeSelectContentForMagazineLink>;
}

export const MagazineScreenContext = createContext<MagazineScreen>({});

export function MagazineScreenProvider({ link = '', children }: { link?: string; children: ReactNode }) {
  const value = useMemo(() => ({ link, selectContent: makeSelectContentForMagazineLink(link) }), [link]);
  return <MagazineScreenContext.Provider value={value}>{children}</MagazineScreenContext.Provider>;
}

const noPage: Partial<MagazinePage> = {};

/** The stored page of the link that the screens around show. */
export function useMagazineLink(): Partial<MagazinePage> {
  const { selectContent } = useContext(MagazineScreenContext);
  return useAppSelector((state) => selectContent?.(state) ?? noPage);
}
