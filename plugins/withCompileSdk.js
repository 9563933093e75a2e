const { withProjectBuildGradle } = require('expo/config-plugins');

const RULE = `
subprojects { module ->
  module.pluginManager.withPlugin('com.android.library') {
    module.androidComponents.finalizeDsl { it.compileSdk = rootProject.ext.compileSdkVersion }
  }
}
`;

/** Some libraries compile against an older Android than React Native's own dependencies allow. */
module.exports = (config) =>
  withProjectBuildGradle(config, (mod) => {
    if (!mod.modResults.contents.includes(RULE)) mod.modResults.contents += RULE;
    return mod;
  });
