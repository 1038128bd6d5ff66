/*
 * Draws a search field above a list of places and hands the pick to its host through
 * `onResultSelected`. Typed text goes two ways: into local state at once, and to
 * `useAutocomplete`, whose answer comes later. `getAutocompleteRows` joins both with the recent
 * and recommended places from the store into one list of rows. A press on a row comes back through
 * `pick`, which notes it, reports it for one screen and then calls the host.
 */
import { useEffect, useMemo, useRef, useState } from 'react';
import { BaseInput, readableColumn, standardsParser, useInsets, useLatestCallback, View } from '@/components';
import type { ListRef } from '@/components/list';
import { useAnimatedHeader, useModalHeader } from '@/navigation/headers';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { quarvelAlertsSearchClick } from '@/services/analytics/eventNames';
import { useAppSelector } from '@/store/react';
import { getPlaceLabel } from '../search/getPlaceLabel';
import { NEAR_ME } from '../search/searchAround';
import { selectRecentSearches, selectRecommendedCampgrounds } from '../search/searchConfigSelectors';
import { AutocompleteList } from './AutocompleteList';
import { getAutocompleteRows } from './getAutocompleteRows';
import {
  type AutocompleteEndpoint,
  type AutocompleteListRow,
  type InputValue,
  isHomeSearch,
  isNearMe,
  type PickedPlace,
} from './types';
import { useAutocomplete } from './useAutocomplete';

export interface BaseAutocompleteProps {
  /** The text to start with; a search in a wizard step returns to it after each pick. */
  defaultValue?: string;
  /**
   * When left out, the list is built as for "unified".
   */
  endpoint?: AutocompleteEndpoint;
  /** Name of the route that the search serves. */
  fromScreen?: string;
  includeAddresses?: boolean;
  /** The search stands in the modal stack. */
  nativeNavigation?: boolean;
  placeholder?: string;
  /**
   * The row stands above the recent places and gives way once the typed text has matches.
   */
  showNearMe?: boolean;
  title?: string;
  onResultSelected(result: PickedPlace): void;
  /** The search is a part of a wizard step. */
  standalone?: boolean;
  onInputFocus?(): void;
  /**
   * Sent with each request and compared by content, so a host may pass a new but equal object on
   * each render.
   */
  extraAutocompleteQueryParams?: Record<string, unknown>;
  /**
   * Empties the list only; typing still sends requests.
   */
  hideResults?: boolean;
  inputLabel?: string;
  /** Offers the typed text as the name of a new listing. */
  addListingMode?: boolean;
  onInputValueSelected?(result: InputValue): void;
  isFocused?: boolean;
  /** Leaves a margin above the field in place of the room for the header. */
  headerSpace?: boolean;
}

/**
 * Hooks must run on every render, so both headers are set up and `disableHeader` gets opposite
 * values to switch one of them off.
 */
function useSearchHeader(title: string, isModal: boolean) {
  const options = { title, leftBack: true, hideShadow: true, labelStyle: 'titleSans' as const };
  useAnimatedHeader({ ...options, disableHeader: isModal });
  useModalHeader({ ...options, disableHeader: !isModal });
}

/**
 * Keeps the field below the header: a fixed height in a modal, the header inset elsewhere.
 */
function HeaderSpacer({ isModal }: { isModal: boolean }) {
  const { header } = useInsets();
  const height = isModal ? standardsParser('mediumLarge') : header;
  return (
    <>
      <View style={{ height }} />
      <View.Divider />
    </>
  );
}

