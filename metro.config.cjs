require('./build-settings.cjs').loadSettings()

// Live bindings let a module see when an export of another one changes. The app doesn't need that, and without them the
// browser bundle is a tenth smaller.
process.env.EXPO_UNSTABLE_LIVE_BINDINGS ??= '0'

const config = require('expo/metro-config').getDefaultConfig(__dirname)
config.resolver.assetExts.push('riv', 'lottie', 'wasm')
// Modules run when first used, which shortens the start.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
})
module.exports = require('./scripts/later-screens.cjs').withLaterScreens(config)
