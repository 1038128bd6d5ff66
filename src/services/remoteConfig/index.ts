export { getPreloadedImageUris, isPreloadedImage, preloadImagesMiddleware } from './preloadedImages';
export { RemoteConfigService, RemoteConfigStates } from './RemoteConfigService';
export { registerRemoteConfigDefaults } from './shippedDefaults';
