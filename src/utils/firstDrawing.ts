import { resolver } from './resolver';

/** Settles once the first screen has been drawn. What nobody waits for begins then, so as not to hold it up. */
export const firstDrawing = resolver();
