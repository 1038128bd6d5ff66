import { openApp, APP_URL } from '/work/main/e2e/browser';
const out = process.env.OUT ?? '/tmp/shots';
(async () => {
  const app = await openApp();
  const sizes: [string, any][] = [['phone', {}], ['tablet', { viewport: { width: 820, height: 1180 }, deviceScaleFactor: 1, userAgent: 'Mozilla/5.0 (iPad; CPU OS 17_0 like Mac OS X) AppleWebKit/605.1.15 (KHTML, like Gecko) Version/17.0 Mobile/15E148 Safari/604.1' }]];
  for (const [name, opts] of sizes) {
    const page = await app.newPage(opts);
    page.setDefaultTimeout(40000);
    const snap = async (n: string) => { await page.waitForTimeout(900); await page.screenshot({ path: `${out}/${name}-${n}.png` }); console.log(name, n); };
    const nav = (r: string, p?: object) => page.evaluate(([r, p]) => (globalThis as any).__navigation.navigate(r, p), [r, p] as any);
    const back = () => page.evaluate(() => (globalThis as any).__navigation.goBack());
    const step = async (n: string, f: () => Promise<any>) => { try { await f(); await snap(n); } catch (e) { console.log('FAIL', name, n, String(e).slice(0, 200)); await snap(`${n}-fail`);} };
    await page.goto(APP_URL);
    await page.getByTestId('meTab').waitFor();
    await page.waitForTimeout(3000);
    await step('search', async () => {});
    await step('add', () => page.getByTestId('add_tab_item').click());
    await page.getByTestId('add_bottom_sheet_close_button').click().catch(() => {}); await page.waitForTimeout(800);
    await step('alerts', () => page.getByTestId('alertsTab').click());
    await step('me', () => page.getByTestId('meTab').click());
    console.log('title', await page.title());
    await step('prompt', async () => { await page.getByText('Verify Environment').click(); });
    await page.getByRole('button', { name: 'OK', exact: true }).last().click().catch(() => {});
    await step('survey', () => page.getByText('DEV Test NPS Survey').click());
    await page.getByTestId('nps_survey_close_button').click().catch(() => {}); await page.waitForTimeout(700);
    await step('notice', () => page.getByText('Show Offline Notice').click());
    await page.getByRole('button', { name: 'Retry' }).click().catch(() => {}); await page.waitForTimeout(700);
    await step('help', () => nav('Me', { screen: 'GetHelpScreen' }));
    await back();
    await step('terms', async () => { await page.getByText('Terms of Use').last().click(); await page.waitForTimeout(1500); });
    await back();
    for (const r of ['SentryDevActions', 'MarketingPageTesting', 'PlatformLog', 'DevOverrides', 'TripWizard']) { await step(r, () => nav(r)); await back(); }
    await step('select', () => nav('Select', { id: 'a', title: 'Choose', fromScreen: 'x', keyAccessor: 'k', labelAccessor: 'l', options: [{ k: 'a', l: 'First' }, { k: 'b', l: 'Second' }] }));
    await back();
    await step('modalselect', () => nav('NativeStack', { screen: 'Select', params: { id: 'a', title: 'Choose', fromScreen: 'x', keyAccessor: 'k', labelAccessor: 'l', options: [{ k: 'a', l: 'First' }, { k: 'b', l: 'Second' }] } }));
    await back();
    await step('gallery', () => nav('ComponentGallery'));
    const pages = name === 'phone' ? 12 : 8;
    for (let i = 1; i < pages; i++) { await page.mouse.move(200, 400); await page.mouse.wheel(0, name === 'phone' ? 620 : 950); await snap(`gallery${i}`); }
    await back();
    if (process.env.OFF) await step('offline', async () => { await page.context().setOffline(true); await page.waitForTimeout(1200); });
    await page.context().close();
  }
  console.log(app.errors);
  await app.close();
})();
