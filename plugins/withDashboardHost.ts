import {AndroidConfig, type ConfigPlugin, withStringsXml} from 'expo/config-plugins';

/**
 * Tells Android's web views whose pages may use camera and microphone: the dashboard's, on its host and on
 * those below it. `patches/` makes the web view's library ask.
 */
const withDashboardHost: ConfigPlugin<string> = (config, origin) =>
  withStringsXml(config, withFile => {
    const name = {name: 'dashboard_host', translatable: 'false'};
    withFile.modResults = AndroidConfig.Strings.setStringItem(
      [{$: name, _: new URL(origin).hostname}],
      withFile.modResults,
    );
    return withFile;
  });

export default withDashboardHost;
