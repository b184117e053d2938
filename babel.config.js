module.exports = function (api) {
  api.cache(true);
  // The React compiler stays off: fields show their owner's value again whenever the owner draws,
  // and automatic memoising would hide that.
  return { presets: [['babel-preset-expo', { 'react-compiler': false }]] };
};
