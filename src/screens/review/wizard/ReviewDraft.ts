import { ActionTypes } from '@/store/ActionTypes';
import type { AppDispatch, RootState } from '@/store/types';
import { selectDisplayedCampgroundToReviewId, selectReviewDraftKey } from '@/store/ui/uiSelectors';
import { updateUI } from '@/store/ui/uiSlice';
import { generateClientId } from '@/utils/clientIds';
import {
  addMediaForReviewUI,
  type DraftMedia,
  type DraftReview,
  type ReviewUIState,
  resetReviewUI,
  setAmenitySelection,
  updateReviewUI,
} from '../reviewUISlice';

interface DraftStore {
  getState(): RootState;
  subscribe(listener: () => void): () => void;
  dispatch: AppDispatch;
}

/**
 * What one wizard writes. The store holds a single draft: when another wizard has opened over this one, the draft is
 * kept here until this wizard is shown again.
 */
export class ReviewDraft {
  isOpen = false;
  /** It is on the server or in the queue: a new review can't be written a second time. */
  isPosted = false;
  /** What a save that failed leaves to be done when the wizard closes. */
  onClose?: () => void;
  readonly campgroundId: string | undefined;
  /** One review, however often it is posted. */
  readonly clientId = generateClientId();
  /** The review and its media as the server has them, or will have once the queue is sent. */
  saved: Pick<ReviewUIState, 'review' | 'mediaItems'>;
  private readonly key: string | null | undefined;
  private latest: ReviewUIState;

  constructor(private readonly store: DraftStore) {
    const state = store.getState();
    this.key = selectReviewDraftKey(state);
    this.campgroundId = selectDisplayedCampgroundToReviewId(state) ?? undefined;
    this.latest = state.reviewUI;
    this.saved = state.reviewUI;
  }

  /** Whether the draft in the store is this one. */
  isIn = (state: RootState) =>
    selectReviewDraftKey(state) === this.key &&
    (selectDisplayedCampgroundToReviewId(state) ?? undefined) === this.campgroundId;

  private get isInStore() {
    return this.isIn(this.store.getState());
  }

  /** From the wizard's opening to its end, which the function given back tells. */
  follow = () => {
    this.isOpen = true;
    const unsubscribe = this.store.subscribe(() => {
      if (this.isInStore) this.latest = this.store.getState().reviewUI;
    });
    return () => {
      unsubscribe();
      this.isOpen = false;
    };
  };

  get = (): ReviewUIState => (this.isInStore ? this.store.getState().reviewUI : this.latest);

  update(fields: DraftReview | undefined) {
    if (this.isInStore) this.store.dispatch(updateReviewUI(fields));
    else this.latest = { ...this.latest, review: { ...this.latest.review, ...fields } };
  }

  addMedia(picked: DraftMedia[]) {
    if (this.isInStore) this.store.dispatch(addMediaForReviewUI(picked));
    else this.latest = { ...this.latest, mediaItems: [...this.latest.mediaItems, ...picked] };
  }

  /** Puts the draft back into the store, where another may have taken its place. */
  resume = () => {
    if (this.isInStore) return;
    const { dispatch } = this.store;
    const { review, mediaItems, amenityQuestions, contestPoints, amenities } = this.latest;
    dispatch(updateUI({ displayedCampgroundToReviewId: this.campgroundId, reviewDraftKey: this.key }));
    dispatch(resetReviewUI());
    dispatch(updateReviewUI(review));
    dispatch(addMediaForReviewUI(mediaItems));
    dispatch({ type: ActionTypes.ADD_AMENITY_QUESTIONS, payload: amenityQuestions });
    dispatch({ type: ActionTypes.UPDATE_CONTEST_POINTS_FOR_REVIEW_UI, payload: contestPoints });
    dispatch(setAmenitySelection(amenities));
  };

  /** Empties the store, unless another draft is in it by now. */
  discard = () => {
    if (!this.isInStore) return;
    this.store.dispatch(updateUI({ displayedCampgroundToReviewId: null, reviewDraftKey: null }));
    this.store.dispatch(resetReviewUI());
  };
}
