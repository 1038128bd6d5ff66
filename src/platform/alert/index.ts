import type { AlertButton, ShowAlert } from './types';

const styles = {
  dialog:
    'border:0;border-radius:14px;padding:20px 20px 8px;max-width:300px;text-align:center;font:15px system-ui,sans-serif;color:#1c1c1e;box-shadow:0 8px 40px #0004',
  title: 'margin:0 0 6px;font-size:17px;font-weight:600',
  message: 'margin:0;line-height:1.4;overflow-wrap:anywhere',
  buttons: 'display:flex;flex-wrap:wrap;justify-content:center;margin-top:14px',
  button: 'flex:1 1 auto;min-height:44px;padding:0 12px;border:0;background:none;font:inherit;cursor:pointer',
};

function make<K extends keyof HTMLElementTagNameMap>(
  tag: K,
  css: string,
  text?: string,
): HTMLElementTagNameMap[K] {
  const element = document.createElement(tag);
  element.style.cssText = css;
  if (text !== undefined) element.textContent = text;
  return element;
}

const colorOf = ({ style }: AlertButton) => (style === 'destructive' ? '#c4281c' : '#0b62c4');

/** React Native draws no alert in a browser, and window.alert has no buttons to name. */
export const showAlert: ShowAlert = (title, message, buttons = [{ text: 'OK' }]) => {
  const dialog = make('dialog', styles.dialog);
  const heading = make('h2', styles.title, title);
  const row = make('div', styles.buttons);
  dialog.append(heading, make('p', styles.message, message ?? ''), row);
  dialog.setAttribute('role', 'alertdialog');
  dialog.setAttribute('aria-label', title);

  const close = (button?: AlertButton) => {
    dialog.remove();
    button?.onPress?.();
  };
  for (const button of buttons) {
    const element = make('button', `${styles.button};color:${colorOf(button)}`, button.text);
    if (button.style !== 'cancel') element.style.fontWeight = '600';
    element.addEventListener('click', () => close(button));
    row.append(element);
  }
  // The Escape key.
  dialog.addEventListener('cancel', () => close(buttons.find(({ style }) => style === 'cancel')));
  document.body.append(dialog);
  if (dialog.showModal) dialog.showModal();
  else dialog.setAttribute('open', '');
};
