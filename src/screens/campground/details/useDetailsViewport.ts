import { standardsParser, useInsets } from '@/components';
import { isAndroid } from '@/utils/platform';
import { useIsNavigationDescendant } from './useNavigationPlace';

/** What lies over the scrolled page: the header at its top, the footer at its bottom. */
export function useDetailsViewport(footerHeight: number) {
  const { header, top } = useInsets();
  const isAboveTabs = useIsNavigationDescendant('MainCampgroundDetails');
  const belowHeader = header + standardsParser('base', true);
  if (isAndroid) return { bufferTop: belowHeader - top, bufferBottom: footerHeight + top };
  return { bufferTop: isAboveTabs ? belowHeader : footerHeight, bufferBottom: footerHeight };
}
