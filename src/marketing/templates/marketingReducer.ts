import type { LayoutChangeEvent } from 'react-native';
import type { ScrollViewProps } from '@/components';
import type { User } from '@/store/models/resources';

type Values = Record<string, unknown>;

/** What one drawn document knows. Its select actions and inputs change `params`. */
export interface MarketingRendererState {
  params: Values;
  dimensions: { screenHeight: number; screenWidth: number };
  scaleFactor?: number;
  /** Whoever was signed in when the document was first drawn. */
  user: Partial<User>;
  isLoggedIn: boolean;
  onScroll?: ScrollViewProps['onScroll'];
  onTitleLayout?(event: LayoutChangeEvent): void;
  onSubHeaderLayout?(event: LayoutChangeEvent): void;
  onDismiss?(): void;
}

export interface MarketingRendererAction {
  type: 'UPDATE_PARAMS' | 'UPDATE_MARKETING_STATE';
  payload: Values;
}

const takeSetValues = (values: Values) =>
  Object.fromEntries(Object.entries(values).filter(([, value]) => value !== undefined));

export function marketingReducer(
  state = {} as MarketingRendererState,
  { type, payload }: MarketingRendererAction,
): MarketingRendererState {
  switch (type) {
    case 'UPDATE_PARAMS':
      return { ...state, params: { ...state.params, ...takeSetValues(payload) } };
    case 'UPDATE_MARKETING_STATE':
      return { ...state, ...takeSetValues(payload) };
    default:
      return state;
  }
}
