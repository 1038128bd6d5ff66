import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, cleanup, fireEvent, render, screen } from '@testing-library/react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { connectFakeApi, setReachable } from '@/actions/testing/createTestStore';
import { flush } from '@/actions/testing/FakeApi';
import { commitModelsPendingSave } from '@/actions/write/commitModelsPendingSave';
import { registerRoutes } from '@/navigation/routes';
import { stackProps } from '@/navigation/stackProps';
import { ActionTypes } from '@/store/ActionTypes';
import { updateModelsById } from '@/store/models/modelActions';
import type { MediaItem, Review } from '@/store/models/resources';
import { selectReviews } from '@/store/models/selectors';
import { generateClientId } from '@/utils/clientIds';
import { EditReviewStack } from '../EditReviewStack';
import { addMediaForReviewUI } from '../reviewUISlice';
import { reviewRoutes } from '../routes';
import { useNavToEditReview } from '../useNavToEditReview';

const mockFiles = new Set<string>();
jest.mock('@/services/files', () => ({
  moveFile: async (from: string, to: string) => mockFiles.delete(from) && Boolean(mockFiles.add(to)),
  statFile: async (path: string) => (mockFiles.has(path) ? { path } : undefined),
  deleteFile: async (path: string) => mockFiles.delete(path),
}));
jest.mock('@/platform/firebaseStorage', () => ({ firebaseStorage: { putFile: async () => ({}) } }));

/** A small seeded generator (mulberry32). */
function makeRandom(seed: number) {
  let state = seed;
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  };
}

/** What brings the user on from each step. */
const steps = [
  ['star', 'Save'],
  ['type', 'Next', 'Save'],
  ['photo', 'Next', 'Save Review', 'Save and Exit', 'answer', 'Continue', 'Done'],
];

const places = ['7', '8'];
/** One review of each place is there to be edited: 50 of 7, 60 of 8. */
const reviewIds: Record<string, string> = { 7: '50', 8: '60' };
const photoIds: Record<string, string> = { 7: '51', 8: '61' };

const Stack = createNativeStackNavigator<ParamListBase>();
let entries: ReturnType<typeof useNavToEditReview>;
function Home() {
  entries = useNavToEditReview();
  return null;
}

function openApp() {
  const { api, store } = connectFakeApi();
  const models: Record<string, Record<string, object>> = {
    users: { 1: { id: '1', type: 'users', name: 'Ann', camperType: ['tent'] } },
    campgrounds: {},
    reviews: {},
    mediaItems: {},
  };
  for (const id of places) {
    const review = {
      authorId: '1',
      subjectId: id,
      subjectType: 'Campground',
      rating: 3,
      title: 'Old',
      body: 'Old',
    };
    const photo = {
      authorId: '1',
      subjectId: id,
      reviewId: reviewIds[id],
      mediaType: 'Photo',
      caption: 'Old',
    };
    models.campgrounds[id] = { id, type: 'campgrounds', name: `Place ${id}`, region: 'OR' };
    models.reviews[reviewIds[id]] = { ...review, id: reviewIds[id], type: 'reviews' };
    const mediaUrl = `https://photos.test/${id}`;
    models.mediaItems[photoIds[id]] = { ...photo, id: photoIds[id], type: 'mediaItems', mediaUrl };
    api.resources.set(id, { id, path: 'campgrounds', attributes: {} });
    api.resources.set(reviewIds[id], { id: reviewIds[id], path: 'reviews', attributes: review });
    api.resources.set(photoIds[id], { id: photoIds[id], path: 'photos', attributes: photo });
  }
  store.dispatch(updateModelsById(models as never));

  const container = createNavigationContainerRef<ParamListBase>();
  render(
    <Provider store={store}>
      <SafeAreaProvider
        initialMetrics={{
          frame: { x: 0, y: 0, width: 375, height: 667 },
          insets: { top: 20, right: 0, bottom: 0, left: 0 },
        }}
      >
        <NavigationContainer ref={container}>
          <Stack.Navigator {...stackProps}>
            <Stack.Screen name="Root" component={Home} />
            <Stack.Screen name="EditReview" component={EditReviewStack} />
          </Stack.Navigator>
        </NavigationContainer>
      </SafeAreaProvider>
    </Provider>,
  );
  return { api, store, container };
}

const settle = (ms = 0) =>
  act(async () => {
    await flush();
    jest.advanceTimersByTime(ms);
    await flush();
  });

const getShown = (elements: HTMLElement[]) =>
  elements.filter((element) => !element.closest('[style*="display: none"]')).at(-1);
const getButton = (label: string) => getShown(screen.queryAllByText(label));

