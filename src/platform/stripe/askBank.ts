const css = `
.test-bank { max-width: 320px; border: 2px dashed #b45309; border-radius: 12px; padding: 24px;
  background: #fffbeb; color: #1c1c1e; font: 16px/1.45 system-ui, sans-serif }
.test-bank::backdrop { background: #0008 }
.test-bank h1 { margin: 0 0 8px; font-size: 20px }
.test-bank p { margin: 0 0 16px }
.test-bank button { min-height: 44px; margin-right: 8px; border: 1px solid #78716c; border-radius: 6px;
  padding: 0 16px; background: #fff; color: inherit; font: inherit; cursor: pointer }
`;

/** Stands in for the page on which a bank asks its customer to approve a payment. */
export function askBank(): Promise<boolean> {
  const dialog = document.createElement('dialog');
  dialog.className = 'test-bank';
  dialog.innerHTML = `<style>${css}</style><form method="dialog"><h1>Test bank</h1>
    <p>Stands in for your bank in development builds.</p>
    <button value="approved">Approve</button><button value="declined">Decline</button></form>`;
  document.body.append(dialog);
  dialog.showModal();
  return new Promise((resolve) => {
    dialog.addEventListener('close', () => {
      dialog.remove();
      resolve(dialog.returnValue === 'approved');
    });
  });
}
