import { EDeviceType, EPlatformType } from '@/base/enums'
import { device } from './device'

const deviceTypes: Partial<Record<string, EDeviceType>> = {
  Handset: EDeviceType.mobile,
  Tablet: EDeviceType.tablet,
  Desktop: EDeviceType.desktop,
  Tv: EDeviceType.other,
  GamingConsole: EDeviceType.other,
  unknown: EDeviceType.other,
}

export const getDeviceType = () => deviceTypes[device.kind]

/** The back end knows this client by one name, whatever it runs on. */
export const getPlatform = () => EPlatformType.AndroidApp
