const { readdirSync } = require('node:fs')
const { join, parse } = require('node:path')
require('react-native-gesture-handler/jestSetup')
jest.mock('react-native-worklets', () => require('react-native-worklets/lib/module/mock'))
require('react-native-reanimated').setUpTests()
jest.mock('react-native-keyboard-controller', () => require('react-native-keyboard-controller/jest'))
jest.mock('react-native-safe-area-context', () => require('react-native-safe-area-context/jest/mock').default)
jest.mock('react-native-device-info', () => require('react-native-device-info/jest/react-native-device-info-mock'))
jest.mock('@react-native-community/netinfo', () => require('@react-native-community/netinfo/jest/netinfo-mock'))
jest.mock('expo-video', () => ({
  VideoView: require('react-native').View,
  useVideoPlayer: () => ({ play() {}, pause() {} }),
}))
// Rows are drawn only where there is room for them.
jest.mock('@shopify/flash-list/dist/recyclerview/utils/measureLayout', () => {
  const getSize = height => () => ({ x: 0, y: 0, width: 390, height })
  return {
    ...jest.requireActual('@shopify/flash-list/dist/recyclerview/utils/measureLayout'),
    measureParentSize: getSize(844),
    measureFirstChildLayout: getSize(844),
    measureItemLayout: getSize(200),
  }
})
// Reanimated searches every plain object that an animated style mentions. In react-native this would load modules that
// tests lack, so it is made to look like another kind of object.
Object.setPrototypeOf(require('react-native'), Object.create(Object.prototype))
// The app doesn't store where the player is, so its routes may hold functions.
jest.mock('./node_modules/@react-navigation/core/lib/module/checkSerializable', () => ({
  checkSerializable: () => ({ serializable: true }),
}))
// Each device facility that has a stand-in uses it, and the settings of the build have one too.
for (const folder of ['src/platform', 'src/brands'])
  for (const file of readdirSync(join(__dirname, folder, '__mocks__')))
    jest.mock(join(__dirname, folder, parse(file).name))
// Answers reach components within the step that awaits them.
require('@tanstack/react-query').notifyManager.setScheduler(queueMicrotask)
require('./src/theme')
