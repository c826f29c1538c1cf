require('./build-settings.cjs').writeSettings()
// The tests run in a time zone with summer time, as the players live in one.
process.env.TZ = 'Europe/Brussels'

const { transformIgnorePatterns } = require('jest-expo/android/jest-preset')

module.exports = {
  preset: 'jest-expo/android',
  // These ship as ES modules only.
  transformIgnorePatterns: transformIgnorePatterns.map(pattern => pattern.replace('(?!(', '(?!(fuzzysort|@rive-app|')),
  setupFiles: ['react-native-unistyles/mocks', './jest.setup.cjs'],
  setupFilesAfterEnv: ['./jest.hooks.cjs'],
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1' },
  // Machines may be slow, and busy with other checks.
  testTimeout: 30_000,
  testMatch: ['<rootDir>/{src,standin,scripts}/**/*.test.{ts,tsx}'],
  transform: { '\\.(lottie|riv)$': 'jest-expo/src/preset/assetFileTransformer.js' },
}
