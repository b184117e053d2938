/** Jest runs scripts, which can't import later; there the module is loaded on the spot. */
const importAsRequire = ({ template }) => ({
  visitor: {
    Import({ parentPath: call }) {
      call.replaceWith(
        template.expression.ast`Promise.resolve().then(() => {
          const loaded = require(${call.node.arguments[0]});
          return loaded.__esModule ? loaded : { ...loaded, default: loaded };
        })`,
      );
    },
  },
});

module.exports = function (api) {
  api.cache(true);
  return {
    // The React compiler stays off: fields show their owner's value again whenever the owner draws,
    // and automatic memoising would hide that.
    presets: [['babel-preset-expo', { 'react-compiler': false }]],
    env: { test: { plugins: [importAsRequire] } },
  };
};
