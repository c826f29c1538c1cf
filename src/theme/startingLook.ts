import type { TenantName } from '@/platform/config.types'

/** What each brand starts in until the player chooses: the device's light or dark look, or always the dark one. */
export const startingLook: Record<TenantName, 'system' | 'dark'> = {
  Zemvora: 'dark',
  Pellizo: 'dark',
  Zozodozirezaz: 'dark',
  VelmoraBE: 'system',
  VelmoraNL: 'system',
  Riridovaduv: 'system',
  Zorevirerora: 'dark',
  DravenaES: 'dark',
}
