const {getConfig} = require('expo/config');
const {getDefaultConfig} = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// A browser without a barcode reader of its own gets one with the app.
config.resolver.assetExts.push('wasm');

// The demo marketplace and the tools beside the app are no part of its bundle: importing them fails.
config.resolver.blockList = [
  config.resolver.blockList,
  new RegExp(`^${RegExp.escape?.(__dirname) ?? __dirname}/(sandbox|e2e|scripts|jest)/`),
].flat();

// The fonts of browsers.
config.resolver.assetExts.push('woff2');

// Browsers load what several screens share ahead of the first of them, not with the page.
const importCode = 'expo/internal/async-require-module';
const ownImportCode = `${__dirname}/src/platform/importCode.ts`;
config.resolver.resolveRequest = (context, name, platform) =>
  name === importCode && platform === 'web' && context.originModulePath !== ownImportCode
    ? {type: 'sourceFile', filePath: ownImportCode}
    : context.resolveRequest(context, name, platform);

// A module runs when something in it is first used, not when the app starts. Development keeps the
// order that stack traces and hot reload expect.
config.transformer.getTransformOptions = async (_entries, {dev}) => ({
  transform: {experimentalImportSupport: true, inlineRequires: !dev},
});

// A build's settings stand in its code, and the cache doesn't know them: without this, one edition
// would be built with the addresses and keys of another.
const {extra} = getConfig(__dirname).exp;
config.cacheVersion = JSON.stringify([extra, process.env.EXPO_PUBLIC_GALLERY]);

module.exports = config;
