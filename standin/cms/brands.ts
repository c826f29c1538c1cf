import type { TenantName } from '@/platform/config.types'
import { tenantThemes } from '@/theme/tenantThemes'

type Menu =
  | 'casino'
  | 'live'
  | 'promotions'
  | 'calendar'
  | 'sport'
  | 'club'
  | 'tournaments'
  | 'lobby'
  | 'vault'
  | 'help'
  | 'halls'
  | 'blog'
  | 'hub'

type Look = {
  title: string
  /** The bottom tabs of the casino. Between them they show every kind that a tab can be. */
  tabs: Menu[]
  headerVariant?: 'default' | 'right-menu' | 'sidebar'
  /** How games look in searches and lists. */
  card: string
  license: string
  /** Whether the site has something to tell its players today. */
  hasMessage?: boolean
}

const looks: Record<TenantName, Look> = {
  VelmoraNL: {
    title: 'Velmora',
    tabs: ['casino', 'promotions', 'sport', 'help'],
    card: 'vertical',
    license: '1882/01.000.042',
  },
  VelmoraBE: {
    title: 'Velmora',
    tabs: ['casino', 'promotions', 'sport', 'halls'],
    card: 'square',
    license: 'A+0042 / F1+0042',
    hasMessage: true,
  },
  Riridovaduv: {
    title: 'Riridovaduv',
    tabs: ['casino', 'club', 'sport', 'blog'],
    card: 'titled-vertical',
    headerVariant: 'right-menu',
    license: '1882/01.000.043',
  },
  DravenaES: {
    title: 'Dravena',
    tabs: ['casino', 'promotions', 'sport', 'help'],
    card: 'vertical',
    license: 'GEN-MAQ/2020/042',
  },
  Zorevirerora: {
    title: 'Zorevirerora',
    tabs: ['casino', 'promotions', 'sport', 'hub'],
    card: 'square',
    license: 'B+0043',
  },
  Zemvora: {
    title: 'Zemvora',
    tabs: ['casino', 'promotions', 'sport', 'lobby', 'hub'],
    card: 'classic',
    license: 'A+0044',
    hasMessage: true,
  },
  Pellizo: {
    title: 'Pellizo',
    tabs: ['casino', 'calendar', 'tournaments', 'club', 'help'],
    card: 'vertical',
    license: 'B+0045',
  },
  Zozodozirezaz: {
    title: 'Zozodozirezaz',
    tabs: ['casino', 'live', 'promotions', 'vault', 'help'],
    card: 'horizontal',
    headerVariant: 'sidebar',
    license: 'A+0046',
  },
}

const names = Object.keys(looks) as TenantName[]

export const brands = names.map(tenant => ({
  tenant,
  /** The tag on what its app may read. */
  tag: tenant.toLowerCase(),
  theme: tenantThemes[tenant],
  ...looks[tenant],
}))
export type Brand = (typeof brands)[number]
