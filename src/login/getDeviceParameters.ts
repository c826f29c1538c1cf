import { version } from '@/base/version'
import { device } from '@/platform/device'
import { getDeviceType } from '@/platform/getDeviceType'

/** How this app introduces itself to the identity provider. */
export const getDeviceParameters = () => ({ deviceid: device.id, deviceType: getDeviceType() ?? '', version })
