import type { Page } from 'playwright-core';

/** Presses an option of the platform's sheet of options, which takes no press until it has fully appeared. */
export async function chooseOption(page: Page, name: string) {
  const option = page.getByText(name, { exact: true }).locator('visible=true').last();
  await option.evaluate(async (element) => {
    const isFaint = () => {
      for (let part: Element | null = element; part; part = part.parentElement)
        if (getComputedStyle(part).opacity !== '1') return true;
      return false;
    };
    while (isFaint()) await new Promise(requestAnimationFrame);
  });
  await option.click();
}
