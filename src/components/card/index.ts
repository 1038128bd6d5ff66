export type { CardImageProps, CardProps } from './Card';
export { Card, CardImage, CardInfo } from './Card';
