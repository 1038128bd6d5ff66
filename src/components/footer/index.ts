export type { FooterProps } from './Footer';
export { default, Footer } from './Footer';
