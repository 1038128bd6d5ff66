import { createSelector } from 'reselect';
import { magazineArticleSort } from '../models/selectors';
import type { RootState } from '../types';
import { initialMagazineState } from './magazineSlice';

const selectMagazine = (state: RootState) => state.magazine ?? initialMagazineState;

export const makeSelectContentForMagazineLink = (address?: string | null) => (state: RootState) =>
  address ? selectMagazine(state).links[address] : undefined;

export const selectMagazineArticles = (state: RootState) => selectMagazine(state).articles;

export const selectRecentMagazineArticles = createSelector([selectMagazineArticles], ({ recent }) =>
  magazineArticleSort(recent),
);
export const selectTopTipMagazineArticles = createSelector([selectMagazineArticles], ({ tips }) =>
  magazineArticleSort(tips),
);
