import { type AdjustFailure, type AdjustRecord, adjust } from '@/platform/adjust';
import { getState } from '@/services/storeAccess';
import { buildSettings } from '@/utils/buildSettings';
import { safeCopy } from '@/utils/safeCopy';
import { AnalyticsService } from '../AnalyticsService';

const LONGEST_RESOLVE_MS = 3000;

class AdjustServiceClass {
  private session: AdjustRecord | null = null;
  private attribution: AdjustRecord | null = null;
  private adid: string | null = null;

  async initialize() {
    adjust.start(buildSettings.ADJUST_TOKEN, {
      onSessionSucceeded: (session) => {
        this.session = session;
      },
      onSessionFailed: (failure) => reportFailure('adjust_session_error', failure?.message, failure),
      onEventFailed: (failure) => reportFailure('adjust_event_tracking_error', failure?.message, failure),
      onAttributionChanged: (attribution) => {
        this.attribution = attribution;
      },
      onDeferredDeepLink: (url) => {
        if (url) AnalyticsService.event('app_install', { source: 'adjust', event: url });
      },
      onSkanUpdated: (update) => {
        if (update?.error) reportFailure('adjust_skan_updated_error', update.error, update);
      },
    });
    adjust.getAdid((adid) => {
      this.adid = adid || null;
    });
  }

  /** The first session is held back until start-up has completed. */
  endFirstSessionDelay() {
    adjust.endFirstSessionDelay();
  }

  /** Null until the SDK has answered. */
  getAdid() {
    return this.adid;
  }

  /**
   * Records the click on a link and expands the service's short links; null when there is nothing to open.
   * A link the SDK fails on, or never answers for, is taken as it is.
   */
  resolveDeepLink(url: string): Promise<string | null> {
    return new Promise((resolve) => {
      const timer = setTimeout(resolve, LONGEST_RESOLVE_MS, url);
      const answer = (resolved: string | null) => {
        clearTimeout(timer);
        resolve(resolved || null);
      };
      try {
        adjust.resolveDeepLink(url, answer);
      } catch {
        answer(url);
      }
    });
  }

  getAdjustSession() {
    return this.session;
  }

  getAttributionData() {
    return this.attribution;
  }
}

function reportFailure(name: string, error: string, record: AdjustRecord | AdjustFailure) {
  AnalyticsService.exception(name, error, { ...safeCopy(record), ...getState()?.network.status });
}

export const AdjustService = new AdjustServiceClass();
