import { ActionTypes } from '../ActionTypes';
import { createSliceReducer } from '../createSliceReducer';

export interface MagazinePage {
  /** A page answer without `content` is kept whole in place of its HTML text. */
  content: { html: unknown };
  path: string;
}

export interface MagazineArticle {
  date?: string;
  [field: string]: unknown;
}

export type MagazineListName = 'recent' | 'tips';

export interface MagazineState {
  articles: Record<MagazineListName, MagazineArticle[]>;
  links: Record<string, MagazinePage>;
}

export const initialMagazineState: MagazineState = { articles: { recent: [], tips: [] }, links: {} };

export const magazineReducer = createSliceReducer(initialMagazineState, {
  [ActionTypes.UPDATE_MAGAZINE_CONTENT]: (state, page: MagazinePage) => {
    state.links[page.path] = page;
  },
  [ActionTypes.UPDATE_MAGAZINE_ARTICLES]: (
    state,
    { type, articles }: { type: MagazineListName; articles: MagazineArticle[] },
  ) => {
    state.articles[type] = articles;
  },
});

export const updateMagazineContent = (content: MagazinePage['content'], path: string) => ({
  type: ActionTypes.UPDATE_MAGAZINE_CONTENT,
  payload: { content, path },
});
export const updateMagazineArticles = (type: MagazineListName, articles: MagazineArticle[]) => ({
  type: ActionTypes.UPDATE_MAGAZINE_ARTICLES,
  payload: { type, articles },
});
