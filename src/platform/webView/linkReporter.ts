export const LINK_MESSAGE = 'openLink';

/**
 * Runs in a document inside the app's frame: the app cannot see into it, so it hands over the links that are pressed.
 * The build allows this script by its text (scripts/contentPolicy.ts).
 */
export const linkReporter = `
addEventListener('click', (event) => {
  const link = event.target.closest('a[href]');
  if (!link || link.getAttribute('href').startsWith('#')) return;
  event.preventDefault();
  parent.postMessage({ ${LINK_MESSAGE}: link.href }, '*');
});
`;
