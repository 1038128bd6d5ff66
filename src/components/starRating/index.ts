export type { RatingProps } from './Rating';
export { Rating } from './Rating';
export type { RatingLabelProps } from './RatingLabel';
export { RatingLabel } from './RatingLabel';
export type { StarProps } from './Star';
export { Star } from './Star';
