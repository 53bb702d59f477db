const ROUTER_PATHS = require.resolve('expo-router/build/fork/getStateFromPath');

module.exports = (api) => {
  api.cache(true);
  return {
    presets: ['babel-preset-expo'],
    overrides: [
      {
        test: (file) => file === ROUTER_PATHS,
        plugins: [compareNamesPlainly],
      },
    ],
    env: { test: { plugins: [importByRequire] } },
  };
};

/**
 * The router's `getStateFromPath` asks `localeCompare` whether two screens have the same name. The
 * first such call loads the language's order of letters, a twentieth of the browser's start.
 */
function compareNamesPlainly({ template }) {
  const isOther = template.expression('A !== B');
  return {
    visitor: {
      BinaryExpression(path, state) {
        const { left, operator, right } = path.node;
        const isComparison = left.callee?.property?.name === 'localeCompare' && right.value === 0;
        if (!isComparison || operator !== '!==') return;
        path.replaceWith(isOther({ A: left.callee.object, B: left.arguments[0] }));
        state.isDone = true;
      },
    },
    post() {
      if (this.isDone) return;
      throw new Error('The router compares names in a new way: see babel.config.cjs');
    },
  };
}

/** Jest can't run `import()`. */
function importByRequire({ template }) {
  const load = template.expression('Promise.resolve().then(() => require(FILE))');
  return {
    visitor: {
      Import({ parentPath }) {
        parentPath.replaceWith(load({ FILE: parentPath.node.arguments[0] }));
      },
    },
  };
}
