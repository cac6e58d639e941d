const { AndroidConfig, withAndroidStyles } = require('expo/config-plugins');

const ITEMS = [
  /**
   * From Android 15 on a text breaks its lines by the ink of its letters, where React Native measures their advance. So
   * "Turn off" no longer fits its own box and loses a word. Drop this once `ReactTextView` itself says so.
   */
  { name: 'android:useBoundsForWidth', value: 'false', targetApi: '35' },
  /** In dark mode Xiaomi's phones turn the colours of light apps round, unless told not to. */
  { name: 'android:forceDarkAllowed', value: 'false', targetApi: '29' },
];

module.exports = config =>
  withAndroidStyles(config, styles => {
    const parent = AndroidConfig.Styles.getAppThemeGroup();
    for (const item of ITEMS)
      styles.modResults = AndroidConfig.Styles.assignStylesValue(styles.modResults, {
        add: true,
        parent,
        ...item,
      });
    return styles;
  });
