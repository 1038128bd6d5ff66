import type { Locator, Page } from 'playwright-core';
import type { TestDoor } from '../src/app/testDoor';
import { APP_URL, openApp, type TestApp } from './browser';
import { holdRequests } from './holdRequests';

declare const quarvel: TestDoor;

let app: TestApp;
let page: Page;
const printed: string[] = [];

beforeAll(async () => {
  jest.spyOn(console, 'log').mockImplementation((line) => void printed.push(String(line)));
  app = await openApp();
});
afterAll(() => app.close());

beforeEach(async () => {
  await request('reset');
  page = await app.newPage({
    permissions: ['geolocation'],
    geolocation: { latitude: 44, longitude: -121.3 },
  });
  page.setDefaultTimeout(10_000);
  await page.goto(APP_URL);
  await page.getByTestId('meTab').click();
});
afterEach(async () => {
  await page.context().close();
  expect(app.errors).toEqual([]);
});

const request = (name: string, body?: object) =>
  fetch(`${app.backend.listeningOrigin}/__test/${name}`, { method: 'POST', body: JSON.stringify(body) });

/** The one on top: screens below stay in the page. */
const field = (name: string) => page.getByRole('textbox', { name, exact: true }).last();
const button = (name: string) => page.getByRole('button', { name, exact: true }).last();
/** A second press within a quarter of a second counts as a slip of the finger. */
async function press(control: Locator) {
  await page.waitForTimeout(300);
  await control.click();
}

const seeText = (text: string | RegExp) => page.getByText(text).last().waitFor();

const openAuthActions = () => page.evaluate(() => quarvel.navigation.navigate('AuthActions'));

async function openSignIn() {
  await press(page.getByTestId('sign_in'));
  await seeText('Welcome Back');
}

async function signIn(email: string, password = 'campfire') {
  await field('Email').fill(email);
  await field('Password').fill(password);
  await press(page.getByTestId('signInButton'));
}

/** A user with a camper type is back where the sign-in was asked for. */
const seeSignedIn = () => page.getByTestId('profileAccountTab').click();

async function signOut() {
  await press(button('Sign Out'));
  await press(page.getByTestId('right'));
  await page.getByTestId('sign_in').waitFor();
}

test('joining asks for what is missing, and welcomes the new user', async () => {
  await openAuthActions();
  await press(button('Continue with Email'));
  await press(button('Join'));
  await seeText('Name is required');
  await field('First and Last Name').fill('Ada Pine');
  await field('Email').fill('camper@quarvel.test');
  await field('Password').fill('campfire');
  await press(button('Join'));
  await seeText('Email has already been taken.');
  await request('faults', { path: 'api/users$', method: 'POST', status: 503, times: 1 });
  await press(button('Join'));
  await seeText('Something went wrong on our side.');
  await field('Email').fill('ada@quarvel.test');
  await press(button('Join'));
  await seeText('Now help us personalize');
});

test('signing in stays on the form until somebody is signed in', async () => {
  await openSignIn();
  await signIn('camper@quarvel.test', 'wrong');
  await seeText('The email or password you entered is incorrect.');
  await request('faults', { path: 'oauth/token$', status: 503, times: 1 });
  await signIn('camper@quarvel.test');
  await seeText('Something went wrong on our side.');
  await page.context().setOffline(true);
  await press(page.getByTestId('signInButton'));
  await seeText('no network connection');
  await page.context().setOffline(false);
  const sent: string[] = [];
  page.on('request', (request) => void sent.push(request.url()));
  await press(field('Password'));
  await page.keyboard.press('Enter');
  await page.keyboard.press('Enter');
  await seeSignedIn();
  expect(sent.filter((url) => url.endsWith('oauth/token'))).toHaveLength(1);
});

test('a forgotten password is replaced by way of the link in the e-mail', async () => {
  await openSignIn();
  await press(button('Forgot Password?'));
  await field('Email').fill('camper@quarvel.test');
  await request('faults', { path: 'reset-password', status: 503, times: 1 });
  await press(button('Send Email'));
  await seeText('Something went wrong on our side.');
  await press(button('Send Email'));
  await seeText('Check Your Email!');
  await press(button('Got It'));
  await seeText('Welcome Back');

  const token = /reset_password_token=(\S+)/.exec(printed.join('\n'))?.[1];
  const told: string[] = [];
  page.on('request', async (request) => {
    // Requests of a page that was left meanwhile can't tell any more.
    const { referer = '' } = await request.allHeaders().catch(() => ({}) as Record<string, string>);
    told.push(referer);
  });
  await page.goto(`${APP_URL}/password/reset?email=camper%2540quarvel.test&reset_password_token=${token}`);
  await field('New Password').fill('under the stars');
  expect([page.url(), ...told].join()).not.toContain(token);
  await field('Re-enter New Password').fill('under the star');
  await press(button('Update'));
  await seeText('must match password');
  await field('Re-enter New Password').fill('under the stars');
  await request('faults', { path: 'reset-password', status: 503, times: 1 });
  await press(button('Update'));
  await seeText('Something went wrong on our side.');
  await press(button('Update'));
  await seeText('Your Password has been updated.');
  await press(button('Ok'));
  await page.getByTestId('meTab').click();
  await seeSignedIn();
});

