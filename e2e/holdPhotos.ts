import type { Page } from 'playwright-core';

/** Keeps photos that are picked from now on from being ready until the test lets them go. */
export async function holdPhotos(page: Page) {
  const gate = await page.evaluateHandle(() => {
    const { decode } = HTMLImageElement.prototype;
    let open = () => {};
    const opened = new Promise<void>((resolve) => {
      open = resolve;
    });
    HTMLImageElement.prototype.decode = async function () {
      await opened;
      return decode.call(this);
    };
    return { open };
  });
  return () => gate.evaluate(({ open }) => open());
}
