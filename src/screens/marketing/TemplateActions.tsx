import { useMountEffect } from '@/components/hooks';
import { updateAppliedSearch } from '@/map/search/updateAppliedSearch';
import { usePrefilledSearchFilterNavigate } from '@/map/search/usePrefilledSearchFilterNavigate';
import type { AppActionsProps } from '@/marketing/templates/hostParts';
import { useAppDispatch } from '@/store/react';
import { useNavToAutoComplete } from '../campground/useNavToAutoComplete';
import { useOpenTripWizard } from '../trips/wizard/useOpenTripWizard';

/** What template documents can set off in the search and the trips. */
export function TemplateActions({ onReady }: AppActionsProps) {
  const dispatch = useAppDispatch();
  const { navToAutoCompleteForReview } = useNavToAutoComplete();
  const prefillSearchFilters = usePrefilledSearchFilterNavigate();
  const openTripWizard = useOpenTripWizard();
  useMountEffect(() =>
    onReady({
      navigateAutoComplete: ({ screen }) => screen && navToAutoCompleteForReview(),
      discountFilter: () => dispatch(updateAppliedSearch({ searchFilters: { partner: 'all' } })),
      createTrip: () => openTripWizard(),
      prefilledSearchFilterNavigate: (settings) => prefillSearchFilters(settings),
    }),
  );
  return null;
}
