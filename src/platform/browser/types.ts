export interface InAppBrowserOptions {
  barColor: string;
  controlColor: string;
}

export interface PlatformBrowser {
  /** Hands the address to the system; fails when nothing takes it. */
  openURL(url: string): Promise<void>;
  canOpenURL(url: string): Promise<boolean>;
  /** Slides in over the app, with a button to close it. Settles when the page has been closed or handed over. */
  openInApp(url: string, options: InAppBrowserOptions): Promise<void>;
  /** The link that started the app. */
  getInitialURL(): Promise<string | null>;
  /** Links that arrive while the app runs. Returns the end of the subscription. */
  addLinkListener(listener: (url: string) => void): () => void;
  /** Gives the listeners a link as if it had just arrived. */
  emitLink(url: string): void;
}
