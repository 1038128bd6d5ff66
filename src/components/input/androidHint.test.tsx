import { fireEvent, screen } from '@testing-library/react';
import { renderKit } from '../testing/renderKit';
import { BoxedInput } from '.';

jest.mock('@/utils/platform', () => ({ ...jest.requireActual('@/utils/platform'), isAndroid: true }));

test.each([true, false])(
  'a press on the ellipsised hint brings the field, selecting: %s',
  (selectTextOnFocus) => {
    renderKit(
      <BoxedInput
        id="field"
        placeholder="City, park or campground"
        placeholderEllipsis
        selectTextOnFocus={selectTextOnFocus}
      />,
    );
    expect(screen.queryByTestId('field')).toBeNull();
    fireEvent.click(screen.getByText('City, park or campground'));
    expect(document.activeElement === screen.getByTestId('field')).toBe(selectTextOnFocus);
  },
);
