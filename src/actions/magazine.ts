import { get } from '@/api/requests';
import { RECENT_MAGAZINE_ARTICLES, TOP_TIPS_MAGAZINE_ARTICLES } from '@/services/links';
import {
  type MagazineArticle,
  type MagazineListName,
  updateMagazineArticles,
  updateMagazineContent,
} from '@/store/magazine/magazineSlice';
import type { AppThunk } from '@/store/types';
import { camelKeys } from '@/utils/keyCase';

/** Keeps a page of the content system for reading without a connection. A stored copy outlives a failure. */
export const getMagazine =
  (address: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    try {
      const answer = await dispatch(get<{ content?: { rendered?: string } }>(address));
      if (!answer?.data) return;
      const { content } = answer.data;
      dispatch(updateMagazineContent({ html: content ? content.rendered : answer.data }, address));
    } catch {
      // The page is asked for again at the next start.
    }
  };

const getArticles =
  (type: MagazineListName, address: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    try {
      const answer = await dispatch(get<unknown[]>(address));
      if (answer?.data) dispatch(updateMagazineArticles(type, camelKeys<MagazineArticle[]>(answer.data)));
    } catch {
      // As above.
    }
  };

export const getRecentMagazineArticles = () => getArticles('recent', RECENT_MAGAZINE_ARTICLES);
export const getTopTipMagazineArticles = () => getArticles('tips', TOP_TIPS_MAGAZINE_ARTICLES);