beforeAll(() => {
  registerRoutes(reviewRoutes);
  // Both routes of the wizard have one name.
  jest.spyOn(console, 'warn').mockImplementation(() => undefined);
});
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** Whoever opens a wizard writes its own mark into everything: "#5@7", and "/50" when it edits that review. */
async function play(seed: number) {
  const random = makeRandom(seed);
  const pick = <T,>(options: T[]) => options[Math.floor(random() * options.length)];
  const { api, store, container } = openApp();
  const marks = new Map<string, string>();
  const titles = new Map<string, string>();
  const log: string[] = [];
  let opened = 0;
  let photos = 0;

  const getWizard = () => {
    const top = container.getRootState()?.routes.at(-1);
    return top?.name === 'EditReview' ? top.key : undefined;
  };
  const getStep = () => (container.getCurrentRoute()?.params as { stepIndex?: number })?.stepIndex ?? 0;

  const open = async (isEdit: boolean) => {
    const place = pick(places);
    const review = selectReviews(store.getState())?.[reviewIds[place]];
    opened += 1;
    act(() => {
      if (isEdit && review)
        entries.navToEditReview(place, review as Review, review.meta.mediaItems as MediaItem[]);
      else entries.navToAddReview({ campgroundId: place });
    });
    await settle();
    marks.set(String(getWizard()), `#${opened}@${place}${isEdit && review ? `/${review.id}` : ''}`);
    if (place === '8' && !isEdit) {
      const payload = {
        1: { id: '1', type: 'q', key: 'wifi', question: 'Wifi?', icon: 'wifi', name: 'Wifi' },
      };
      act(() => void store.dispatch({ type: ActionTypes.ADD_AMENITY_QUESTIONS, payload }));
    }
  };

  const moves: Record<string, () => unknown> = {
    add: () => open(false),
    edit: () => open(true),
    answer: () => act(() => api.answerAll()),
    refuse: () => {
      api.nextStatus = pick([422, 500]);
    },
    'lose or find the connection': async () => {
      const isOnline = store.getState().network.status?.isInternetReachable;
      act(() => void setReachable(store, !isOnline));
      if (!isOnline) await act(async () => void (await store.dispatch(commitModelsPendingSave())));
    },
    wait: () => settle(900),
    star: async () => {
      const star = getShown(screen.queryAllByTestId(`ratingStarReviewRating${pick([0, 2, 4])}`));
      if (star) fireEvent.click(star);
      await settle(pick([0, 900]));
    },
    type: () => {
      const key = String(getWizard());
      const title = getShown(screen.queryAllByLabelText('Title'));
      if (!title) return;
      const text = `${pick(['Calm', 'Loud'])} ${marks.get(key)}`;
      fireEvent.change(title, { target: { value: text } });
      fireEvent.change(getShown(screen.getAllByLabelText('Review')) as HTMLElement, {
        target: { value: text },
      });
      titles.set(key, text);
    },
    photo: () => {
      if (getStep() !== 2) return;
      photos += 1;
      const path = `/tmp/${photos}/image.jpg`;
      mockFiles.add(path);
      const caption = marks.get(String(getWizard()));
      const clientId = generateClientId();
      const photo = {
        type: 'mediaItems' as const,
        clientId,
        mediaType: 'Photo',
        mediaUrl: path,
        path,
        caption,
      };
      act(() => void store.dispatch(addMediaForReviewUI([photo])));
    },
    back: () => act(() => container.canGoBack() && container.goBack()),
    close: () => {
      const close = getShown(screen.queryAllByLabelText('Close'));
      if (!close) return;
      fireEvent.click(close);
      const { config } = store.getState().prompt;
      act(() => void config?.rightButtonConfig?.action?.());
    },
  };

  for (let turn = 0; turn < 60; turn++) {
    const wizard = getWizard();
    const step = getStep();
    // What brings the user on is done more often than not.
    const onwards = steps[step] ?? steps[2];
    const options = wizard
      ? [...Object.keys(moves), 'Back', ...Array.from({ length: 8 }, () => onwards).flat()]
      : ['add', 'edit'];
    const move = pick(options.filter((option) => moves[option] || getButton(option)));
    log.push(`${move}(${step})`);
    if (moves[move]) await moves[move]();
    else fireEvent.click(getButton(move) as HTMLElement);
    await settle(400);
    if (random() < 0.6) await act(() => api.answerAll());

    // What is typed stays until it is saved, whatever is refused and whichever wizard has been on top.
    const key = getWizard();
    if (key && titles.has(key) && getStep() < 4) {
      const { title } = store.getState().reviewUI.review;
      if (title !== titles.get(key))
        throw new Error(`Lost ${titles.get(key)} for ${title} after ${log.join(', ')}`);
    }
  }
  act(() => void setReachable(store, true));
  await act(async () => void (await store.dispatch(commitModelsPendingSave())));
  await act(() => api.answerAll());
  cleanup();
  return { resources: [...api.resources.values()], log };
}

const readMark = (text: unknown) => /#\d+@(\d+)(?:\/(\d+))?/.exec(String(text));

test('whatever the user does, nothing that is written for one review reaches another', async () => {
  const saved = { reviews: 0, photos: 0 };
  for (let seed = 1; seed <= 10; seed++) {
    const { resources, log } = await play(seed);
    const faults = resources.flatMap(({ id, path, attributes }) => {
      const mark = readMark(path === 'photos' ? attributes.caption : attributes.title);
      if (!mark) return [];
      saved[path as keyof typeof saved] += 1;
      const [text, place, reviewId] = mark;
      const review =
        path === 'photos' ? resources.find((other) => other.id === attributes.reviewId) : undefined;
      const isRight =
        attributes.subjectId === place &&
        (path === 'photos'
          ? reviewId
            ? attributes.reviewId === reviewId
            : readMark(review?.attributes.title)?.[0] === text
          : readMark(attributes.body)?.[0] === text && (reviewId ? id === reviewId : Number(id) > 100));
      return isRight ? [] : [{ id, path, attributes }];
    });
    if (faults.length > 0) throw new Error(`Seed ${seed}: ${JSON.stringify(faults)} after ${log.join(', ')}`);
    const posted = resources
      .filter(({ path }) => path === 'reviews')
      .map(({ attributes }) => readMark(attributes.title)?.[0]);
    const marks = posted.filter(Boolean);
    expect(new Set(marks).size).toBe(marks.length);
  }
  // Enough has reached the server to tell.
  expect(saved.reviews).toBeGreaterThan(5);
  expect(saved.photos).toBeGreaterThan(2);
}, 300_000);
