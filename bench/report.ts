export const median = (values: number[]) => values.sort((a, b) => a - b)[Math.floor(values.length / 2)];

interface Bounds {
  /** Above it the run fails. */
  limit: number;
  /** Where the ratio should be. Missing it is only told. */
  aim?: number;
}

/** Prints how two lists of times compare, and says whether that is within the limit. */
export function report(what: string, ours: number[], others: number[], { limit, aim = limit }: Bounds) {
  const [ms, otherMs] = [median(ours), median(others)];
  const ratio = ms / otherMs;
  const isMissed = ratio > aim && ratio <= limit;
  console.log(
    `${what}: ${ratio.toFixed(2)} times (${ms.toFixed(0)} / ${otherMs.toFixed(0)} ms; at most ${limit})`,
    isMissed ? `Misses its aim of ${aim}.` : '',
  );
  return ratio <= limit;
}
