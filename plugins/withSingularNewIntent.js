const { withMainActivity } = require('expo/config-plugins');

const CALL = 'net.singular.react_native.SingularBridgeModule.onNewIntent(intent)';
const OVERRIDE = `
  override fun onNewIntent(intent: android.content.Intent) {
    super.onNewIntent(intent)
    ${CALL}
  }
}
`;

/** Singular reads the activity's link only when it starts, so later links have to be handed to it. */
module.exports = (config) =>
  withMainActivity(config, (mod) => {
    const { contents } = mod.modResults;
    if (!contents.includes(CALL)) mod.modResults.contents = contents.replace(/}\s*$/, OVERRIDE);
    return mod;
  });
