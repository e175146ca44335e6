import {mkdirSync, writeFileSync} from 'node:fs';
import {join} from 'node:path';
import {
  AndroidConfig,
  type ConfigPlugin,
  withAndroidManifest,
  withDangerousMod,
} from 'expo/config-plugins';

const nothing = ['root', 'file', 'database', 'sharedpref', 'external']
  .map(domain => `    <exclude domain="${domain}" path="." />`)
  .join('\n');

const rules = `<?xml version="1.0" encoding="utf-8"?>
<data-extraction-rules>
  <cloud-backup>
${nothing}
  </cloud-backup>
  <device-transfer>
${nothing}
  </device-transfer>
</data-extraction-rules>
`;

/**
 * Neither a backup nor the move to a new Android phone takes along what the app keeps, the seller's
 * session above all. `allowBackup` alone no longer stops the move.
 */
const withoutCopies: ConfigPlugin = config =>
  withDangerousMod(
    withAndroidManifest(config, withFile => {
      const {modResults: manifest} = withFile;
      AndroidConfig.Manifest.ensureToolsAvailable(manifest);
      Object.assign(AndroidConfig.Manifest.getMainApplicationOrThrow(manifest).$, {
        'android:allowBackup': 'false',
        'android:dataExtractionRules': '@xml/data_extraction_rules',
        // Over what a library may wish for.
        'tools:replace': 'android:allowBackup,android:dataExtractionRules',
      });
      return withFile;
    }),
    [
      'android',
      withProject => {
        const folder = join(withProject.modRequest.platformProjectRoot, 'app/src/main/res/xml');
        mkdirSync(folder, {recursive: true});
        writeFileSync(join(folder, 'data_extraction_rules.xml'), rules);
        return withProject;
      },
    ],
  );

export default withoutCopies;