/** A search field whose list names places: typed ones, else the recent and the recommended ones. */
export function BaseAutocomplete({
  defaultValue = '',
  endpoint,
  fromScreen,
  includeAddresses,
  nativeNavigation = false,
  placeholder = 'Search for a City or Campground',
  showNearMe,
  title = 'Search',
  onResultSelected,
  standalone = false,
  onInputFocus,
  extraAutocompleteQueryParams,
  hideResults,
  inputLabel,
  addListingMode = false,
  onInputValueSelected,
  isFocused,
  headerSpace,
}: BaseAutocompleteProps) {
  const [text, setText] = useState(defaultValue);
  // Only typing calls `search`. A `defaultValue` is shown in the field without being asked for, so
  // the list starts with the recent places.
  const [search, results, isLoading, notice] = useAutocomplete(endpoint, extraAutocompleteQueryParams);
  const recentSearches = useAppSelector(selectRecentSearches);
  const recommendedCampgrounds = useAppSelector(selectRecommendedCampgrounds);
  const list = useRef<ListRef<AutocompleteListRow>>(null);
  useSearchHeader(title, nativeNavigation);

  // Held as state so that a pick causes a render and the effect below can react to it. It also
  // runs when the host answers the pick with a new `defaultValue`, which then replaces the typed
  // text.
  const [lastPick, setLastPick] = useState<PickedPlace>();
  useEffect(() => {
    if (standalone && lastPick) setText(defaultValue);
  }, [standalone, lastPick, defaultValue]);

  // Each finished search is read from its top; otherwise the list would keep the offset of the
  // former rows. The effect runs on mount as well, when the ref may still be empty.
  useEffect(() => {
    if (!isLoading) list.current?.scrollToOffset({ offset: 0, animated: false });
  }, [isLoading]);

  const rows = useMemo(
    () =>
      getAutocompleteRows({
        text,
        results,
        notice,
        recentSearches,
        recommendedCampgrounds,
        endpoint,
        fromScreen,
        showNearMe,
        addListingMode,
        hideResults,
      }),
    [
      text,
      results,
      notice,
      recentSearches,
      recommendedCampgrounds,
      endpoint,
      fromScreen,
      showNearMe,
      addListingMode,
      hideResults,
    ],
  );

  // An emptied field is searched too, which makes any earlier request outdated.
  // `include_addresses` is left out entirely unless wanted, since spreading a false value adds no
  // key.
  const onChangeText = (typed: string) => {
    setText(typed);
    search({ q: typed, ...(includeAddresses && { include_addresses: 1 }) });
  };

  // `text` is still what the user typed here, so the event can hold both sides: for example "Moab,
  // UT" as picked and "moa" as typed.
  const pick = useLatestCallback((result: PickedPlace) => {
    setLastPick(result);
    if (fromScreen === 'CreateQuarvelAlert') {
      const searchText = isNearMe(result) ? NEAR_ME : getPlaceLabel(result);
      AnalyticsService.event(quarvelAlertsSearchClick, { searchText, searchTextTyped: text });
    }
    onResultSelected(result);
  });
  const pickTypedText = useLatestCallback((value: InputValue) => onInputValueSelected?.(value));

  return (
    <View.Column flex={1} backgroundColor="$colors-baseWhite">
      {!headerSpace && !standalone && <HeaderSpacer isModal={nativeNavigation} />}
      <View style={readableColumn}>
        <View.Column
          marginHorizontal="medium"
          marginTop={headerSpace ? 'mediumLarge' : 'medium'}
          marginBottom="base"
        >
          <BaseInput.Boxed
            id="autocomplete"
            icon="search"
            label={inputLabel}
            placeholder={placeholder}
            value={text}
            onChangeText={onChangeText}
            onFocus={onInputFocus}
            isLoading={isLoading}
            clearButtonMode="while-editing"
            autoCorrect={false}
            autoFocus={!standalone}
            selectTextOnFocus={Boolean(defaultValue)}
            shouldShowFocusState={addListingMode}
            inputOverride={standalone}
            isFocused={isFocused}
          />
        </View.Column>
      </View>
      <AutocompleteList
        ref={list}
        rows={rows}
        isReported={!isHomeSearch(endpoint)}
        onResultSelected={pick}
        onInputValueSelected={pickTypedText}
      />
    </View.Column>
  );
}
