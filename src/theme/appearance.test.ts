import { THEME_STORAGE_KEY } from '@/base/constants'
import { deviceStore } from '@/base/storage/AppStorage'
import { config } from '@/brands/config'
import { getAppearance } from './appearance'

test.each([
  ['VelmoraNL', 'light'],
  ['Pellizo', 'dark'],
] as const)('where light has been chosen, %s is %s', (tenant, appearance) => {
  jest.replaceProperty(config, 'TENANT_NAME', tenant)
  deviceStore.set(THEME_STORAGE_KEY, JSON.stringify('light'))
  expect(getAppearance()).toBe(appearance)
})
