import { createHash } from 'node:crypto';
import { linkReporter } from '../src/platform/webView/linkReporter';

const hash = (script: string) => `'sha256-${createHash('sha256').update(script).digest('base64')}'`;

/**
 * Names in a finished page the scripts that may run there. It stands in the page, not in a header of the host:
 * it changes with the build, and the service worker also opens the page without the host.
 */
export function addContentPolicy(page: string): string {
  const inlineScripts = [...page.matchAll(/<script>(.*?)<\/script>/gs)].map(([, script]) => script as string);
  const scripts = [
    "'self'",
    // The offline database.
    "'wasm-unsafe-eval'",
    // Its videos' player.
    'https://www.youtube.com',
    ...[...inlineScripts, linkReporter].map(hash),
  ];
  const policy = `script-src ${scripts.join(' ')}; worker-src 'self' blob:; object-src 'none'; base-uri 'none'`;
  return page.replace(
    '<meta charset="utf-8" />',
    (charset) => `${charset}\n    <meta http-equiv="Content-Security-Policy" content="${policy}" />`,
  );
}
