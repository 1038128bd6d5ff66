import { writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { animations } from './animations';

export function buildAnimations(folder: string): void {
  for (const [name, content] of Object.entries(animations)) {
    writeFileSync(join(folder, `${name}.json`), `${JSON.stringify(content)}\n`);
  }
}
