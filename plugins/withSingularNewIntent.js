const { withMainActivity } = require('expo/config-plugins');

const CALL = 'net.singular.react_native.SingularBridgeModule.onNewIntent(intent)';
const OVERRIDE = `
  override fun onNewIntent(intent: android.content.Intent) {
    super.onNewIntent(intent)
    ${CALL}
  }
}
`;

/**
 * Singular reads the activity's link only when it starts, once per process. Later links have to be
 * handed to it, whether the activity is still there or a new one opens for them.
 */
module.exports = (config) =>
  withMainActivity(config, (mod) => {
    const { contents } = mod.modResults;
    if (!contents.includes(CALL)) {
      mod.modResults.contents = contents
        .replace(/super\.onCreate\(.*\)/, `$&\n    if (intent?.data != null) ${CALL}`)
        .replace(/}\s*$/, OVERRIDE);
    }
    return mod;
  });
