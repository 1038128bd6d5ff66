import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { standardsParser, useIsHorizontalTablet } from '@/components';
import { useSafeRoute } from '@/navigation/useSafeNavigation';
import { DeviceService } from '@/services/DeviceService';

const isTablet = DeviceService.isTablet();
const LONE_CARD_LIMIT = 450;
const LEAST_WIDTH_OF_THREE = 400;

export function useSingleCardWidth(): number {
  const { width } = useSafeAreaFrame();
  return width > LONE_CARD_LIMIT ? LONE_CARD_LIMIT : width - standardsParser('largeSmall');
}

/** Width of a card, and of the part of its neighbours that shows beside it. */
export function useCarouselCardWidth(singleCard = false) {
  const { width } = useSafeAreaFrame();
  const singleCardWidth = useSingleCardWidth();
  const isHorizontalTablet = useIsHorizontalTablet();
  const cardPreview = isTablet ? 0 : standardsParser('medium');
  const room = width - 2 * cardPreview;
  if (singleCard) return { cardWidth: singleCardWidth, cardPreview };
  if (!isTablet) return { cardWidth: room, cardPreview };
  const fitsThree = isHorizontalTablet && room / 3 >= LEAST_WIDTH_OF_THREE;
  return { cardWidth: room / (fitsThree ? 3 : 2), cardPreview };
}

const singleCardRoutes = ['Search', 'TripSummaryScreen'];

/** These maps show the selected place alone; on others one swipes from card to card. */
export const useIsSingleCardCarousel = () => singleCardRoutes.includes(useSafeRoute()?.name ?? '');
