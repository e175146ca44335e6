const {getDefaultConfig} = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// The demo marketplace and the tools beside the app are no part of its bundle: importing them fails.
config.resolver.blockList = [
  config.resolver.blockList,
  new RegExp(`^${RegExp.escape?.(__dirname) ?? __dirname}/(sandbox|e2e|scripts|jest)/`),
].flat();

module.exports = config;
