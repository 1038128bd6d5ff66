import { APP_URL, openApp } from './browser';
test('look', async () => {
  const app = await openApp();
  const { page } = app;
  await page.goto(APP_URL); await page.waitForTimeout(2500);
  console.log(page.url());
  await page.getByTestId('meTab').click(); await page.waitForTimeout(1500);
  console.log(page.url());
  await page.screenshot({ path: '/tmp/l1.png' });
  await page.getByText('Terms of Use').click(); await page.waitForTimeout(1500);
  console.log(page.url());
  await page.screenshot({ path: '/tmp/l2.png' });
  for (const a of ['/trips', '/search', '/settings', '/orvo','/member/settings', '/trips/lists/4', '/MagazineView?title=first-night&category=stories', '/search/filters','/password/reset?email=a@b.c&reset_password_token=abc','/find-to-review','/no/such']) {
    await page.goto(APP_URL + a); await page.waitForTimeout(2000);
    console.log(a, '->', page.url());
  }
  console.log(app.errors);
  await app.close();
}, 90000);
