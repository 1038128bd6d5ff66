/** The source maps of a build tell what its scripts are made of. */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

export interface SourceMap {
  sources: string[];
  sourcesContent: string[];
}

export const findSourceMaps = (folder: string) =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter((file) => file.endsWith('.map'))
    .map((file) => join(folder, file));

export const readSourceMap = (path: string): SourceMap => JSON.parse(readFileSync(path, 'utf8'));

export const isOf = (name: string, path: string) => path.includes(`/node_modules/${name}/`);

/** The app's own files that match. */
export const findOwnFiles = (text: RegExp, { sources, sourcesContent }: SourceMap) =>
  sources.filter((path, index) => !path.includes('/node_modules/') && text.test(sourcesContent[index]));
