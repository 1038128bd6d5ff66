export { default, LoadingOverlay } from './LoadingOverlay';
