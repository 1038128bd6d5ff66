import { scaleParser, standardsParser } from '@/components/theme';
import { DeviceService } from '@/services/DeviceService';
import { isAndroid, isWeb } from '@/utils/platform';

/** Screens of the modal stack that open full screen on phones. */
export const FULL_SCREEN_MODALS = ['FieldReport', 'AuthActions', 'QuarvelAlerts'];

/**
 * Whether the modal stack fills the screen, as this one opens it. Else it rises as a sheet on iPhones. Tablets fill the
 * screen always. So does Android: its sheet holds no stack, and takes the drag that scrolls a page back up for one that
 * closes it.
 */
export const fillsScreen = (opener: string) =>
  DeviceService.isTablet() || isAndroid || FULL_SCREEN_MODALS.includes(opener);

/** Side of a header button and height of header content. */
export const NAV_CONTENT_DIMENSION = '40@vs';

/** The horizontal room of one header button. */
export const getNavInteractableUnit = () =>
  standardsParser('medium', false, 0.8) +
  standardsParser('mediumSmall', false, 0.8) +
  scaleParser(NAV_CONTENT_DIMENSION);

export const NAV_SHADOW = {
  shadowColor: '$colors-baseBrown',
  shadowOffset: { width: scaleParser('2@ms'), height: scaleParser('4@vs') },
  // Browsers blur half as wide for the same radius.
  shadowRadius: scaleParser('2@s') * (isWeb ? 2 : 1),
  shadowOpacity: 0.2,
  elevation: 2,
};

export const ADD_BOTTOM_SHEET_NAV_LIST = [
  { title: 'Write a Review', icon: 'reviewFill', route: 'Search' },
  { title: 'Add a Location', icon: 'plus', route: 'AddEditLocation' },
] as const;
