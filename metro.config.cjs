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
const OLDER_HISTORY = require.resolve('expo-router/build/fork/createMemoryHistory');
config.resolver.resolveRequest = (context, name, platform) => {
  const isForIcon =
    platform === 'web' && context.originModulePath.includes('/lucide-react-native/');
  const replaced = {
    './createMemoryHistory': HISTORY,
    ...(isForIcon && { 'react-native-svg': `${__dirname}/src/platform/line-shapes.ts` }),
  };
  return context.resolveRequest(context, replaced[name] ?? name, platform);
};

// What files that load later share is one more file, and the bundler puts it into the first page. The
// page only names it instead, and `import()` loads it before the first of them.
const serialize = config.serializer.customSerializer;
config.transformer.asyncRequireModulePath = './src/platform/app-start/import-file.ts';
config.serializer.customSerializer = async (entry, polyfills, graph, options) => {
  const output = await serialize(entry, polyfills, graph, options);
  const isInFirstPage = ({ type, metadata }) => type === 'js' && !metadata.isAsync;
  const scripts = output.artifacts?.filter(isInFirstPage) ?? [];
  if (scripts.length > 1) {
    const shared = scripts.find(({ filename }) => filename.includes('/__common-'));
    const chat = output.artifacts.find(({ filename }) => /\/chat-\w+\.js$/.test(filename));
    if (!shared || !chat || scripts.length > 3) {
      throw new Error('The bundler splits the app in a new way: see metro.config.cjs');
    }
    if (graph.dependencies.has(OLDER_HISTORY)) {
      throw new Error('The router uses its older createMemoryHistory: see metro.config.cjs');
    }
    shared.metadata.isAsync = true;
    const source = `<meta content="/${shared.filename}" name="shared-script" />`;
    output.artifacts.push({ type: 'css-external', source, metadata: {} });
    // The first conversation opens a fifth sooner when Chromium compiles the chat's file while it loads,
    // long before the press, and not each function at its first call.
    chat.source = `//# allFunctionsCalledOnLoad\n${chat.source}`;
  }
  return output;
};

module.exports = config;
