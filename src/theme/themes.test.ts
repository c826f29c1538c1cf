import type { Palette } from './palettes/Palette'
import * as themes from './themes'

const table = Object.entries(themes).map(([name, theme]) => ({ name, theme }))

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

type Rgba = [red: number, green: number, blue: number, alpha: number]

function toRgba(color: string): Rgba {
  const [red = 0, green = 0, blue = 0, alpha = 1] = color.startsWith('#')
    ? [1, 3, 5].map(start => parseInt(color.slice(start, start + 2), 16))
    : color.match(/[\d.]+/g)!.map(Number)
  return [red, green, blue, alpha]
}

/** The colour that shows where `share` of it covers the ground. */
function blend(color: string, ground: string, share = toRgba(color)[3]) {
  const below = toRgba(ground)
  const channels = toRgba(color).map((channel, index) => channel * share + below[index]! * (1 - share))
  return `rgba(${channels.slice(0, 3).join(', ')}, 1)`
}

function getLuminance(color: string) {
  const [red, green, blue] = toRgba(color).map(channel => {
    const value = channel / 255
    return value <= 0.04045 ? value / 12.92 : ((value + 0.055) / 1.055) ** 2.4
  })
  return 0.2126 * red! + 0.7152 * green! + 0.0722 * blue!
}

function getContrast(color: string, ground: string) {
  const [darker, lighter] = [getLuminance(color), getLuminance(ground)].sort((a, b) => a - b)
  return (lighter! + 0.05) / (darker! + 0.05)
}

const states = ['info', 'success', 'warning', 'error'] as const
const interactions = ['default', 'pressed', 'selected'] as const

/** The second colour of a gradient begins at half height, so a twelfth of it shows behind one line of text. */
const getGradientGround = ({ surface: { gradient } }: Palette, state: (typeof states)[number]) =>
  blend(gradient.states[`${state}-stop_2-default`], gradient.states[`${state}-stop_1-default`], 1 / 12)

// Pairs of two brand colours are left out: they are as the brands want them.
test.each(table)('$name is readable', ({ name, theme: { color, appearance } }) => {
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
    // The brands' orange reaches 3 on white at most.
    const isOrangeOnLight = state === 'warning' && appearance === 'light'
    check(`${state} stamp`, text[`${state}-primary`], surface[`${state}-tertiary`], isOrangeOnLight ? 3 : 4.5)
    check(`${state} icon`, icon[`${state}-primary`], surface[`${state}-tertiary`], 3)
    check(`${state} note`, text[`${state}-secondary`], surface[`${state}-tertiary`])

    const isBrandPair = state === 'warning' && ['velmoraBeLight', 'velmoraNlLight'].includes(name)
    if (!isBrandPair) check(`${state} button`, text[`${state}-tertiary`], getGradientGround(color, state))
  }
  check('icon of a swipe action', text['info-tertiary'], surface['info-primary'], 3)

  expect(tooFaint).toEqual([])
})
