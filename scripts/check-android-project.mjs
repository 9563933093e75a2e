// Generates the native project of a release and checks what Gradle and Android will read from it.
import assert from 'node:assert/strict';
import { execFile } from 'node:child_process';
import { cpSync, mkdirSync, readFileSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import path from 'node:path';

import { root } from './lib/install.mjs';

// A copy, so that a developer's own android folder stays as it is.
const project = path.join(root, '.cache/android-project');
// A run that failed leaves its folder behind, so each run starts by deleting it.
rmSync(project, { recursive: true, force: true });
mkdirSync(project, { recursive: true });
for (const name of ['app.config.ts', 'package.json', 'assets', 'plugins', 'src/qvo/config']) {
  cpSync(path.join(root, name), path.join(project, name), { recursive: true });
}
// The copied config and plugins find their packages through this link, without an install of their
// own.
symlinkSync(path.join(root, 'node_modules'), path.join(project, 'node_modules'));
writeFileSync(path.join(project, 'google-services.json'), '{}');
const settingsFile = path.join(project, 'src/qvo/config/settings.ts');
/**
 * The release check refuses `.example` domains, so the copy gets `.test` ones. Only then can the
 * first release case below pass without a message.
 */
const ownDomains = readFileSync(settingsFile, 'utf8').replaceAll('.example', '.test');
writeFileSync(settingsFile, ownDomains);

const settings = {
  ENVIRONMENT: 'production',
  ORVA_2_API: 'https://api.orva.example',
  GOOGLE_SERVICES_JSON: './google-services.json',
  STRIPE_PUBLISHABLE_KEY: 'card-key',
  SANDBOX_URL: '',
  IDENTITY_EMULATOR_HOST: '',
  BRAZE_ANDROID_API_KEY: 'push-key',
  ITERABLE_WRAPPED_LINK_DOMAIN: 'mail.orva.example',
  UPDATES_URL: 'https://updates.orva.example',
  ANDROID_VERSION_CODE: '42',
  GOOGLE_MAPS_API_KEY: 'map-key',
};
/**
 * Runs Node inside the copied project, so that relative paths such as `plugins/checkRelease.js`
 * mean the copy. It resolves even when the command fails, because several cases below expect a
 * failure and compare its output.
 */
const node = (args, changes) =>
  new Promise((resolve) => {
    // Later spreads win: a case's changes override the settings, and these override whatever the
    // developer's shell has set.
    const env = { ...process.env, ...settings, ...changes };
    execFile(process.execPath, args, { cwd: project, env }, (error, stdout, stderr) =>
      resolve({ hasFailed: Boolean(error), stdout, stderr }),
    );
  });
const read = (file) => readFileSync(path.join(project, 'android', file), 'utf8');

const expo = path.join(root, 'node_modules/.bin/expo');
const prebuild = await node([expo, 'prebuild', '-p', 'android', '--no-install']);
assert.ok(!prebuild.hasFailed, prebuild.stdout + prebuild.stderr);

const MANIFEST = 'app/src/main/AndroidManifest.xml';
const ACTIVITY = 'app/src/main/java/com/orva/app/MainActivity.kt';
/**
 * Pairs a file of the generated android folder with a pattern it must contain. `[^]*` also crosses
 * line breaks, so a pattern can demand an order, while `[^}]*` stops at the first closing brace:
 * SingularBridge has to follow `super.onCreate` before any block closes.
 */
const facts = [
  ['gradle.properties', /android\.minSdkVersion=25/],
  ['build.gradle', /maven\.singular\.net/],
  ['build.gradle', /compileSdk = rootProject\.ext\.compileSdkVersion/],
  ['app/build.gradle', /versionCode 42/],
  ['app/build.gradle', /commandLine\('node', 'plugins\/checkRelease\.js', target\)/],
  [ACTIVITY, /SplashScreenManager\.registerOnActivity/],
  [ACTIVITY, /super\.onCreate[^}]*SingularBridge[^]*super\.onNewIntent[^}]*SingularBridge/],
  [MANIFEST, /autoVerify="true"[^]*host="go\.[^]*host="mail\.orva\.example"/],
  [MANIFEST, /SYSTEM_ALERT_WINDOW" tools:node="remove"/],
  [MANIFEST, /READ_EXTERNAL_STORAGE"[^>]*tools:node="remove"/],
  [MANIFEST, /WRITE_EXTERNAL_STORAGE"[^>]*tools:node="remove"/],
  [MANIFEST, /usesCleartextTraffic="false"/],
  [MANIFEST, /dataExtractionRules="@xml\/data_extraction_rules"/],
  [MANIFEST, /updates\.ENABLED" android:value="true"/],
  [MANIFEST, /geo\.API_KEY" android:value="map-key"/],
  [MANIFEST, /iterable_notification_icon" android:resource="@drawable\/notification_icon"/],
  ['app/src/main/res/values/braze.xml', /small_notification_icon">@drawable\/notification_icon</],
  ['app/src/main/res/drawable-mdpi/notification_icon.png', /PNG/],
  ['app/src/main/res/xml/data_extraction_rules.xml', /<device-transfer>[^]*domain="database"/],
  ['app/src/main/res/values/strings.xml', /user_interface_style"[^>]*>light/],
];
for (const [file, fact] of facts) assert.ok(fact.test(read(file)), `${file} lacks ${fact}`);

/**
 * Each case holds the build target, the settings that differ from those of the prebuild, and the
 * expected output. `/^$/` stands for a release that is accepted in silence. The same wrong
 * ENVIRONMENT, `local`, brings a different message for a bundle than for an apk, so both targets
 * are tried.
 */
const releases = [
  ['bundle', {}, /^$/],
  ['apk', { ENVIRONMENT: '' }, /needs ENVIRONMENT=production/],
  ['bundle', { ENVIRONMENT: 'local' }, /needs ENVIRONMENT=production/],
  ['apk', { ENVIRONMENT: 'local' }, /not those of `expo prebuild`/],
  ['bundle', { GOOGLE_SERVICES_JSON: '' }, /needs GOOGLE_SERVICES_JSON/],
];
// The cases only read the project, so they can run side by side. The steps after them change it
// and therefore have to wait for all of them.
await Promise.all(
  releases.map(async ([target, changes, fault]) => {
    const { hasFailed, stdout, stderr } = await node(['plugins/checkRelease.js', target], changes);
    assert.match(stdout, fault, stderr);
    // Message and exit status must agree: a printed fault goes with a failed run, and no output
    // with success.
    assert.equal(hasFailed, stdout !== '');
  }),
);
// A native project from before the settings were noted.
rmSync(path.join(project, 'android/prebuild.json'));
/**
 * These are the settings that passed as the first case above, so the refusal comes from the
 * deleted note alone.
 */
const unnoted = await node(['plugins/checkRelease.js', 'bundle'], {});
assert.match(unnoted.stdout, /not those of `expo prebuild`/);

// Overwrites the settings of the copy with an `.example` host. It comes last of the release
// checks, since the accepted case needs the `.test` domains.
writeFileSync(settingsFile, "export const linkServiceHosts = ['go.orva.example'];");
const unnamed = await node(['plugins/checkRelease.js', 'bundle'], {});
assert.match(unnamed.stdout, /needs your own domains/);

// Gradle runs React Native's code generator over every library before it compiles anything.
const require = createRequire(path.join(root, 'package.json'));
/**
 * Resolves from React Native's own package, so the code generator found is the one React Native
 * itself would load, even if it is nested in that package's node_modules.
 */
const reactNative = createRequire(require.resolve('react-native/package.json'));
const { combineSchemasInFileList } = reactNative(
  '@react-native/codegen/lib/cli/combine/combine-js-to-schema.js',
);
const { generateSpecFromInMemorySchema } = reactNative(
  './scripts/codegen/generate-specs-cli-executor.js',
);
for (const name of Object.keys(require('./package.json').dependencies)) {
  const folder = path.join(root, 'node_modules', name);
  const { codegenConfig } = require(path.join(folder, 'package.json'));
  // Libraries that name no folder of specs have nothing to generate from.
  if (!codegenConfig?.jsSrcsDir) continue;
  try {
    generateSpecFromInMemorySchema(
      'android',
      combineSchemasInFileList([path.join(folder, codegenConfig.jsSrcsDir)], 'android'),
      path.join(project, 'generated', name),
      codegenConfig.name,
      codegenConfig.android.javaPackageName,
      'all',
    );
  } catch (error) {
    // The generator's own error may not tell which library it was reading, so the name is added
    // and the error kept as the cause.
    throw new Error(`React Native's code generator fails on ${name}.`, { cause: error });
  }
}

const datadogVersions = ['mobile-react-native', 'mobile-react-native-session-replay'].flatMap(
  (name) => {
    const gradle = path.join(root, 'node_modules/@datadog', name, 'android/build.gradle');
    // The lookbehind requires the group and artifact but leaves them out of the match:
    // `com.datadoghq:some-sdk:1.2.3` yields `1.2.3`. flatMap then joins the versions of both
    // packages into one list.
    return readFileSync(gradle, 'utf8').match(/(?<=com\.datadoghq:.*:)[\d.]+/g);
  },
);
// A Set merges equal versions, so a size of one means that both packages ask for the same SDK.
assert.equal(new Set(datadogVersions).size, 1, `Datadog's SDK is asked for as ${datadogVersions}`);

// Reached only when every check has passed. After a failure the generated project stays in place
// and can be looked at.
rmSync(project, { recursive: true, force: true });
