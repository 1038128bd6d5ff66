import { END_DATE_ID, START_DATE_ID } from '@/components/datePicker';
import { BottomAction } from '@/components/form/BottomAction';
import type { LayoutHandler } from '@/components/form/types';
import { useForm } from '@/components/form/useForm';
import { useSearchNavOnSelect } from '@/map/autocomplete';
import { updateAppliedSearch } from '@/map/search/updateAppliedSearch';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { datesSelected } from '@/services/analytics/eventNames';
import { useAppDispatch } from '@/store/react';

/** Applies the chosen dates, and searches the place that was picked before them. */
export function SelectDateRangeFooter({ onLayout }: { onLayout?: LayoutHandler }) {
  const dispatch = useAppDispatch();
  const navigation = useSafeNavigation();
  const searchPlace = useSearchNavOnSelect();
  const { result } = useRouteParams<'SelectDateRange'>();
  const { value: startDate, setValue: setStartDate } = useForm<string>(START_DATE_ID);
  const { value: endDate, setValue: setEndDate } = useForm<string>(END_DATE_ID);

  const search = () => {
    if (startDate && endDate) {
      dispatch(updateAppliedSearch({ searchFilters: { startDate, endDate } }));
      AnalyticsService.event(datesSelected, { checkInDate: startDate, checkOutDate: endDate });
    }
    if (result?.type) searchPlace(result);
    navigation.navigate('Search');
  };

  const clear = () => {
    setStartDate(null);
    setEndDate(null);
    dispatch(updateAppliedSearch({ searchFilters: { available: null, startDate: null, endDate: null } }));
  };

  return (
    <BottomAction
      screenID="select_date_range"
      onLayout={onLayout}
      leftText="Clear"
      leftAction={startDate ? clear : undefined}
      rightText={startDate ? 'Search' : 'Skip'}
      rightAction={search}
    />
  );
}
