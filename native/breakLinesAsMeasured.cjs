const { AndroidConfig, withAndroidStyles } = require('expo/config-plugins')

/**
 * React Native gives a text the width that its letters take up. From Android 15 on, a text also wants room for what sticks
 * out of them, such as the hook of a "J" or an "f". Where its box had none, the last word or letter wrapped out of sight.
 */
module.exports = config =>
  withAndroidStyles(config, project => {
    project.modResults = AndroidConfig.Styles.assignStylesValue(project.modResults, {
      add: true,
      parent: AndroidConfig.Styles.getAppThemeGroup(),
      name: 'android:useBoundsForWidth',
      value: 'false',
    })
    return project
  })
