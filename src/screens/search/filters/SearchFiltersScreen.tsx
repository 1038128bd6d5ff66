/*
 * Draws the filter form once the store holds a panel configuration, and a spinner until then. The
 * panel, trimmed when the route hides the drive time filter, supplies both the form's first values
 * and the fields drawn in it. Changed values go to analytics and to the hook that fills in the
 * route's prefilled fields, while a submit goes to the hook that applies the search and closes the
 * screen. The footer's measured height flows back into the form as padding and, through a context,
 * to whatever is drawn inside.
 */
import { useCallback, useMemo, useRef } from 'react';
import type { ScrollView } from 'react-native';
import { Spinner, useComponentDimensions, useMountEffect, View } from '@/components';
import { Form } from '@/components/form/Form';
import { FormContainer } from '@/components/form/FormContainer';
import { type FieldOverride, FormFieldContext } from '@/components/form/FormFieldContext';
import { FormGroup } from '@/components/form/FormGroup';
import { FormHeaderTypes } from '@/components/form/header/FormHeaderTypes';
import type { FormValues } from '@/components/form/types';
import { useAppliedSearch } from '@/map/contexts/SearchMapContext';
import { driveTimeField } from '@/map/driveTime/field/driveTimeField';
import type { FilterPanelConfig } from '@/map/filterPanels/buildChildren';
import { selectFilterPanelConfig } from '@/map/filterPanels/panelSelectors';
import { reportFilterAnalyticsOnChange } from '@/map/filterPanels/reportFilterAnalyticsOnChange';
import { fieldIds } from '@/map/search/constants';
import { loadSearchConfig } from '@/map/search/loadSearchConfig';
import { useModalHeader } from '@/navigation/headers';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useAppDispatch, useAppSelector } from '@/store/react';
import { RatingSelect } from './RatingSelect';
import { SearchFiltersFooter } from './SearchFiltersFooter';
import { SearchFiltersScreenContext } from './SearchFiltersScreenContext';
import { usePrefilledFields } from './usePrefilledFields';
import { useSearchFiltersWithBbox } from './useSearchFiltersWithBbox';
import { useSubmitFilters } from './useSubmitFilters';

const useParams = () => useRouteParams<'SearchFilters'>();

/**
 * Replaces the drawing of the minimum rating field; for other names it returns undefined, which
 * means no override.
 */
const drawField: FieldOverride = (field) =>
  field.name === fieldIds.MINIMUM_RATING_FILTER ? <RatingSelect field={field} /> : undefined;

/**
 * Route parameter showDriveTimeFilter counts as true when absent, so the drive time group goes
 * only on an explicit false.
 */
function usePanel(): FilterPanelConfig | undefined {
  const { showDriveTimeFilter = true } = useParams();
  const panel = useAppSelector(selectFilterPanelConfig);
  // The memo keeps one trimmed object per stored panel. Without it each render would build a new
  // one, and reportChange below would change its identity along with it.
  return useMemo(() => {
    if (!panel || showDriveTimeFilter) return panel;
    // Filters into a copy, because the panel belongs to the store and must not be mutated.
    const children = panel.children?.filter(({ fieldId }) => fieldId !== fieldIds.DRIVE_TIME_GROUP);
    return { ...panel, children };
  }, [panel, showDriveTimeFilter]);
}

/** Chooses the filters of the displayed map. */
export function SearchFiltersScreen() {
  // FiltersForm must not mount before the panel exists: its initial values are computed once, on
  // its first render, and would not catch up with a panel that came later.
  const panel = usePanel();
  return panel ? <FiltersForm panel={panel} /> : <LoadingFilters />;
}

function LoadingFilters() {
  const dispatch = useAppDispatch();
  useModalHeader({ title: 'Filters', rightClose: true });
  // Nothing here waits for the result: when the loaded configuration reaches the store, usePanel
  // returns a panel and the form replaces this spinner.
  useMountEffect(() => {
    dispatch(loadSearchConfig());
  });
  return (
    <View.Column flex backgroundColor="$colors-baseWhite" alignItems="center" justifyContent="center">
      <Spinner color="$colors-baseGray" />
    </View.Column>
  );
}

function FiltersForm({ panel }: { panel: FilterPanelConfig }) {
  const { prefilledFields } = useParams();
  const { searchFilters } = useAppliedSearch();
  const initialValues = useSearchFiltersWithBbox(panel, searchFilters);
  const submit = useSubmitFilters();
  const fillIn = usePrefilledFields(prefilledFields, searchFilters);
  const scrollRef = useRef<ScrollView>(null);
  // The footer reports its size through onLayout. The same height pads the end of the scrolled
  // content, so that the last filters can be scrolled clear of the footer.
  const [footer, onFooterLayout] = useComponentDimensions();
  // A new object on each render would redraw all consumers of the context; this one changes with
  // the height alone.
  const screen = useMemo(() => ({ searchFiltersFooterHeight: footer.height }), [footer.height]);
  const reportChange = useCallback(
    (changed: FormValues, changeset: FormValues) => reportFilterAnalyticsOnChange(panel, changed, changeset),
    [panel],
  );
  return (
    <SearchFiltersScreenContext value={screen}>
      <FormFieldContext value={drawField}>
        <Form
          initialValues={initialValues}
          fieldTypes={driveTimeField}
          headerType={FormHeaderTypes.Modal}
          onSubmit={submit}
          onValuesChange={reportChange}
          watchValues={fillIn}
        >
          <FormContainer
            headerTitle="Filters"
            regularWidth
            fromScreen="searchFilters"
            scrollViewRef={scrollRef}
            contentContainerStyle={{ paddingBottom: footer.height }}
          >
            <View.Column paddingTop="mediumLarge">
              <FormGroup field={panel} depth={0} formId="search_filters" scrollRef={scrollRef} />
            </View.Column>
          </FormContainer>
          <SearchFiltersFooter prefilledFields={prefilledFields} onLayout={onFooterLayout} />
        </Form>
      </FormFieldContext>
    </SearchFiltersScreenContext>
  );
}
