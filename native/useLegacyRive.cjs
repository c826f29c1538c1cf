const { withGradleProperties } = require('expo/config-plugins')

/** Animations with named inputs and events only run on the animation library's older runtime. */
module.exports = config =>
  withGradleProperties(config, project => {
    project.modResults.push({ type: 'property', key: 'USE_RIVE_LEGACY', value: 'true' })
    return project
  })
