import names from '@/brands/names.json'
import { tenantThemes } from '@/theme/tenantThemes'
import type { TenantName } from '../../src/brands/config.types'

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
  /** The icon that its logo begins with. */
  mark: string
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
    mark: 'diamonds-four',
    tabs: ['casino', 'promotions', 'sport', 'help'],
    card: 'vertical',
    license: '1882/01.000.042',
  },
  VelmoraBE: {
    mark: 'diamonds-four',
    tabs: ['casino', 'promotions', 'sport', 'halls'],
    card: 'titled-square',
    license: 'A+0042 / F1+0042',
    hasMessage: true,
  },
  Riridovaduv: {
    mark: 'lightning',
    tabs: ['casino', 'club', 'sport', 'blog'],
    card: 'titled-classic',
    headerVariant: 'right-menu',
    license: '1882/01.000.043',
  },
  DravenaES: {
    mark: 'fire-simple',
    tabs: ['casino', 'promotions', 'sport', 'help'],
    card: 'vertical',
    license: 'GEN-MAQ/2020/042',
  },
  Zorevirerora: {
    mark: 'clover',
    tabs: ['casino', 'promotions', 'sport', 'hub'],
    card: 'titled-square',
    license: 'B+0043',
  },
  Zemvora: {
    mark: 'spade',
    tabs: ['casino', 'promotions', 'sport', 'lobby', 'hub'],
    card: 'classic',
    license: 'A+0044',
    hasMessage: true,
  },
  Pellizo: {
    mark: 'star-four',
    tabs: ['casino', 'calendar', 'tournaments', 'club', 'help'],
    card: 'vertical',
    license: 'B+0045',
  },
  Zozodozirezaz: {
    mark: 'crown-simple',
    tabs: ['casino', 'live', 'promotions', 'vault', 'help'],
    card: 'titled-horizontal',
    headerVariant: 'sidebar',
    license: 'A+0046',
  },
}

export const brands = (Object.keys(looks) as TenantName[]).map(tenant => {
  const theme = tenantThemes[tenant]
  const { surface, text } = theme.light.color
  return {
    tenant,
    /** The tag on what its app may read. */
    tag: tenant.toLowerCase(),
    theme,
    title: names[tenant],
    ...looks[tenant],
    /** How its sign is drawn: the icon in this ink on the brand's colour. */
    sign: {
      mark: looks[tenant].mark,
      ground: surface['brand-primary'],
      ink: text.action['on-active'],
    },
  }
})
export type Brand = (typeof brands)[number]
export const getBrand = (wanted: TenantName) => brands.find(({ tenant }) => tenant === wanted)!
