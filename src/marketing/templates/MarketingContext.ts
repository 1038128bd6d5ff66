import { createContext, type Dispatch, type Ref, useContext } from 'react';
import type { ViewportHandle } from '@/components';
import type { MarketingRendererAction, MarketingRendererState } from './marketingReducer';

export type MarketingContextValue = [
  state?: MarketingRendererState,
  dispatch?: Dispatch<MarketingRendererAction>,
  host?: { viewportScrollViewRef?: Ref<ViewportHandle> },
];

/** What the renderer of a document shares with its components; empty outside of documents. */
export const MarketingContext = createContext<MarketingContextValue>([]);

/** For the components that only a renderer draws. */
export const useRenderer = () => useContext(MarketingContext) as Required<MarketingContextValue>;
