import {type ConfigPlugin, withAppBuildGradle} from 'expo/config-plugins';

/** Read while Gradle runs: neither the key nor its passwords are written into the project. */
const releaseKey = `
        release {
            def keystore = System.getenv('ANDROID_KEYSTORE')
            storeFile = keystore ? file(keystore) : null
            storePassword = System.getenv('ANDROID_KEYSTORE_PASSWORD')
            keyAlias = System.getenv('ANDROID_KEY_ALIAS')
            keyPassword = System.getenv('ANDROID_KEY_PASSWORD')
        }`;

/** The project begins with a release that is signed with a key that everybody has. */
const withReleaseKey: ConfigPlugin = config =>
  withAppBuildGradle(config, withFile => {
    const {modResults: file} = withFile;
    const signed = file.contents
      .replace(/signingConfigs \{/, start => start + releaseKey)
      .replace(
        /(buildTypes \{[^]*release \{[^]*?signingConfig signingConfigs\.)debug/,
        '$1release',
      );
    if (!signed.includes('signingConfig signingConfigs.release')) {
      throw new Error('The release of the generated project cannot be signed.');
    }
    file.contents = signed;
    return withFile;
  });

export default withReleaseKey;
