/** Jest has no `import()` of its own. */
const importByRequire = ({template}) => ({
  visitor: {
    CallExpression(path) {
      if (path.node.callee.type === 'Import') {
        const [file] = path.node.arguments;
        path.replaceWith(template.expression.ast`Promise.resolve().then(() => require(${file}))`);
      }
    },
  },
});

module.exports = function (api) {
  return {
    presets: ['babel-preset-expo'],
    plugins: api.env('test') ? [importByRequire] : [],
  };
};
