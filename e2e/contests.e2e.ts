import type { Page } from 'playwright-core';
import type { TestDoor } from '../src/app/testDoor';
import { APP_URL, openApp, type TestApp } from './browser';

declare const quarvel: TestDoor;

let app: TestApp;
let page: Page;
beforeAll(async () => {
  app = await openApp({ places: 400 });
  page = app.page;
});
afterAll(() => app.close());

const request = async (path: string, init?: RequestInit) =>
  (await fetch(`${app.backend.listeningOrigin}${path}`, init)).json();

async function getLeaderboard(page: number) {
  const { data: contests } = await request('/api/contests');
  const { id } = contests.find(({ attributes }: { attributes: { name: string } }) =>
    attributes.name.startsWith('Pacific'),
  );
  const answer = await request(`/api/contests/${id}/leaderboard?page[size]=50&page[number]=${page}`);
  return answer.data.attributes;
}

const signIn = () =>
  page.evaluate(async () => {
    const { login } = await quarvel.session();
    const camper = { username: 'camper@quarvel.test', password: 'campfire' };
    await quarvel.store.dispatch(login({ grantType: 'password', ...camper }));
    await quarvel.persistor.flush();
  });

test('a picked state shows its contest with everybody on the leaderboard', async () => {
  await page.goto(`${APP_URL}/contests`);
  await page.getByText('Find your Region to View Prizes & Leaders').waitFor();
  await page.getByTestId('select_contests_state').click();
  await page.getByText('Oregon', { exact: true }).click();
  await page.getByText('Pacific Region Contest').waitFor();
  await page.getByAltText('The grand prize').waitFor();
  await page.getByText('CURRENT LEADERS').waitFor();
  expect(await page.getByText('YOUR POSITION').count()).toBe(0);

  const { participants, 'ranked-user-info': secondPage } = await getLeaderboard(2);
  const { rank, user } = secondPage.at(-1);
  // Many of the second page share their rank with the last of the first.
  await page.waitForFunction(
    ([count, end]) => {
      const list = document.querySelector<HTMLElement>('[data-testid="contests"]');
      if (!list) return false;
      list.scrollTop = list.scrollHeight;
      const boards = Object.values(quarvel.store.getState().models.modelsById.leaderboards ?? {});
      const isComplete = boards.some((board) => (board.rankedUserInfo as unknown[]).length === count);
      return isComplete && list.textContent.includes(String(end));
    },
    [participants, `${rank}${user.name}`],
  );
});

test('a camper sees the own position', async () => {
  await signIn();
  await page.evaluate(() => quarvel.navigation.navigate('Root'));
  await page.evaluate(() => quarvel.navigation.navigate('Contests'));
  await page.getByText('YOUR POSITION').waitFor();
  expect(await page.getByText('Casey A.').count()).toBe(2);
});

test('a refused report can be sent again, and its review says so', async () => {
  await page.goto(`${APP_URL}/camping/908`);
  await page.getByText('Report', { exact: true }).first().click();
  const send = () => page.getByTestId('rightAction').click();
  await send();
  await page.getByText('Reason is required').waitFor();

  await page.getByText('Unrelated').click();
  const headers = { 'Content-Type': 'application/json' };
  const fault = { path: '/flags', method: 'POST', status: 422, times: 1 };
  await fetch(`${app.backend.listeningOrigin}/__test/faults`, {
    method: 'POST',
    headers,
    body: JSON.stringify(fault),
  });
  await send();
  await page.getByText(/^Your report wasn’t sent\. A test asked/).waitFor();
  await send();
  await page.getByText('Report Submitted!').waitFor();
  const log: { url: string; status: number }[] = await request('/__test/requests');
  const reports = log.filter(({ url }) => url.endsWith('/flags'));
  expect(reports.slice(-2).map(({ status }) => status)).toEqual([422, 201]);
  expect(app.errors).toEqual([]);
});
