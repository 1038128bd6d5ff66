import { AnalyticsService } from '../analytics/AnalyticsService';

/** Requests a tracking pixel. Reports a failure and passes it on. */
export async function fetchImage(uri: string, extra: object = {}): Promise<void> {
  const url = uri.replace('[timestamp]', String(Date.now()));
  try {
    // Pixels are foreign pages to a browser, which would otherwise refuse their answer.
    await fetch(url, { mode: 'no-cors' });
  } catch (error) {
    AnalyticsService.exception('fetch_image_failed', error, { error, url, ...extra });
    throw error;
  }
}
