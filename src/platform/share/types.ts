export type ShareNetwork = 'facebook' | 'twitter';

export interface ShareContent {
  url?: string;
  message?: string;
  title?: string;
  subject?: string;
}

export interface ShareResult {
  success: boolean;
  /** The activity that the user chose, where the system tells it. */
  message: string;
  /** There was no sheet to open, and the link lies in the clipboard instead. */
  isCopied?: boolean;
}

export interface PlatformShare {
  open(content: ShareContent): Promise<ShareResult>;
  /** To one network alone, without the system's choice. */
  openNetwork(network: ShareNetwork, content: ShareContent): Promise<ShareResult>;
}
