import { useAppSelector } from '@/store/react';
import { useAppliedSearch } from '../contexts/SearchMapContext';
import { selectFilterPanelDefaults } from '../filterPanels/panelSelectors';
import { countFilters } from './countFilters';

export const useFilterCount = (): number =>
  countFilters(useAppSelector(selectFilterPanelDefaults), useAppliedSearch().searchFilters);
