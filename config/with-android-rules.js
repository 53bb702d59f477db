import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import configPlugins from 'expo/config-plugins';

const { AndroidConfig, withAndroidManifest, withDangerousMod } = configPlugins;

/** Since Android 12, what moves straight to a new phone is no backup, and has rules of its own. */
const NOTHING_MOVES = `<?xml version="1.0" encoding="utf-8"?>
<data-extraction-rules>
  <device-transfer>
    <exclude domain="root" path="." />
    <exclude domain="file" path="." />
    <exclude domain="database" path="." />
    <exclude domain="sharedpref" path="." />
    <exclude domain="external" path="." />
  </device-transfer>
</data-extraction-rules>
`;

/**
 * What Expo's configuration has no field for.
 * @param {import('expo/config').ExpoConfig} config
 */
export default function withAndroidRules(config) {
  const withRules = withDangerousMod(config, [
    'android',
    (project) => {
      const folder = join(project.modRequest.platformProjectRoot, 'app/src/main/res/xml');
      mkdirSync(folder, { recursive: true });
      writeFileSync(join(folder, 'data_extraction_rules.xml'), NOTHING_MOVES);
      return project;
    },
  ]);
  return withAndroidManifest(withRules, (project) => {
    const { $: app } = AndroidConfig.Manifest.getMainApplicationOrThrow(project.modResults);
    app['android:dataExtractionRules'] = '@xml/data_extraction_rules';
    // For web pages, pictures and videos of others. `sendRequest` keeps the app's own calls to https.
    app['android:usesCleartextTraffic'] = 'true';
    return project;
  });
}
