// Gradle runs this before it builds a release. It reads the settings anew, after `expo prebuild` did.
const { existsSync, readFileSync, writeFileSync } = require('node:fs');
const { createRequire } = require('node:module');
const path = require('node:path');
const { getConfig } = require('expo/config');

const savedConfig = (root) => path.join(root, 'android/prebuild.json');

/** The configuration as it goes into the app. */
const readConfig = (root) =>
  getConfig(root, { isPublicConfig: true, skipSDKVersionRequirement: true }).exp;

/** Notes the settings that the native project was made with. */
const saveConfig = (root) => writeFileSync(savedConfig(root), JSON.stringify(readConfig(root)));

module.exports = { saveConfig };

function checkRelease(root, target) {
  const config = readConfig(root);
  const environment = config.extra.build.ENVIRONMENT;
  // Bundles are for the store.
  if (environment !== 'production' && (environment !== 'local' || target === 'bundle')) {
    throw new Error(
      'A release needs ENVIRONMENT=production. To try one out, build an APK with ENVIRONMENT=local.',
    );
  }
  const saved = savedConfig(root);
  if (!existsSync(saved) || JSON.stringify(config) !== readFileSync(saved, 'utf8')) {
    throw new Error(
      'The settings are not those of `expo prebuild`. Export them, and run it again before this build.',
    );
  }
}

if (require.main === module) {
  // The same .env files as in the script that reads the settings for Gradle.
  createRequire(require.resolve('expo-constants/package.json'))('@expo/env').load(process.cwd());
  try {
    checkRelease(process.cwd(), process.argv[2]);
  } catch (error) {
    process.stdout.write(error.message);
    process.exitCode = 1;
  }
}
