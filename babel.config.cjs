module.exports = (api) => {
  api.cache(true);
  return {
    presets: ['babel-preset-expo'],
    env: { test: { plugins: [importByRequire] } },
  };
};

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
