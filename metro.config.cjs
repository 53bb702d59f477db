const { readFileSync } = require('node:fs');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// Settings end up inside modules, so what was built with others must not be used again.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = readFileSync(`${__dirname}/app.config.js`, 'utf8') + settings.sort();

// Modules run when they are first used, so that a start runs only what its first screen needs.
config.transformer.getTransformOptions = async () => ({ transform: { inlineRequires: true } });

// The router ships two copies of this file and uses the older one, with which the browser's forward
// button drew every page anew.
const HISTORY = 'expo-router/build/react-navigation/native/createMemoryHistory';
config.resolver.resolveRequest = (context, name, platform) =>
  context.resolveRequest(context, name === './createMemoryHistory' ? HISTORY : name, platform);

module.exports = config;
