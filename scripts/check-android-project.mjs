// Generates the native project and checks what Gradle and Android will read from it.
import assert from 'node:assert/strict';
import { spawnSync } from 'node:child_process';
import { cpSync, mkdirSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import path from 'node:path';

import { root } from './lib/install.mjs';

// A copy, so that a developer's own android folder stays as it is.
const project = path.join(root, '.cache/android-project');
rmSync(project, { recursive: true, force: true });
mkdirSync(project, { recursive: true });
for (const name of ['app.config.ts', 'package.json', 'assets', 'plugins', 'src/qvo/config']) {
  cpSync(path.join(root, name), path.join(project, name), { recursive: true });
}
symlinkSync(path.join(root, 'node_modules'), path.join(project, 'node_modules'));

const expo = (args, env) =>
  spawnSync(path.join(root, 'node_modules/.bin/expo'), args, {
    cwd: project,
    env: { ...process.env, ...env },
    encoding: 'utf8',
  });
const read = (file) => readFileSync(path.join(project, 'android', file), 'utf8');

const prebuild = expo(['prebuild', '-p', 'android', '--no-install'], {
  ITERABLE_WRAPPED_LINK_DOMAIN: 'mail.orva.example',
  UPDATES_URL: 'https://updates.orva.example',
  ANDROID_VERSION_CODE: '42',
  GOOGLE_MAPS_API_KEY: 'map-key',
});
assert.equal(prebuild.status, 0, prebuild.stdout + prebuild.stderr);

const MANIFEST = 'app/src/main/AndroidManifest.xml';
const ACTIVITY = 'app/src/main/java/com/orva/app/MainActivity.kt';
const facts = [
  ['gradle.properties', /android\.minSdkVersion=25/],
  ['build.gradle', /maven\.singular\.net/],
  ['app/build.gradle', /versionCode 42/],
  [ACTIVITY, /SplashScreenManager\.registerOnActivity/],
  [ACTIVITY, /SingularBridgeModule\.onNewIntent/],
  [MANIFEST, /autoVerify="true"[^]*host="go\.orva\.example"[^]*host="mail\.orva\.example"/],
  [MANIFEST, /SYSTEM_ALERT_WINDOW" tools:node="remove"/],
  [MANIFEST, /READ_EXTERNAL_STORAGE"[^>]*tools:node="remove"/],
  [MANIFEST, /WRITE_EXTERNAL_STORAGE"[^>]*tools:node="remove"/],
  [MANIFEST, /updates\.ENABLED" android:value="true"/],
  [MANIFEST, /geo\.API_KEY" android:value="map-key"/],
  ['app/src/main/res/values/strings.xml', /user_interface_style"[^>]*>light/],
];
for (const [file, fact] of facts) assert.ok(fact.test(read(file)), `${file} lacks ${fact}`);

const release = expo(['config'], { ENVIRONMENT: 'production', ORVA_2_API: 'https://api.example' });
assert.match(release.stderr, /needs GOOGLE_SERVICES_JSON, STRIPE_PUBLISHABLE_KEY/);

rmSync(project, { recursive: true, force: true });
