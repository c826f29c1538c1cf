const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins')

const name = 'io.invertase.firebase.messaging.ReactNativeFirebaseMessagingHeadlessService'

/**
 * Android itself shows a push message while the app is closed. The library would also start all of the app's code for each
 * one, so that a campaign made every phone read the lobby and renew its login at the same moment.
 */
module.exports = config =>
  withAndroidManifest(config, project => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(project.modResults)
    AndroidConfig.Manifest.ensureToolsAvailable(project.modResults)
    // An existing project is changed once only.
    const others = (application.service ?? []).filter(({ $ }) => $['android:name'] !== name)
    application.service = [...others, { $: { 'android:name': name, 'tools:node': 'remove' } }]
    return project
  })
