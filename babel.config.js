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
  const isTest = api.env('test');
  return {
    presets: ['babel-preset-expo'],
    plugins: isTest ? [importByRequire] : [],
    // Tests run the code that is shipped: for the builds the preset adds this by itself.
    overrides: isTest
      ? [{test: './src', exclude: /\.test\./, plugins: ['babel-plugin-react-compiler']}]
      : [],
  };
};
