/**
 * Configures Metro for the pieces app from Expo's defaults, watching the folder two levels up and
 * sharing the main app's cache version and transform options.
 */
const { resolve } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');
const appConfig = require('../../metro.config.cjs');

const config = getDefaultConfig(__dirname);
config.watchFolders = [resolve(__dirname, '../..')];
config.cacheVersion = appConfig.cacheVersion;
config.transformer.getTransformOptions = appConfig.transformer.getTransformOptions;

module.exports = config;
