import { makeReadable } from './makeReadable'
import type { Palette } from './palettes/Palette'
import { getChannels, getContrast, getFill } from './readableColors'
import * as themes from './themes'

const table = Object.entries(themes).map(([name, theme]) => ({ name, theme: makeReadable(theme) }))

type Tokens = { [token: string]: string | Tokens }

const listTokens = (tokens: Tokens, path = ''): [path: string, color: string][] =>
  Object.entries(tokens).flatMap(([token, value]) =>
    typeof value === 'string' ? [[path + token, value]] : listTokens(value, `${path}${token}.`),
  )

const allPaths = listTokens(themes.pellizo.color).map(([path]) => path)

test.each(table)('$name has every colour, written in one way', ({ theme }) => {
  const tokens = listTokens(theme.color)
  expect(tokens.map(([path]) => path).sort()).toEqual([...allPaths].sort())
  expect(tokens).toHaveLength(207)
  expect(tokens.filter(([, color]) => !/^(#[\da-f]{6}|rgba\((\d{1,3}, ){3}[01](\.\d+)?\))$/.test(color))).toEqual([])
})

/** The colour that shows where `share` of it covers the ground. */
function blend(color: string, ground: string, share = getShare(color)) {
  const below = getChannels(ground)
  return `rgba(${getChannels(color).map((channel, index) => channel * share + below[index]! * (1 - share))}, 1)`
}

const getShare = (color: string) => Number(/, ([\d.]+)\)$/.exec(color)?.[1] ?? 1)

const states = ['info', 'success', 'warning', 'error'] as const
const interactions = ['default', 'pressed', 'selected'] as const

/** The second colour of a gradient begins at half height, so a twelfth of it shows behind one line of text. */
const getGradientGround = ({ surface: { gradient } }: Palette, state: (typeof states)[number]) =>
  blend(gradient.states[`${state}-stop_2-default`], gradient.states[`${state}-stop_1-default`], 1 / 12)

// Pairs of two brand colours are left out: they are as the brands want them.
test.each(table)('$name is readable', ({ name, theme: { color, onBrand } }) => {
  const { surface, text, icon } = color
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
  for (const ground of [surface.root, surface['main-primary']]) {
    check('placeholder of an input', text.action.inactive, blend(surface['overlay-clear'], ground))
  }
  for (const state of states) {
    check(`${state} stamp`, text[`${state}-primary`], surface[`${state}-tertiary`])
    check(`${state} on a card`, text[`${state}-primary`], surface['main-primary'])
    check(`${state} icon`, icon[`${state}-primary`], surface[`${state}-tertiary`], 3)
    check(`${state} note`, text[`${state}-secondary`], surface[`${state}-tertiary`])

    const isBrandPair = state === 'warning' && ['velmoraBeLight', 'velmoraNlLight'].includes(name)
    if (!isBrandPair) check(`${state} button`, text[`${state}-tertiary`], getGradientGround(color, state))
  }
  check('tab or tag', text.action['tertiary-default'], surface.tertiary)
  check('link on a card', text.action['active-default'], surface['main-primary'])
  check('stars of a game', text.action['active-default'], surface.secondary, 3)
  check('badge', text.action['on-active'], surface.action['active-default'])
  const { 'brand-stop_1-default': brand, 'brand-stop_2-default': secondBrand } = surface.gradient.accent
  for (const strong of [brand, ...states.map(state => surface[`${state}-primary`])]) {
    const { color: ink, backgroundColor } = getFill(strong)
    check(`text on ${strong}`, ink, backgroundColor)
  }
  // These have the lobby's tabs low on the gradient.
  if (/^(velmora|quillon|tarnexa|dravena)/.test(name))
    check('tab of the lobby', onBrand, blend(secondBrand, brand, 0.7))
  check('icon of a swipe action', text['info-tertiary'], surface['info-primary'], 3)

  expect(tooFaint).toEqual([])
})
