/** How an answer is stored; also gives the name of a number. */
export enum AmenityResponse {
  Yes = 0,
  No = 1,
  Unsure = 2,
}

export const isAmenityResponse = (value: unknown): value is AmenityResponse =>
  typeof value === 'number' && Object.hasOwn(AmenityResponse, value);

export interface AmenityQuestion {
  /** The form value that holds the answer. */
  key: string;
  question: string;
  icon: string;
  name: string;
  value?: unknown;
}
export type AmenityQuestions = Record<string, AmenityQuestion>;
