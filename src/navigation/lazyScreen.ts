/** A screen whose code loads when it first opens: `lazyScreen(() => import('./Page'), 'Page')`. */
export { lazyComponent as lazyScreen } from '@/components/lazyComponent';
