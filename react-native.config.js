/**
 * Every build links Crashlytics. What it adds to Xcode's build ends one that was made without Firebase's
 * file.
 */
const withoutBuildSteps = {platforms: {ios: {scriptPhases: []}}};

module.exports = {
  dependencies: process.env.GOOGLE_SERVICES_IOS
    ? {}
    : {'@react-native-firebase/crashlytics': withoutBuildSteps},
};
