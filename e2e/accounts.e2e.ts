import type { Page } from 'playwright-core';
import type { TestDoor } from '../src/app/testDoor';
import type { platformLog } from '../src/platform/log';
import { APP_URL, openApp, type TestApp } from './browser';
import { holdPhotos } from './holdPhotos';
import { holdRequests } from './holdRequests';
import { loseAnswer } from './loseAnswer';
import { waitForView } from './waitForView';

declare const quarvel: TestDoor;
declare const __platformLog: typeof platformLog;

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

const seeText = (text: string | RegExp) => page.getByText(text).last().waitFor();

const openAuthActions = () => page.evaluate(() => quarvel.navigation.navigate('AuthActions'));

async function openSignIn() {
  await page.getByTestId('sign_in').click();
  await seeText('Welcome Back');
}

async function signIn(email: string, password = 'campfire') {
  await field('Email').fill(email);
  await field('Password').fill(password);
  await page.getByTestId('signInButton').click();
}

/** A user with a camper type is back where the sign-in was asked for. */
const seeSignedIn = () => page.getByTestId('profileAccountTab').click();

async function signOut() {
  await button('Sign Out').click();
  await page.getByTestId('right').click();
  await page.getByTestId('sign_in').waitFor();
}

test('joining asks for what is missing, and welcomes the new user', async () => {
  await openAuthActions();
  await button('Continue with Email').click();
  await button('Join').click();
  await seeText('Name is required');
  await field('First and Last Name').fill('Ada Pine');
  await field('Email').fill('camper@quarvel.test');
  await field('Password').fill('campfire');
  await button('Join').click();
  await seeText('Email has already been taken.');
  await request('faults', { path: 'api/users$', method: 'POST', status: 503, times: 1 });
  await button('Join').click();
  await seeText('Something went wrong on our side.');
  await field('Email').fill('ada@quarvel.test');
  await button('Join').click();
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
  await page.getByTestId('signInButton').click();
  await seeText('no network connection');
  await page.context().setOffline(false);
  const sent: string[] = [];
  page.on('request', (request) => void sent.push(request.url()));
  await field('Password').click();
  await page.keyboard.press('Enter');
  await page.keyboard.press('Enter');
  await seeSignedIn();
  expect(sent.filter((url) => url.endsWith('oauth/token'))).toHaveLength(1);
});

test('a forgotten password is replaced by way of the link in the e-mail', async () => {
  await openSignIn();
  await button('Forgot Password?').click();
  await field('Email').fill('camper@quarvel.test');
  await request('faults', { path: 'reset-password', status: 503, times: 1 });
  await button('Send Email').click();
  await seeText('Something went wrong on our side.');
  await button('Send Email').click();
  await seeText('Check Your Email!');
  await button('Got It').click();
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
  await button('Update').click();
  await seeText('must match password');
  await field('Re-enter New Password').fill('under the stars');
  await request('faults', { path: 'reset-password', status: 503, times: 1 });
  await button('Update').click();
  await seeText('Something went wrong on our side.');
  await button('Update').click();
  await seeText('Your Password has been updated.');
  await button('Ok').click();
  await page.getByTestId('meTab').click();
  await seeSignedIn();
});

