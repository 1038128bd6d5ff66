export interface CarouselState {
  /** The card at the centre of the upper row, which takes the place of the other while that is dealt anew. */
  overlayActiveIndex: number;
  isVisible: boolean;
}

export type CarouselAction =
  | { type: 'UPDATE_OVERLAY_ACTIVE_INDEX'; payload: number }
  | { type: 'SET_CAROUSEL_VISIBILITY'; payload: boolean };

export function carouselReducer(state: CarouselState, action: CarouselAction): CarouselState {
  switch (action.type) {
    case 'UPDATE_OVERLAY_ACTIVE_INDEX':
      return { ...state, overlayActiveIndex: action.payload };
    case 'SET_CAROUSEL_VISIBILITY':
      return { ...state, isVisible: action.payload };
    default:
      return state;
  }
}
