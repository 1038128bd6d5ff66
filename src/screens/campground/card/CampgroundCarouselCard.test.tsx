import { screen } from '@testing-library/react';
import { images } from '@/components/image/images';
import { renderKit } from '@/components/testing/renderKit';
import { PinTypeLabels } from '@/map/carousel';
import { toListedPlace } from '@/map/search/listedPlace';
import { CampgroundCarouselCard, getPinPicture } from './CampgroundCarouselCard';

test.each(Object.keys(PinTypeLabels))('a place of the kind %s has a picture', (pinType) => {
  expect(images).toHaveProperty(getPinPicture(pinType));
});

test.each([
  ['rv_park', 0, 'Be the first to review!', true],
  ['overnight_parking', 4, '3 Reviews', false],
  ['water', 4, undefined, false],
])('the card of a %s', (pinType, rating, ratingLine, isSavable) => {
  const result = toListedPlace({
    id: '1',
    type: 'campgrounds',
    name: 'Aspen',
    detailedCategory: pinType,
    rating,
    reviewsCount: 3,
  } as object);
  renderKit(<CampgroundCarouselCard result={result} onPress={jest.fn()} />);
  expect(screen.queryByText(/review/i)?.textContent).toBe(ratingLine);
  expect(Boolean(screen.queryByTestId('saveToList'))).toBe(isSavable);
  expect(screen.getByTestId('closeCarousel')).toBeTruthy();
});
