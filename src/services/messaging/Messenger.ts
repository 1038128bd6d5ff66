import { deviceInfo } from '@/platform/deviceInfo';
import { iterable, type PushAttribution } from '@/platform/iterable';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { DeviceService } from '@/services/DeviceService';
import { getState } from '@/services/storeAccess';
import { openURL } from '@/services/urls';
import { buildSettings } from '@/utils/buildSettings';
import { isAndroid } from '@/utils/platform';
import { camelCase } from '@/utils/words';
import { buildParamsWithUserIdentity } from './buildParamsWithUserIdentity';
import { type GeoRecord, lookUpGeoIP } from './lookUpGeoIP';

/** The name under which the messaging account knows this build's push certificate. */
function getPushIntegrationName(env = buildSettings.ENV): string {
  if (env === 'prod') return 'cairnly';
  if (env === 'staging' && isAndroid) return deviceInfo.getApplicationId();
  return camelCase(`cairnly_${env}_${isAndroid ? 'GCM' : 'APNS'}`);
}

export interface MessagingUser {
  id: string | null;
  email: string | null;
}

const APP_PREFIX = `${buildSettings.DEEP_LINK_SCHEME}://`;
const WEB_PREFIX = `https://${buildSettings.DEEP_LINK_SCHEME}.com/`;

/** Keeps the customer-messaging service in step with the session, and opens the links of its messages. */
export class Messenger {
  private isReady = false;
  private geo: GeoRecord | undefined = getState()?.geolocation.geoIPInfo;
  private readonly placeholderEmail = `${DeviceService.getUniqueID()}@placeholder.email`;

  constructor(private user: MessagingUser) {}

  /** Never fails: without the service there are no messages, and the app goes on. */
  async start() {
    await this.guard(async () => {
      this.isReady = await iterable.initialize(buildSettings.ITERABLE_API_KEY, {
        pushIntegrationName: getPushIntegrationName(),
        onUrl: (url) => this.openLink(url),
        onCustomAction: (type) => this.openLink(type),
      });
      if (!this.isReady) return;
      const geo = await this.getGeo();
      this.guard(() => this.setEmailWhenNeeded(this.user.email, false));
      const eventName = 'mobileAppOpen';
      iterable.trackEvent(eventName, this.buildFields({ eventName, ...geo }));
      await this.updateProfile(!this.user.email, geo);
    });
  }

  async changeUser(user: MessagingUser) {
    const previous = this.user;
    this.user = user;
    const hasSignedIn = !previous.id && user.id && user.email;
    const hasSignedOut = previous.id && !user.id;
    if (!this.isReady || !(hasSignedIn || hasSignedOut)) return;
    await this.guard(() => this.updateProfile(Boolean(hasSignedOut), this.geo));
  }

  /** Answers whether the app took care of the link. */
  openLink(url: string): boolean {
    const isOurs = Boolean(url) && (url.startsWith(APP_PREFIX) || url.startsWith(WEB_PREFIX));
    if (!isOurs) return false;
    const path = url.replace(WEB_PREFIX, '/').replace(APP_PREFIX, '/');
    if (path.startsWith('/magazine')) {
      this.guard(() => openURL(url.replace(APP_PREFIX, WEB_PREFIX)));
      return false;
    }
    this.guard(() => openURL(url.replace(WEB_PREFIX, APP_PREFIX)));
    this.reportLastPush().catch(() => undefined);
    return true;
  }

  private async reportLastPush() {
    const push = await iterable.getAttributionInfo();
    if (!push?.campaignId || !push.templateId) return;
    const { campaignId, messageId, templateId }: PushAttribution = push;
    const geo = await this.getGeo();
    iterable.trackPushOpen(push, this.buildFields({ campaignId, messageId, templateId, ...geo }));
  }

  private async updateProfile(isSignedOut: boolean, geo: GeoRecord | undefined) {
    const email = isSignedOut ? null : this.user.email;
    await this.setEmailWhenNeeded(email, isSignedOut);
    iterable.updateUser(buildParamsWithUserIdentity(email || this.placeholderEmail, this.user.id, geo));
  }

  /** The placeholder replaces a person's address only when they sign out. */
  private async setEmailWhenNeeded(email: string | null, isSignedOut: boolean) {
    const current = await iterable.getEmail();
    const target = email || this.placeholderEmail;
    const isSettled = current && (target === this.placeholderEmail || target === current);
    if (isSignedOut || !isSettled) iterable.setEmail(isSignedOut ? this.placeholderEmail : target);
  }

  private async getGeo() {
    this.geo = getState()?.geolocation.geoIPInfo ?? (await lookUpGeoIP());
    return this.geo;
  }

  private buildFields(extra: object) {
    return buildParamsWithUserIdentity(this.user.email || this.placeholderEmail, this.user.id, extra);
  }

  private async guard(step: () => unknown) {
    try {
      await step();
    } catch (error) {
      AnalyticsService.exception('messaging_service_failed', error);
    }
  }
}
