import type { Locator } from 'playwright-core';

/** Until nothing hides the element any more, neither the edge of a scroll view nor what lies above it. Scrolls nothing. */
export async function waitForView(element: Locator) {
  await element.waitFor();
  await element.evaluate(async (node) => {
    const isInView = () => {
      const { left, top, width, height } = node.getBoundingClientRect();
      return node.contains(document.elementFromPoint(left + width / 2, top + height / 2));
    };
    while (!isInView()) await new Promise(requestAnimationFrame);
  });
}
