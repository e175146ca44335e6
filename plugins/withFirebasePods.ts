import {CodeGenerator, type ConfigPlugin, withPodfile} from 'expo/config-plugins';

/**
 * Every build links Firebase's pods, set up or not. They are static frameworks, as are all others, and
 * refuse to install if Firebase itself came as a Swift package.
 */
const withFirebasePods: ConfigPlugin = config =>
  withPodfile(config, withFile => {
    const {modResults: file} = withFile;
    file.contents = CodeGenerator.mergeContents({
      src: file.contents,
      newSrc: '$RNFirebaseDisableSPM = true',
      anchor: /^prepare_react_native_project!/,
      tag: 'firebase-pods',
      offset: 0,
      comment: '#',
    }).contents;
    return withFile;
  });

export default withFirebasePods;
