export { LoadingOverlay } from './LoadingOverlay';
export { Veil, Veils } from './Veil';
