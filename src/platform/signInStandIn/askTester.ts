export type StandInProvider = 'Apple' | 'Facebook' | 'Google';

export interface ProviderAnswer {
  outcome: 'success' | 'cancelled' | 'failure' | 'inProgress';
  /** The account that the provider vouches for. */
  email: string;
}

const outcomes: [ProviderAnswer['outcome'], string][] = [
  ['success', 'Sign in'],
  ['cancelled', 'Cancel, as the user'],
  ['failure', 'Fail'],
  ['inProgress', 'Answer “still in progress”'],
];

const css = `
.sign-in-stand-in { box-sizing: border-box; width: 100%; max-width: none; height: 100%; max-height: none; margin: 0;
  border: 0; padding: 64px 24px 24px; background: #f4f5f7; color: #1c1c1e; font: 16px/1.45 system-ui, sans-serif }
.sign-in-stand-in form { display: flex; flex-direction: column; gap: 12px; max-width: 400px; margin: auto }
.sign-in-stand-in h1 { margin: 0; font-size: 24px }
.sign-in-stand-in p { margin: 0 0 12px; color: #55585e }
.sign-in-stand-in label { display: grid; gap: 6px; margin-bottom: 12px; font-size: 14px }
.sign-in-stand-in input, .sign-in-stand-in button { box-sizing: border-box; width: 100%; min-height: 48px;
  border: 1px solid #b9bdc5; border-radius: 8px; padding: 0 14px; background: #fff; color: inherit; font: inherit }
.sign-in-stand-in button { cursor: pointer }
.sign-in-stand-in button[value=success] { border-color: #2257c4; background: #2257c4; color: #fff; font-weight: 600 }
`;

function make<K extends keyof HTMLElementTagNameMap>(
  tag: K,
  properties: Partial<HTMLElementTagNameMap[K]>,
  ...children: Node[]
): HTMLElementTagNameMap[K] {
  const element = Object.assign(document.createElement(tag), properties);
  element.append(...children);
  return element;
}

/** Stands in for the provider's own page. */
export function askTester(provider: StandInProvider): Promise<ProviderAnswer> {
  const email = make('input', {
    type: 'email',
    name: 'email',
    autocomplete: 'off',
    value: `${provider.toLowerCase()}@quarvel.test`,
  });
  // Only Google's SDK knows the last one.
  const offered = outcomes.filter(([outcome]) => outcome !== 'inProgress' || provider === 'Google');
  const buttons = offered.map(([value, textContent]) =>
    make('button', { type: 'submit', value, textContent }),
  );
  const form = make(
    'form',
    { method: 'dialog', noValidate: true },
    make('h1', { textContent: `${provider} test sign-in` }),
    make('p', { textContent: `Stands in for ${provider} in development builds. Choose what it answers.` }),
    make('label', { textContent: 'Account' }, email),
    ...buttons,
  );
  const dialog = make(
    'dialog',
    { className: 'sign-in-stand-in', ariaLabel: `${provider} test sign-in` },
    make('style', { textContent: css }),
    form,
  );
  document.body.append(dialog);
  dialog.showModal();

  return new Promise((resolve) => {
    dialog.addEventListener('close', () => {
      dialog.remove();
      // The Escape key leaves no value.
      const outcome = (dialog.returnValue || 'cancelled') as ProviderAnswer['outcome'];
      resolve({ outcome, email: email.value.trim() });
    });
  });
}
