const { AndroidConfig, withAndroidStyles } = require('expo/config-plugins');

/**
 * From Android 15 on a text breaks its lines by the ink of its letters, where React Native measures their advance. So
 * "Turn off" no longer fits its own box and loses a word. Drop this once `ReactTextView` itself says so.
 */
module.exports = config =>
  withAndroidStyles(config, styles => {
    styles.modResults = AndroidConfig.Styles.assignStylesValue(styles.modResults, {
      add: true,
      parent: AndroidConfig.Styles.getAppThemeGroup(),
      name: 'android:useBoundsForWidth',
      value: 'false',
      targetApi: '35',
    });
    return styles;
  });
