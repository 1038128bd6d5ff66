import type { Page } from 'playwright-core';
import type { TestDoor } from '../src/app/testDoor';

declare const quarvel: TestDoor;

/** Signs in behind the screens, for tests of what comes after it. */
export const logIn = (page: Page, username = 'camper@quarvel.test') =>
  page.evaluate(async (username) => {
    const { login } = await quarvel.session();
    await quarvel.store.dispatch(login({ grantType: 'password', username, password: 'campfire' }));
  }, username);
