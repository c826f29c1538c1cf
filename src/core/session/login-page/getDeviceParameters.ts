import { device } from '@/platform/device'
import { getDeviceType } from '@/store/helpers/getDeviceType'
import { version } from '@/store/version'

/** How this app introduces itself to the identity provider. */
export const getDeviceParameters = () => ({ deviceid: device.id, deviceType: getDeviceType() ?? '', version })
