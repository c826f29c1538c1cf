import { brands } from '@/brands/brands'
import type { TenantName } from '@/brands/config.types'
import { makeReadable } from './makeReadable'
import type { Palette } from './palettes/Palette'
import { blend, getContrast } from './readableColors'
import { tenantThemes } from './tenantThemes'
import * as themes from './themes'

const tenants = Object.keys(tenantThemes) as TenantName[]
const table = Object.entries(themes).map(([name, theme]) => ({
  name,
  theme: makeReadable(theme),
  brand: brands[tenants.find(tenant => Object.values(tenantThemes[tenant]).includes(theme))!],
}))

type Tokens = { [token: string]: string | Tokens }

const listTokens = (tokens: Tokens, path = ''): [path: string, color: string][] =>
  Object.entries(tokens).flatMap(([token, value]) =>
    typeof value === 'string' ? [[path + token, value]] : listTokens(value, `${path}${token}.`),
  )

const allPaths = listTokens(themes.pellizo.color).map(([path]) => path)

test.each(table)('$name has every colour, written in one way', ({ theme }) => {
  const tokens = listTokens(theme.color)
  expect(tokens.map(([path]) => path).sort()).toEqual([...allPaths].sort())
  expect(tokens.filter(([, color]) => !/^(#[\da-f]{6}|rgba\((\d{1,3}, ){3}[01](\.\d+)?\))$/.test(color))).toEqual([])
})

const states = ['info', 'success', 'warning', 'error'] as const
const interactions = ['default', 'pressed', 'selected'] as const

/** The second colour of a gradient begins at half height, so a twelfth of it shows behind one line of text. */
const getGradientGround = ({ surface: { gradient } }: Palette, state: (typeof states)[number]) =>
  blend(gradient.states[`${state}-stop_2-default`], gradient.states[`${state}-stop_1-default`], 1 / 12)

// Pairs of two brand colours are left out: they are as the brands want them.
test.each(table)('$name is readable', ({ name, theme, brand }) => {
  const { color, onBrand } = theme
  const { surface, text, icon } = color
  const { accent } = surface.gradient
  const tooFaint: string[] = []
  const check = (what: string, ink: string, ground: string, least = 4.5) => {
    const contrast = getContrast(ink, ground)
    if (contrast < least) tooFaint.push(`${what}: ${contrast.toFixed(2)}`)
  }

  for (const ground of ['root', 'main-primary', 'secondary'] as const) {
    for (const interaction of interactions) {
      check(`secondary ${interaction} on ${ground}`, text.action[`secondary-${interaction}`], surface[ground])
      check(`tertiary ${interaction} on ${ground}`, text.action[`tertiary-${interaction}`], surface[ground])
    }
    check(`inactive on ${ground}`, text.action.inactive, surface[ground])
    check(`icon on ${ground}`, icon.secondary, surface[ground], 3)
    check(`quiet icon on ${ground}`, icon.tertiary, surface[ground], 3)
  }
  for (const ground of ['root', 'main-primary'] as const) {
    for (const type of ['primary', 'secondary', 'tertiary'] as const)
      check(`${type} text on ${ground}`, text[type], surface[ground])
    for (const state of states) check(`${state} on ${ground}`, text[`${state}-primary`], surface[ground])
    check(`link on ${ground}`, text.action['active-default'], surface[ground])
    check(
      `placeholder of an input on ${ground}`,
      text.action.inactive,
      blend(surface['overlay-clear'], surface[ground]),
    )
    check(`waiting amount on ${ground}`, text.primary, blend(surface.action.disabled, surface[ground]))
  }
  for (const state of states) {
    check(`${state} stamp`, text[`${state}-primary`], surface[`${state}-tertiary`])
    check(`${state} icon`, icon[`${state}-primary`], surface[`${state}-tertiary`], 3)
    check(`${state} note`, text[`${state}-secondary`], surface[`${state}-tertiary`])

    const isBrandPair = state === 'warning' && ['velmoraBeLight', 'velmoraNlLight'].includes(name)
    if (!isBrandPair) check(`${state} button`, text[`${state}-tertiary`], getGradientGround(color, state))
  }
  check('tab or tag', text.action['tertiary-default'], surface.tertiary)
  check('stars of a game', text.action['active-default'], surface.secondary, 3)
  check('badge', text.action['on-active'], surface.action['active-default'])
  for (const state of states) check(`text on ${state}`, theme.onState[state], surface[`${state}-primary`])
  check('text on the brand', onBrand, theme.brandFill)
  check('highlight stamp', theme.onHighlight, accent['highlight-stop_1-default'], 3)
  for (const end of ['1', '2'] as const) {
    const card = accent[`highlight-stop_${end}-default`]
    check(`mark of an epic win on ${card}`, theme.highlightOnOverlay, blend(surface.overlay, card))
  }
  check('end of a win', theme.onBrandEnd, accent['brand-stop_2-default'], 3)
  check('end of an epic win', theme.onHighlightEnd, accent['highlight-stop_2-default'])
  // The lobby's tabs lie low on the gradient.
  if (brand.hasLobbyGradient)
    check('tab of the lobby', onBrand, blend(accent['brand-stop_2-default'], accent['brand-stop_1-default'], 0.7))
  check('icon of a swipe action', text['info-tertiary'], surface['info-primary'], 3)

  expect(tooFaint).toEqual([])
})
