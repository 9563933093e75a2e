/**
 * Adds a rule to the app's Gradle file that runs checkRelease.js before a release build, and saves
 * the settings at prebuild for that script to compare. The rule waits for the task graph, which
 * tells whether a release was asked for, and whether as a bundle or an APK.
 */
const { withAppBuildGradle, withDangerousMod } = require('expo/config-plugins');

const { saveConfig } = require('./checkRelease');

/**
 * The exit value is ignored at first, so that the script's own output can become the message of
 * the build error.
 */
const RULE = `
gradle.taskGraph.whenReady { graph ->
  if (!graph.hasTask(':app:preReleaseBuild')) return
  def target = graph.hasTask(':app:bundleRelease') ? 'bundle' : 'apk'
  def check = providers.exec {
    workingDir(rootDir.parentFile)
    commandLine('node', 'plugins/checkRelease.js', target)
    setIgnoreExitValue(true)
  }
  if (check.result.get().exitValue != 0) throw new GradleException(check.standardOutput.asText.get())
}
`;

/** Ends a release build that would be a local one, or whose settings differ from its native project's. */
module.exports = (config) => {
  const result = withAppBuildGradle(config, (mod) => {
    if (!mod.modResults.contents.includes(RULE)) mod.modResults.contents += RULE;
    return mod;
  });
  return withDangerousMod(result, [
    'android',
    (mod) => {
      saveConfig(mod.modRequest.projectRoot);
      return mod;
    },
  ]);
};
