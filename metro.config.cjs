const { existsSync } = require('node:fs')
if (existsSync(`${__dirname}/.env`)) process.loadEnvFile(`${__dirname}/.env`)
require('./build-settings.cjs').writeSettings()

const config = require('expo/metro-config').getDefaultConfig(__dirname)
config.resolver.assetExts.push('riv', 'lottie', 'wasm')
// Modules run when first used, which shortens the start.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
})
module.exports = config