test('a changed password counts from the next sign-in on', async () => {
  await openSignIn();
  await signIn('camper@quarvel.test');
  await seeSignedIn();
  await press(button('Change Password'));
  await field('Current Password').fill('wrong');
  await field('New Password').fill('under the stars');
  await press(button('Save'));
  await seeText('Current password is invalid.');
  await field('Current Password').fill('campfire');
  const release = await holdRequests(page, 'PATCH', /users\//);
  const saved = page.waitForResponse((answer) => answer.request().method() === 'PATCH');
  await press(button('Save'));
  // Whoever leaves meanwhile stays on the screen they have gone to.
  await page.goBack();
  await press(button('Edit Profile'));
  await field('First Name').waitFor();
  release();
  await saved;
  await page.waitForTimeout(500);
  expect(await field('First Name').isVisible()).toBe(true);
  await page.goBack();
  await signOut();
  await openSignIn();
  await signIn('camper@quarvel.test', 'under the stars');
  await seeSignedIn();
});

test('a profile is saved with its photo, and without it when storage is down', async () => {
  const pickPhoto = async () => {
    const chooser = page.waitForEvent('filechooser');
    await press(button('Edit Photo'));
    await (await chooser).setFiles('assets/images/icon_user.png');
  };
  const getUser = async () => {
    const api = `${app.backend.listeningOrigin}/api`;
    const credentials = { grant_type: 'password', username: 'camper@quarvel.test', password: 'campfire' };
    const token = await fetch(`${api}/oauth/token`, { method: 'POST', body: JSON.stringify(credentials) });
    const { id } = await token.json();
    return (await (await fetch(`${api}/users/${id}`)).json()).data.attributes;
  };
  await openSignIn();
  await signIn('camper@quarvel.test');
  await seeSignedIn();
  await press(button('Edit Profile'));
  await pickPhoto();
  await field('First Name').fill('Robin');
  await page.getByRole('checkbox', { name: 'RV' }).click();
  await page.getByTestId('select_button_region').click();
  await page.getByRole('textbox').last().fill('Moab');
  await page.getByText('Moab', { exact: true }).last().click();
  await press(button('Save Changes'));
  await field('First Name').waitFor({ state: 'detached' });
  const saved = await getUser();
  expect(saved).toMatchObject({
    'first-name': 'Robin',
    city: 'Moab',
    'camper-type': ['tent', 'rv', 'backpacker'],
  });
  expect(saved['avatar-url']).toContain('/storage/files/avatar/');

  await press(button('Edit Profile'));
  await pickPhoto();
  await request('faults', { path: 'storage/upload', status: 503 });
  await field('First Name').fill('Sky');
  await press(button('Save Changes'));
  await seeText('the photo could not be uploaded');
  expect(await getUser()).toMatchObject({ 'first-name': 'Sky', 'avatar-url': saved['avatar-url'] });
});

test('a profile without a camper type shows what is missing', async () => {
  const attributes = { 'full-name': 'Noa Elm', email: 'noa@quarvel.test', password: 'campfire' };
  const user = { data: { type: 'users', attributes } };
  await fetch(`${app.backend.listeningOrigin}/api/users`, { method: 'POST', body: JSON.stringify(user) });
  await openSignIn();
  await signIn('noa@quarvel.test');
  await seeSignedIn();
  await press(button('Edit Profile'));
  await press(button('Save Changes'));
  const message = page.getByText('Camper type is required');
  await message.waitFor();
  await page.waitForFunction(
    (element) => {
      const top = element?.getBoundingClientRect().top ?? -1;
      return top > 0 && top < window.innerHeight;
    },
    await message.elementHandle(),
  );
});

test('a turned phone gives forms its new width', async () => {
  await openSignIn();
  await page.setViewportSize({ width: 844, height: 390 });
  await page.waitForFunction("document.querySelector('[data-testid=usernameField]').clientWidth > 450");
});

test('feedback is thanked for on the screen beneath', async () => {
  await page.evaluate(() => quarvel.navigation.navigate('Feedback'));
  await press(button('Submit'));
  await seeText('Feedback is required');
  await field('Feedback').fill('More stars, please');
  await press(button('Submit'));
  await seeText('Thanks! Your feedback is valued.');
});

test('a provider can refuse, be cancelled and sign in', async () => {
  const answer = async (provider: string, choice: string, account?: string) => {
    await press(button(`Continue with ${provider}`));
    if (account) await field('Account').fill(account);
    await press(button(choice));
  };
  await openAuthActions();
  await request('faults', { path: 'oauth/token$', status: 503, times: 1 });
  await answer('Google', 'Sign in', 'camper@quarvel.test');
  await page.getByTestId('loading_overlay').waitFor({ state: 'detached' });
  await press(button('Sign In'));
  await seeText('Welcome Back');
  expect(await page.getByText('Something went wrong on our side.').count()).toBe(0);
  await answer('Apple', 'Cancel, as the user');
  await answer('Facebook', 'Fail');
  await answer('Google', 'Answer “still in progress”');
  // The attempt starts again by itself.
  await field('Account').fill('camper@quarvel.test');
  await request('faults', { path: 'oauth/token$', status: 503, times: 1 });
  await press(button('Sign in'));
  await seeText('Something went wrong on our side.');
  await answer('Google', 'Sign in', 'camper@quarvel.test');
  await seeSignedIn();
  await signOut();
  await openSignIn();
  await answer('Apple', 'Sign in', 'somebody.new@quarvel.test');
  await seeText('Now help us personalize');
});
