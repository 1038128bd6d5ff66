/*
 * Draws a place as a card in a list and opens it on a press. The card works out its own width from
 * the screen and takes its height from useListCardHeight, then passes the place on to the photo,
 * the region line and the facts row. The photo gets a copy without date-related labels unless the
 * place is a search result; the other parts and the press handler use the place as it came. Extra
 * buttons passed as children lie over the photo, outside the touchable area's own element.
 */
import { NavigationRouteContext } from '@react-navigation/native';
import { memo, type ReactNode, useContext } from 'react';
import type { ViewStyle } from 'react-native';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import {
  EventedTouchableOpacity,
  ScaledStyleSheet,
  type SpacingName,
  standardsParser,
  Text,
  useIsHorizontalTablet,
  useOfflineGuardedCallback,
  View,
} from '@/components';
import type { ListedPlace } from '@/map/search/listedPlace';
import { useViewCampground } from '@/screens/campground/useViewCampground';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { mapListClickEvent } from '@/services/analytics/eventNames';
import { isSearchResult } from '@/utils/guards';
import { isWeb } from '@/utils/platform';
import { getRegionLine, ListingFacts } from './ListingFacts';
import { ListingPhoto } from './ListingPhoto';
import { useListCardHeight } from './useListCardHeight';

export interface SearchListCardProps {
  target: ListedPlace;
  /** Buttons at the photo's top right corner. */
  children?: ReactNode;
  /**
   * Decides whether the photo's lower label may name the booking method; the analytics data
   * describes the booking either way.
   */
  showBookingDetails?: boolean;
  gutterWidth?: SpacingName;
  showPhotoCountInsteadOfPrice?: boolean;
  /** The city before the region; campgrounds only. */
  showCity?: boolean;
  /** The card stands in the results of the map. */
  searchList?: boolean;
}

/** A browser then passes over the cards far from the window when it paints. The margin is for the focus ring. */
const contained = isWeb && ({ contain: 'paint', overflowClipMargin: '24px' } as ViewStyle);

/**
 * On a horizontal tablet the Welcome screen gives the card half the width. With a frame of 1024
 * and a gutter of 16 that makes 512 - 32 = 480, and elsewhere 1024 - 32 = 992.
 */
function useCardWidth(gutterWidth: SpacingName) {
  const { width } = useSafeAreaFrame();
  const isHorizontalTablet = useIsHorizontalTablet();
  // Reading the context directly gives undefined outside a navigation screen, where useRoute would
  // throw; the card then uses the full width.
  const route = useContext(NavigationRouteContext);
  const standsInHalf = isHorizontalTablet && route?.name === 'Welcome';
  return (standsInHalf ? width / 2 : width) - 2 * standardsParser(gutterWidth);
}

/**
 * The text goes into analytics data, not onto the card. Any method other than "request" is
 * reported as "book online", and a missing one as an empty text.
 */
function describeBooking({ bookingMethod }: ListedPlace) {
  if (!bookingMethod) return '';
  return bookingMethod === 'request' ? 'request to reserve' : 'book online';
}

/** Only search results tell about the searched dates. */
const withoutDates = (target: ListedPlace): ListedPlace =>
  isSearchResult(target) ? target : { ...target, availabilityLabel: null, firstComeFirstServe: false };

/** A place in a list: its photo, name, region, rating and price. */
export const SearchListCard = memo(function SearchListCard({
  target,
  children,
  showBookingDetails = true,
  gutterWidth = 'mediumLarge',
  showPhotoCountInsteadOfPrice = false,
  showCity = false,
  searchList,
}: SearchListCardProps) {
  // The memo around this component compares props shallowly, so a list should pass the same target
  // object and the same children between renders; a fresh element for the buttons draws the card
  // again.
  const { LIST_CARD_HEIGHT } = useListCardHeight();
  const width = useCardWidth(gutterWidth);
  const viewCampground = useViewCampground();
  const open = useOfflineGuardedCallback(
    () => {
      // The list click is reported for cards in the map's results alone, and before the place is
      // opened.
      if (searchList) AnalyticsService.event(mapListClickEvent, target);
      viewCampground(target, true);
    },
    { audience: { offlineUserWithoutDatabase: true } },
  );
  const { id, name } = target;
  return (
    <View.Column
      justifyContent="flex-end"
      alignItems="center"
      style={[{ height: LIST_CARD_HEIGHT }, searchList && contained]}
    >
      <View style={styles.content}>
        <EventedTouchableOpacity
          testID="SearchListCard"
          eventID="search_list_card"
          eventData={{ campgroundID: id, campgroundName: name, availability: describeBooking(target) }}
          onPress={open}
          style={{ width }}
        >
          <ListingPhoto target={withoutDates(target)} width={width} showBookingDetails={showBookingDetails} />
          <Text.TitleSmall textAlign="left" numberOfLines={1} marginVertical="small">
            {name}
          </Text.TitleSmall>
          <Text.BodySmall numberOfLines={1}>{getRegionLine(target, showCity)}</Text.BodySmall>
          <ListingFacts target={target} showPhotoCountInsteadOfPrice={showPhotoCountInsteadOfPrice} />
        </EventedTouchableOpacity>
        {/* Beside the card's own button: one button can't hold another. */}
        {children && <View style={styles.buttons}>{children}</View>}
      </View>
    </View.Column>
  );
});

/**
 * The offset of the buttons equals the padding above the content, which puts them level with the
 * photo's top edge; change both together. The zIndex keeps them above the photo.
 */
const styles = ScaledStyleSheet.create({
  content: { paddingTop: '8@vs' },
  buttons: { position: 'absolute', top: '8@vs', right: 0, zIndex: 1 },
});
