module.exports = (api) => {
  api.cache(true);
  return {
    presets: ['babel-preset-expo'],
    overrides: [
      {
        test: (file) => Boolean(file?.includes('getStateFromPath')),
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
      BinaryExpression(path) {
        const { left, operator, right } = path.node;
        const isComparison = left.callee?.property?.name === 'localeCompare' && right.value === 0;
        if (!isComparison || operator !== '!==') return;
        path.replaceWith(isOther({ A: left.callee.object, B: left.arguments[0] }));
      },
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
