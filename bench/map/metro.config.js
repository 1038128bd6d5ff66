const { resolve } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

// The page draws the app's own map, which lies two folders up.
const config = getDefaultConfig(__dirname);
config.watchFolders = [resolve(__dirname, '../..')];
// The build settings end up inside the transformed files.
config.cacheVersion = JSON.stringify(
  Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_')),
);
module.exports = config;
