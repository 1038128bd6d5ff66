export class ApiError extends Error {
  constructor(
    readonly status: number,
    readonly title: string,
    readonly detail: string,
  ) {
    super(detail);
  }
}

export const unauthorized = () =>
  new ApiError(401, 'Not signed in', 'This request needs a valid access token.');
export const forbidden = () => new ApiError(403, 'Not allowed', 'This belongs to another camper.');
export const notFound = (what = 'record') =>
  new ApiError(404, 'Not found', `We could not find that ${what}.`);
export const gone = () => new ApiError(410, 'Gone', 'It was deleted since.');
export const invalid = (title: string, detail: string) => new ApiError(422, title, detail);
