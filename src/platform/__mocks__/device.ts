import type { Device } from '../device.types'

export const device: Device = {
  id: 'device',
  userAgent: 'test',
  kind: 'Handset',
  isEmulator: true,
  language: 'en',
  installSource: 'test',
  appearance: 'dark',
}
