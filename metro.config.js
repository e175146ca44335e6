const {getDefaultConfig} = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// The demo marketplace and the tools beside the app are no part of its bundle.
config.resolver.blockList = [/\/(sandbox|e2e|scripts|jest)\/.*\.tsx?$/];

module.exports = config;
