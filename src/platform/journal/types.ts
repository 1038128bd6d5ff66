/** What the app saves between two runs: lines, which any tab of a browser may add at any time. */
export interface Journal {
  /** Adds the line, if there is one, and gives all lines since the last call in their order. */
  add(line?: string): Promise<string[]>;
  /** Puts a line in the place of all that were given or added. */
  replace(line: string): Promise<void>;
  /** Tells that other tabs have added lines. */
  listen(onLines: () => void): void;
}
