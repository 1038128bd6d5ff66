/**
 * A browser takes covered screens out of the layout and reports them as empty. Lists and sheets would lose their place;
 * phones leave such a screen as it is.
 */
export function keepCoveredLayouts() {
  const Observer = window.ResizeObserver;
  if (!Observer) return;
  window.ResizeObserver = class extends Observer {
    constructor(callback: ResizeObserverCallback) {
      super((entries, observer) => {
        const laidOut = entries.filter(({ target }) => target.getClientRects().length > 0);
        if (laidOut.length > 0) callback(laidOut, observer);
      });
    }
  };
}

export function scrollToFocused() {
  document.activeElement?.scrollIntoView({ block: 'nearest', inline: 'nearest' });
}

/** A browser leaves a focused control where it is when its edge peeks in from the side. */
export function showFocusedWhole() {
  document.addEventListener('keyup', ({ key }) => {
    if (key === 'Tab') scrollToFocused();
  });
}
