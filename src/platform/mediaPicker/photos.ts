import { QuarvelError } from '@/utils/errors';

/** Whether to draw a file anew. GIFs are refused later, by their type. */
export const isPhoto = (mime: string) => mime.startsWith('image/') && !mime.includes('gif');

/** A photo that is being drawn fills much memory, so they take turns. */
export async function oneByOne<From, To>(files: Iterable<From>, convert: (file: From) => Promise<To>) {
  const converted: To[] = [];
  for (const file of files) converted.push(await convert(file));
  return converted;
}

/** For a photo that can't be drawn anew: its file as it is would keep what it tells. */
export function refusePhoto(): never {
  throw new QuarvelError('This photo can’t be opened. Please choose another one.');
}
