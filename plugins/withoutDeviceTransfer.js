/**
 * Keeps the app's data out of transfers from one Android device to another. One mod points the
 * application in the manifest at a resource with the rules, and the other writes that resource.
 * Both have to use the name data_extraction_rules, or the reference would lead nowhere. The rules
 * exclude each listed storage domain from its root.
 */
const { mkdirSync, writeFileSync } = require('node:fs');
const path = require('node:path');
const { AndroidConfig, withAndroidManifest, withDangerousMod } = require('expo/config-plugins');

const DOMAINS = ['root', 'file', 'database', 'sharedpref', 'external'];
const RULES = `<data-extraction-rules>
  <device-transfer>
${DOMAINS.map((domain) => `    <exclude domain="${domain}" path="."/>`).join('\n')}
  </device-transfer>
</data-extraction-rules>
`;

/** `allowBackup: false` does not keep Android 12 and later from copying the app's data to a new phone. */
module.exports = (config) =>
  withDangerousMod(
    withAndroidManifest(config, (mod) => {
      const application = AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults);
      application.$['android:dataExtractionRules'] = '@xml/data_extraction_rules';
      return mod;
    }),
    [
      'android',
      (mod) => {
        const folder = path.join(mod.modRequest.platformProjectRoot, 'app/src/main/res/xml');
        mkdirSync(folder, { recursive: true });
        writeFileSync(path.join(folder, 'data_extraction_rules.xml'), RULES);
        return mod;
      },
    ],
  );
