import { act, fireEvent, renderHook, screen } from '@testing-library/react';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { RemoteConfigService } from '@/services/remoteConfig/RemoteConfigService';
import { store } from '@/store/store';
import { Prompt } from '../prompt/Prompt';
import { dismissPrompt, selectPromptConfig } from '../prompt/promptSlice';
import { type AppReviewCounter, type AppReviewState, selectAppReviewConstraints } from './appReviewSlice';
import { defaultReviewPromptConfig } from './reviewPromptConfig';
import { shouldAskForReview, shouldOfferSurvey } from './reviewRules';
import { useAppStoreReview } from './useAppStoreReview';

const now = new Date(2026, 5, 15, 12).getTime();
const daysAgo = (days: number) => new Date(2026, 5, 15 - days, 12).getTime();
const monthsAgo = (months: number) => new Date(2026, 5 - months, 15, 12).getTime();

const used: AppReviewState = {
  appFirstOpened: daysAgo(400),
  campgroundVisitedCount: 2,
  reviewCount: 0,
  campgroundMediaUploadCount: 0,
  campgroundMediaGalleryVisitedCount: 1,
  mapScreenVisitedCount: 1,
};

test.each<[string, Partial<AppReviewState>, object, boolean]>([
  ['two place pages', {}, {}, true],
  ['one place page', { campgroundVisitedCount: 1 }, {}, false],
  ['one review', { campgroundVisitedCount: 0, reviewCount: 1 }, {}, true],
  ['too soon after the first start', { appFirstOpened: daysAgo(4) }, { daysUntilFirstPrompt: 5 }, false],
  ['first start unknown', { appFirstOpened: undefined }, { daysUntilFirstPrompt: 5 }, true],
  ['asked 9 days ago', { promptRequested: daysAgo(9) }, {}, false],
  ['asked 10 days ago', { promptRequested: daysAgo(10) }, {}, true],
  ['reviewed 2 months ago', { promptRequested: monthsAgo(2), promptShown: monthsAgo(2) }, {}, false],
  ['reviewed 3 months ago', { promptRequested: monthsAgo(3), promptShown: monthsAgo(3) }, {}, true],
])('asks for a review: %s', (_, state, config, expected) => {
  expect(shouldAskForReview({ ...used, ...state }, { ...defaultReviewPromptConfig, ...config }, now)).toBe(
    expected,
  );
});

test.each<[string, Partial<AppReviewState>, boolean]>([
  ['never asked for a review', {}, false],
  ['asked today', { promptRequested: now }, false],
  ['asked yesterday', { promptRequested: daysAgo(1) }, true],
  ['map never opened', { promptRequested: daysAgo(1), mapScreenVisitedCount: 0 }, false],
  ['surveyed 5 months ago', { promptRequested: daysAgo(1), npsRequested: monthsAgo(5) }, false],
  ['surveyed 6 months ago', { promptRequested: daysAgo(1), npsRequested: monthsAgo(6) }, true],
])('offers the survey: %s', (_, state, expected) => {
  expect(shouldOfferSurvey({ ...used, ...state }, defaultReviewPromptConfig, now)).toBe(expected);
});

const Wrapper = ({ children }: PropsWithChildren) => (
  <Provider store={store}>
    {children}
    <Prompt />
  </Provider>
);

test('the third place page asks; a "Not really" leads to the offer of feedback', () => {
  jest.useFakeTimers();
  const { result } = renderHook(useAppStoreReview, { wrapper: Wrapper });
  const visit = (counter: AppReviewCounter) => {
    act(() => result.current.increment(counter));
    act(() => void jest.advanceTimersByTime(3000));
    return selectPromptConfig(store.getState())?.title;
  };
  expect(visit('campgroundVisitedCount')).toBeUndefined();
  expect(visit('campgroundVisitedCount')).toBeUndefined();
  expect(visit('campgroundVisitedCount')).toBe('Enjoying The Quarvel?');
  act(() => void fireEvent.click(screen.getByText('Not really')));
  expect(screen.getByText('Would you mind giving us some feedback?')).toBeTruthy();
  expect(selectAppReviewConstraints(store.getState())).toMatchObject({ campgroundVisitedCount: 0 });
  expect(selectAppReviewConstraints(store.getState()).promptShown).toBeUndefined();
  jest.useRealTimers();
});

test('a remote value replaces one rule and leaves the others', () => {
  jest.useFakeTimers();
  store.dispatch(dismissPrompt());
  jest
    .spyOn(RemoteConfigService, 'getRemoteValue')
    .mockReturnValue({ daysBetweenRequests: 0, reviewPrompt: 'Good?' });
  const { result } = renderHook(useAppStoreReview, { wrapper: Wrapper });
  for (let i = 0; i < 3; i++) act(() => result.current.increment('campgroundVisitedCount'));
  act(() => void jest.advanceTimersByTime(3000));
  expect(selectPromptConfig(store.getState())).toMatchObject({
    title: 'Good?',
    rightButtonConfig: { label: 'Yes!' },
  });
  jest.useRealTimers();
});
