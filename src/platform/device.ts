import { getLocales } from 'expo-localization'
import { Appearance } from 'react-native'
import * as DeviceInfo from 'react-native-device-info'
import type { Device } from './device.types'

export const device: Device = {
  id: DeviceInfo.getUniqueIdSync(),
  userAgent: DeviceInfo.getUserAgentSync(),
  kind: DeviceInfo.getDeviceType(),
  isEmulator: DeviceInfo.isEmulatorSync(),
  installSource: DeviceInfo.getInstallerPackageNameSync(),
  language: getLocales()[0]?.languageCode ?? '',
  get appearance() {
    return Appearance.getColorScheme() === 'dark' ? 'dark' : 'light'
  },
}
