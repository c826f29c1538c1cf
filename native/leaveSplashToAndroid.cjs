const { withMainActivity } = require('expo/config-plugins')

const onCreate = `super.onCreate(null)
    if (Build.VERSION.SDK_INT in Build.VERSION_CODES.S..Build.VERSION_CODES.TIRAMISU) splashScreen.clearOnExitAnimationListener()`

/**
 * Where an app fades out the picture of its start itself, Android 12 and 13 can leave it over the app for good, or end the
 * app, if the player goes elsewhere meanwhile. So there the system takes it away.
 */
module.exports = config =>
  withMainActivity(config, project => {
    const { contents } = project.modResults
    // An existing project is changed once only.
    if (!contents.includes('clearOnExitAnimationListener'))
      project.modResults.contents = contents.replace('super.onCreate(null)', onCreate)
    return project
  })
