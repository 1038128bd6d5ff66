const { resolve } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

// The page draws the app's own map, which lies two folders up.
const config = getDefaultConfig(__dirname);
config.watchFolders = [resolve(__dirname, '../..')];
module.exports = config;
