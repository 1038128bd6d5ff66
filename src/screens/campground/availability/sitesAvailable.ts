import { basicInstance } from '@/api/clients';
import { sentry } from '@/platform/sentry';
import { buildSettings } from '@/utils/buildSettings';

interface Stay {
  startDate: string;
  endDate: string;
  /** Its id. */
  campground: string;
}

/** How many kinds of site can be booked for a stay; nothing when the server doesn't say. */
export async function sitesAvailable({ startDate, endDate, campground }: Stay): Promise<number | undefined> {
  const query = [
    `filter[campgroundId]=${campground}`,
    `filter[available_range][start]=${startDate}`,
    `filter[available_range][end]=${endDate}`,
    'page[size]=1&page[number]=1',
  ];
  const url = `${buildSettings.API_URL}/campground-accommodations?${query.join('&')}`;
  try {
    const { status, data } = await basicInstance.get(url, { validateStatus: null });
    return status >= 200 && status < 300 ? data.meta['record-count'] : undefined;
  } catch (error) {
    sentry.captureError(error as Error, {
      level: 'error',
      tags: { event: 'sites_available_failed' },
      context: { name: 'error_context', fields: { url } },
    });
    return undefined;
  }
}