test('a changed password counts from the next sign-in on', async () => {
  await openSignIn();
  await signIn('camper@quarvel.test');
  await seeSignedIn();
  await button('Change Password').click();
  await field('Current Password').fill('wrong');
  await field('New Password').fill('under the stars');
  await button('Save').click();
  await seeText('Current password is invalid.');
  await field('Current Password').fill('campfire');
  const release = await holdRequests(page, 'PATCH', /users\//);
  const saved = page.waitForResponse((answer) => answer.request().method() === 'PATCH');
  await button('Save').click();
  // Whoever leaves meanwhile stays on the screen they have gone to.
  await page.goBack();
  await button('Edit Profile').click();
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

  await button('Change Password').click();
  await field('Current Password').fill('under the stars');
  await field('New Password').fill('by the lake');
  await loseAnswer(app, page, /users\/\d+$/);
  await button('Save').click();
  await seeText('no network connection');
  await button('Save').click();
  await field('New Password').waitFor({ state: 'detached' });
});

test('whose session ends under a new password signs in, and it is changed', async () => {
  await openSignIn();
  await signIn('camper@quarvel.test');
  await seeSignedIn();
  await button('Change Password').click();
  await field('Current Password').fill('campfire');
  await field('New Password').fill('under the stars');
  await request('token-expiry');
  await request('faults', { path: 'oauth/token$', status: 401, times: 1 });
  await button('Save').click();
  await page.getByTestId('sign-in').click();
  await signIn('camper@quarvel.test');
  await field('New Password').waitFor({ state: 'detached' });
  await seeSignedIn();
  await signOut();
  await openSignIn();
  await signIn('camper@quarvel.test', 'under the stars');
  await seeSignedIn();
});

test('a profile is saved with its photo, and without it when storage is down', async () => {
  const pickPhoto = async () => {
    const chooser = page.waitForEvent('filechooser');
    await button('Edit Photo').click();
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
  await button('Edit Profile').click();
  const letPhotoGo = await holdPhotos(page);
  await pickPhoto();
  await field('First Name').fill('Robin');
  await page.getByRole('checkbox', { name: 'RV' }).click();
  // The second time the field holds the town.
  for (let time = 0; time < 2; time += 1) {
    await page.getByTestId('select_button_region').click();
    await page.getByRole('textbox').last().fill('Moab');
    await page.getByText('Moab', { exact: true }).last().click();
  }
  expect(await button('Save Changes').isDisabled()).toBe(true);
  await letPhotoGo();
  await button('Save Changes').click();
  await field('First Name').waitFor({ state: 'detached' });
  const saved = await getUser();
  expect(saved).toMatchObject({
    'first-name': 'Robin',
    city: 'Moab',
    'camper-type': ['tent', 'rv', 'backpacker'],
  });
  // Where somebody lives is no business of the outside services.
  expect(await page.evaluate(() => JSON.stringify(__platformLog.entries()))).not.toContain('Moab');
  expect(saved['avatar-url']).toContain('/storage/files/avatar/');

  await button('Edit Profile').click();
  await pickPhoto();
  await request('faults', { path: 'storage/upload', status: 503 });
  await field('First Name').fill('Sky');
  await button('Save Changes').click();
  await seeText('the photo could not be uploaded');
  expect(await getUser()).toMatchObject({ 'first-name': 'Sky', 'avatar-url': saved['avatar-url'] });
});

test('a refused profile shows why, each time and on a small phone too', async () => {
  await page.setViewportSize({ width: 360, height: 640 });
  await openSignIn();
  await signIn('camper@quarvel.test');
  await seeSignedIn();
  await button('Edit Profile').click();
  for (const taken of ['member@quarvel.test', 'new@quarvel.test']) {
    await field('Email').fill(taken);
    await button('Save Changes').click();
    await waitForView(page.getByText('Email has already been taken.').last());
  }
});

test('a profile without a camper type shows what is missing', async () => {
  const attributes = { 'full-name': 'Noa Elm', email: 'noa@quarvel.test', password: 'campfire' };
  const user = { data: { type: 'users', attributes } };
  await fetch(`${app.backend.listeningOrigin}/api/users`, { method: 'POST', body: JSON.stringify(user) });
  await openSignIn();
  await signIn('noa@quarvel.test');
  await seeSignedIn();
  await button('Edit Profile').click();
  await button('Save Changes').click();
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
  // Wider than the phone was before.
  await page.waitForFunction(
    () => Number(document.querySelector('[data-testid=usernameField]')?.clientWidth) > 390,
  );
});

test('feedback is thanked for on the screen beneath', async () => {
  await page.evaluate(() => quarvel.navigation.navigate('Feedback'));
  await button('Submit').click();
  await seeText('Feedback is required');
  await field('Feedback').fill('More stars, please');
  await button('Submit').click();
  await seeText('Thanks! Your feedback is valued.');
});

test('a provider can refuse, be cancelled and sign in', async () => {
  const answer = async (provider: string, choice: string, account?: string) => {
    await button(`Continue with ${provider}`).click();
    if (account) await field('Account').fill(account);
    await button(choice).click();
  };
  await openAuthActions();
  await request('faults', { path: 'oauth/token$', status: 503, times: 1 });
  await answer('Google', 'Sign in', 'camper@quarvel.test');
  await page.getByTestId('loading_overlay').waitFor({ state: 'detached' });
  await button('Sign In').click();
  await seeText('Welcome Back');
  expect(await page.getByText('Something went wrong on our side.').count()).toBe(0);
  await answer('Apple', 'Cancel, as the user');
  await answer('Facebook', 'Fail');
  await answer('Google', 'Answer “still in progress”');
  // The attempt starts again by itself.
  await field('Account').fill('camper@quarvel.test');
  await request('faults', { path: 'oauth/token$', status: 503, times: 1 });
  await button('Sign in').click();
  await seeText('Something went wrong on our side.');
  await answer('Google', 'Sign in', 'camper@quarvel.test');
  await seeSignedIn();
  await signOut();
  await openSignIn();
  await answer('Apple', 'Sign in', 'somebody.new@quarvel.test');
  await seeText('Now help us personalize');
});
