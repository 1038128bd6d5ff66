import type { ComponentType } from 'react';

type Settings = Record<string, unknown>;

export const appActionKinds = [
  'navigateAutoComplete',
  'discountFilter',
  'createTrip',
  'prefilledSearchFilterNavigate',
] as const;

/** What documents can set off in the map, the search and the trips, which lie above the renderer. */
export type AppActions = Record<(typeof appActionKinds)[number], (settings: Settings) => unknown>;

export interface AppActionsProps {
  onReady(actions: AppActions): void;
}

interface HostParts {
  /** Hands the actions over once it is drawn, so that they can be made of hooks. */
  AppActions: ComponentType<AppActionsProps>;
  /** Shows another page inside the document, and for that needs the renderer itself. */
  InlineSlot: ComponentType<{ config?: Settings }>;
}

export const hostParts: HostParts = { AppActions: () => null, InlineSlot: () => null };

/** Takes what documents show and do by means of files above this folder. */
export function registerTemplateParts(parts: HostParts) {
  Object.assign(hostParts, parts);
}

export const isAppAction = (kind: string): kind is keyof AppActions =>
  (appActionKinds as readonly string[]).includes(kind);
