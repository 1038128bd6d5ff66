import type { Locator, Page } from 'playwright-core';
import { APP_URL, openApp, type TestApp } from './browser';

// Sixty steps each: slow on a busy machine.
jest.setTimeout(180_000);

let app: TestApp;
beforeAll(async () => {
  app = await openApp();
});
afterAll(() => app.close());

/** Controls take two quick presses for one. */
const REPEAT_PAUSE_MS = 300;

const here = { latitude: 39.568, longitude: -105.123 };

/** What both tests enter, each in its own way. */
const entered = {
  name: 'Blue Lake',
  email: 'ranger@example.com',
  phone: '5035550100',
  sites: '12',
  notes: 'Turn left\nat the barn',
  open: true,
  visited: true,
  bookable: true,
  access: 'walk',
  surface: 'gravel',
  shores: 'river,ocean',
  rules: 'fires,-pets',
  operator: 0,
  guests: 3,
  age: 40,
  priceLow: 10,
  priceHigh: 60,
  driveTime: '-105.123,39.568,2h',
  seasonStart: '07-04T12:00:00Z',
  seasonEnd: '09-04T12:00:00Z',
  checkIn: 'T15:00:00Z',
  checkOut: 'T11:30:00Z',
  hasShowers: 1,
  hasWifi: 0,
};

const textFields = {
  name: 'Name',
  email: 'E-mail',
  phone: 'Phone',
  sites: 'Number of sites',
  notes: 'Notes',
} as const;
const getTextFields = (page: Page) =>
  Object.entries(textFields).map(([id, name]) => ({
    input: page.getByRole('textbox', { name, exact: true }),
    text: entered[id as keyof typeof textFields],
  }));

async function openForm() {
  const page = await app.newPage({ geolocation: here, permissions: ['geolocation'], timezoneId: 'UTC' });
  await page.goto(APP_URL);
  await page.getByTestId('meTab').click();
  await page.getByText('Get help').click();
  await page.getByText('Developer Tools').click();
  await page.getByText('Component Gallery').click();
  await page.getByText('Every form field').click();
  await page.getByText('Current Location').waitFor();
  return page;
}

/** The values handed over; dates without the part that depends on today. */
async function getSubmitted(page: Page) {
  const values = JSON.parse(await page.getByTestId('submitted').innerText());
  for (const id of ['seasonStart', 'seasonEnd']) values[id] = values[id].slice('2000-'.length);
  for (const id of ['checkIn', 'checkOut']) values[id] = values[id].slice('2000-01-01'.length);
  return values;
}

const slider = (page: Page, name: string) => page.getByRole('slider', { name, exact: true });
const wheel = (page: Page, name: string) => page.getByRole('spinbutton', { name, exact: true });

async function pressTwice(control: Locator) {
  await control.click();
  await control.page().waitForTimeout(REPEAT_PAUSE_MS);
  await control.click();
}

async function dragThumb(thumb: Locator, share: number) {
  const page = thumb.page();
  await thumb.scrollIntoViewIfNeeded();
  const box = await thumb.boundingBox();
  const track = await thumb.locator('xpath=../..').boundingBox();
  if (!box || !track) throw new Error('The slider is not shown');
  const [x, y] = [box.x + box.width / 2, box.y + box.height / 2];
  await page.mouse.move(x, y);
  await page.mouse.down();
  // As small as a hand's: the gesture system leaves out the moves by which the pointer crosses the thumb's edge.
  await page.mouse.move(x + share * (track.width - 30), y, { steps: 30 });
  await page.mouse.up();
}

test('a form with every field is filled in by pointer', async () => {
  const page = await openForm();
  const press = (text: string) => page.getByText(text, { exact: true }).click();
  await press('Submit');
  const message = page.getByText('Name is required');
  await message.waitFor();
  await page.waitForFunction(
    (element) => {
      const top = element?.getBoundingClientRect().top ?? -1;
      return top > 0 && top < window.innerHeight;
    },
    await message.elementHandle(),
  );

  for (const { input, text } of getTextFields(page)) await input.fill(text);
  expect(await message.count()).toBe(0);

  await page.getByRole('switch', { name: 'Open all year' }).click();
  for (const choice of ['I have been there', 'Takes bookings', 'Walk in', 'Gravel', 'River'])
    await press(choice);
  await press('View All');
  for (const choice of ['Ocean', 'Campfires']) await press(choice);
  await pressTwice(page.getByText('Pets', { exact: true }));
  await page.getByRole('button', { name: 'Operator, Select' }).click();
  await press('Nobody');
  await page.getByRole('button', { name: 'Operator, Nobody' }).waitFor();

  await pressTwice(page.getByRole('button', { name: 'Increase Guests' }));
  await dragThumb(slider(page, 'year'), 20 / 65);
  await dragThumb(slider(page, 'From'), 2 / 120);
  await dragThumb(slider(page, 'To'), 10 / 120);
  await dragThumb(slider(page, 'Drive time'), -1 / 3);

  const turn = (name: string, label: string) => wheel(page, name).getByText(label, { exact: true }).click();
  await turn('Month', 'July');
  await turn('Day', '4');
  await press('Closes');
  await turn('Month', 'September');
  await turn('Hour', '3');
  await press('Checkout');
  await turn('AM or PM', 'AM');
  await turn('Hour', '11');
  await turn('Minute', '30');

  await page.getByTestId('amenity_no').click();
  await page.getByText('Are there showers?').waitFor({ state: 'detached' });
  await page.getByTestId('amenity_yes').click();
  await page.getByText('Nice job!').waitFor();
  await press('Submit');
  expect(await getSubmitted(page)).toEqual(entered);
  expect(app.errors).toEqual([]);
});

