import type { Random } from '../random';
import type { Place, User } from '../types';
import { openings, type Remark, remarks } from './reviewTexts';

const fits = ({ kinds, scenery }: Remark, place: Place) =>
  (!kinds || kinds.includes(place.detailedCategory)) &&
  (!scenery || scenery.includes(place.scenery as never));

const remarksFor = new Map<string, string[]>();

function fittingRemarks(place: Place, tone: number): string[] {
  const key = `${place.detailedCategory} ${place.scenery} ${tone}`;
  const known = remarksFor.get(key);
  if (known) return known;
  const texts = remarks
    .filter((remark) => remark.tone === tone && fits(remark, place))
    .map(({ text }) => text);
  remarksFor.set(key, texts);
  return texts;
}

export type ReviewWriter = (random: Random, place: Place, author: User, rating: number) => string;

/** Picks texts so that nobody repeats themselves and no place shows a sentence twice, as long as they last. */
export function createWriter(): ReviewWriter {
  const seen = new Map<Place | User, Set<string>>();
  const textsOf = (reader: Place | User) => {
    const texts = seen.get(reader) ?? new Set();
    seen.set(reader, texts);
    return texts;
  };
  return (random, place, author, rating) => {
    const [here, before] = [textsOf(place), textsOf(author)];
    const fresh = (texts: string[]) => {
      const newHere = texts.filter((text) => !here.has(text));
      const unseen = newHere.filter((text) => !before.has(text));
      const text = random.pick([unseen, newHere, texts].find(({ length }) => length > 0) ?? ['']);
      here.add(text);
      before.add(text);
      return text;
    };
    const tones =
      rating >= 5 ? [1, 1, 0] : rating === 4 ? [1, 0, -1] : rating === 3 ? [1, -1, 0] : [-1, -1, 0];
    const sentences = tones.slice(0, random.int(1, 3)).map((tone) => fresh(fittingRemarks(place, tone)));
    return [fresh(openings[rating] as string[]), ...new Set(sentences)]
      .filter(Boolean)
      .join(' ')
      .replaceAll('{town}', place.city);
  };
}
