import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { marketingScreenViewEvent } from '@/services/analytics/eventNames';
import type { Middleware } from '@/services/analytics/Pipeline';
import { RemoteConfigService } from '@/services/remoteConfig';
import { getState } from '@/services/storeAccess';
import { selectCurrentUser } from '@/store/models/selectors';
import { resolver } from '@/utils/resolver';
import { isForUser } from './service/audience';
import { Catalogue } from './service/Catalogue';
import { type Causes, getCauses, reportEvent, reportException } from './service/causes';
import { Displays } from './service/Displays';
import { passesFrequencyRules } from './service/frequency';
import { fullScreenDisplays } from './service/fullScreenDisplays';
import { loadContent } from './service/loadContent';
import { PageTriggers } from './service/PageTriggers';
import { RateLimit } from './service/RateLimit';
import type { MarketingDisplay, MarketingPage, MarketingPageContent } from './types';

const ACCOUNT_EVENTS = ['user_login', 'user_logout', 'user_profile_edit'];

/** How many pages may follow from each other's messages. */
const LONGEST_CHAIN = 3;

const getUser = () => {
  const state = getState();
  return state && selectCurrentUser(state);
};

const isFullScreen = ({ screenType = '' }: MarketingPage) => Object.hasOwn(fullScreenDisplays, screenType);

/** Decides which page of the catalogue shows, where and when. */
export class MarketingServiceClass {
  /** The page last handed to a display by a message; it is not handed over twice in a row. */
  marketingPageHasShown: string | undefined;

  private catalogue = new Catalogue();
  private readonly catalogueLoaded = resolver();
  private readonly triggers = new PageTriggers();
  private readonly displays = new Displays();
  private readonly showings = new RateLimit(5, 1000);
  private isInstalled = false;

  constructor() {
    for (const [name, display] of Object.entries(fullScreenDisplays)) this.displays.register(name, display);
  }

  async initialize() {
    if (this.isInstalled) return;
    this.isInstalled = true;
    AnalyticsService.use(this.middleware);
  }

  /** Gives a function that takes the display away again. */
  registerMarketingDisplay(
    name: string,
    setContent: MarketingDisplay['setContent'],
    clearContent: MarketingDisplay['clearContent'] = () => {},
  ): () => void {
    const unregister = this.displays.register(name, { setContent, clearContent });
    this.offerTo(name);
    return () => {
      if (unregister()) this.offerTo(name);
    };
  }

  /** What the display of this name gets when it registers. */
  async getScreenContent(name: string): Promise<MarketingPageContent | undefined> {
    await this.catalogueLoaded;
    const page = this.catalogue.pages.find(
      (page) => !page.event && page.screenType === name && this.contentShouldBeShown(page),
    );
    return page && this.getPageContent(page.id);
  }

  /** Waits for the catalogue and, the first time, for the templates. */
  async getPageContent(pageID: string, causes: Causes = [pageID]): Promise<MarketingPageContent | undefined> {
    await this.catalogueLoaded;
    const page = this.catalogue.get(pageID);
    return page && loadContent(page, { pageVariant: this.catalogue.variant, user: getUser() }, causes);
  }

  contentShouldBeShown = (page: MarketingPage): boolean => isForUser(page, getUser());

  /** Offers a page that no message triggers to its display. */
  async updateScreen(page: MarketingPage) {
    if (page.event || page.template) return;
    const show = this.displays.open(page.screenType);
    const content = show && (await this.getPageContent(page.id));
    if (content && this.contentShouldBeShown(page)) show(content);
  }

  addPageEvent(name: string, pageID: string) {
    this.triggers.add(name, pageID);
  }

  private readonly middleware: Middleware = ({ event, params }, next) => {
    this.triggers.count(event);
    if (event === 'app_load_complete') {
      this.loadCatalogue();
      return next();
    }
    if (ACCOUNT_EVENTS.includes(event)) {
      const { pages } = this.catalogue;
      this.offer(pages.filter(({ screenType }) => screenType !== 'fullScreen' && screenType !== 'prompt'));
    }
    const causes = getCauses(params);
    const page = this.choosePage(event, causes);
    if (page) this.showPage(page, event, [...causes, page.id]);
    return next();
  };

  /** Once per launch; a link can send the message again. */
  private loadCatalogue() {
    if (this.catalogueLoaded.getStatus() !== 'pending') return;
    this.catalogue = new Catalogue(RemoteConfigService.getRemoteValue('marketingPages'));
    this.catalogueLoaded.resolve();
    AnalyticsService.event('marketing_pages_loaded', { count: this.catalogue.size });
    const untriggered = this.catalogue.pages.filter((page) => !this.triggers.addPage(page));
    // A full-screen page without a trigger is there to be opened by its id.
    this.offer(untriggered.filter((page) => !isFullScreen(page)));
  }

  private offer(pages: MarketingPage[]) {
    this.displays.clear();
    for (const page of pages) this.updateScreen(page);
  }

  private async offerTo(name: string) {
    // Who registers earlier is offered its page when the catalogue is loaded.
    if (this.catalogueLoaded.getStatus() === 'pending') return;
    const show = this.displays.open(name);
    const content = show && (await this.getScreenContent(name));
    if (content) show(content);
  }

  private choosePage(message: string, causes: Causes): MarketingPage | undefined {
    if (causes.length >= LONGEST_CHAIN) return undefined;
    return this.triggers
      .getPageIDs(message)
      .filter((pageID) => !causes.includes(pageID))
      .map((pageID) => this.catalogue.get(pageID))
      .find(
        (page) =>
          page &&
          this.triggers.hasCounted(page) &&
          passesFrequencyRules(page) &&
          this.contentShouldBeShown(page),
      );
  }

  private async showPage(page: MarketingPage, source: string, causes: Causes) {
    const pageID = page.id;
    const show = this.displays.open(page.screenType || 'fullScreen');
    const content = show && (await this.getPageContent(pageID, causes));
    if (!content) {
      const error = new Error('Failed to load marketing content page.');
      reportException('marketing_page_not_found', error, { pageID }, causes);
      return;
    }
    const { params } = page;
    const view = {
      source,
      ...content.metadata,
      ...(params && { pageParams: JSON.stringify(params) }),
      ...(params?.experiment ? { experiment: params.experiment } : undefined),
    };
    reportEvent(marketingScreenViewEvent, view, causes);
    reportEvent('marketing_event_screen_view', view, causes);
    reportEvent(`marketing_event_screen_view_${pageID}`, view, causes);
    if (this.marketingPageHasShown === pageID || !this.showings.allows()) return;
    this.marketingPageHasShown = pageID;
    show(content);
  }
}

export const MarketingService = new MarketingServiceClass();