test('the same form is filled in by keyboard alone', async () => {
  const page = await openForm();
  const { keyboard } = page;
  /** Goes to the control with the tab key, then types. */
  const use = async (control: Locator, keys: string[] = [], tab = 'Tab') => {
    const hasFocus = () => control.evaluate((element) => element === document.activeElement);
    for (let steps = 0; !(await hasFocus()); steps++) {
      if (steps === 60) throw new Error(`The tab key does not reach ${control}`);
      await keyboard.press(tab);
    }
    for (const key of keys) {
      await keyboard.press(key);
      if (key === 'Enter' || key === 'Space') await page.waitForTimeout(REPEAT_PAUSE_MS);
    }
  };
  const times = (count: number, key: string): string[] => Array(count).fill(key);
  const check = (name: string, count = 1) => use(page.getByRole('checkbox', { name }), times(count, 'Space'));
  const choose = (name: string) => use(page.getByRole('radio', { name }), ['Space']);
  const button = (name: string) => page.getByRole('button', { name });

  for (const { input, text } of getTextFields(page)) {
    await use(input);
    await keyboard.type(text);
  }
  await use(page.getByRole('switch', { name: 'Open all year' }), ['Space']);
  await check('I have been there');
  await check('Takes bookings');
  await choose('Walk in');
  await choose('Gravel');
  await check('River');
  await use(button('View All'), ['Enter']);
  await use(page.getByRole('checkbox', { name: 'Ocean' }), ['Space'], 'Shift+Tab');
  await check('Campfires');
  await use(page.getByRole('checkbox', { name: 'Pets' }), ['Space', 'Space'], 'Shift+Tab');
  await use(button('Operator, Select'), ['Enter']);
  await use(button('Nobody'), ['Enter']);
  await button('Operator, Nobody').waitFor();

  await use(button('Increase Guests'), ['Enter', 'Enter']);
  await use(slider(page, 'year'), times(4, 'ArrowRight'));
  await use(slider(page, 'From'), times(2, 'ArrowRight'));
  await use(slider(page, 'To'), times(10, 'ArrowRight'));
  await use(slider(page, 'Drive time'), ['ArrowLeft']);

  await use(wheel(page, 'Month'), ['Home', ...times(6, 'ArrowDown')]);
  await use(wheel(page, 'Day'), ['Home', ...times(3, 'ArrowDown')]);
  await use(button('Closes'), ['Enter'], 'Shift+Tab');
  await use(wheel(page, 'Month'), times(2, 'ArrowDown'));
  await use(wheel(page, 'Hour'), times(3, 'ArrowDown'));
  await use(button('Checkout'), ['Enter'], 'Shift+Tab');
  await use(wheel(page, 'Hour'), ['End']);
  await use(wheel(page, 'Minute'), times(2, 'ArrowDown'));
  await use(wheel(page, 'AM or PM'), ['ArrowUp']);

  await use(page.getByTestId('amenity_no'), ['Enter']);
  await page.getByText('Are there showers?').waitFor({ state: 'detached' });
  await use(page.getByTestId('amenity_yes'), ['Enter']);
  await page.getByText('Nice job!').waitFor();
  await use(button('Submit'), ['Enter']);
  expect(await getSubmitted(page)).toEqual(entered);
  expect(app.errors).toEqual([]);
});

test('a form sheet takes the keyboard, and gives it back where it was', async () => {
  const page = await openForm();
  const opener = page.getByTestId('gallery_form_sheet');
  await opener.focus();
  await page.keyboard.press('Enter');
  const question = page.getByText('Are there water hookups?');
  await question.waitFor();
  await page.keyboard.press('Tab');
  const seeFocus = async (control: Locator) =>
    page.waitForFunction((element) => element === document.activeElement, await control.elementHandle());
  await seeFocus(page.getByTestId('amenity_no').last());
  await page.keyboard.press('Escape');
  await question.waitFor({ state: 'detached' });
  await seeFocus(opener);
});
