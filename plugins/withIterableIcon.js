const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

const { addMetaDataItemToMainApplication, getMainApplicationOrThrow } = AndroidConfig.Manifest;

/** Iterable would show its pushes with the app's icon, which Android draws as a plain white shape. */
module.exports = (config) =>
  withAndroidManifest(config, (mod) => {
    addMetaDataItemToMainApplication(
      getMainApplicationOrThrow(mod.modResults),
      'iterable_notification_icon',
      '@drawable/notification_icon',
      'resource',
    );
    return mod;
  });
