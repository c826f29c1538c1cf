import { readFileSync } from 'node:fs'
import { type FontName, letter } from '../icons/lettering'

export type Ramp = [light: string, middle: string, deep: string]

const emblems = new Map(
  [
    ...readFileSync(new URL('../../standin/pictures/emblems.svg', import.meta.url), 'utf8').matchAll(
      /<symbol id="(\w+)">(.*?)<\/symbol>/gs,
    ),
  ].map(([, name, drawing]) => [name!, drawing!]),
)

export const metals = {
  gold: ['#fff6c2', '#ffcf3f', '#b36200'],
  silver: ['#ffffff', '#c9d5e0', '#6b7c8f'],
  bronze: ['#ffe2c4', '#d98a4e', '#7a3d14'],
} satisfies Record<string, Ramp>

const ramp = (id: string, colors: readonly string[], more = 'x2="0" y2="1"') =>
  `<linearGradient id="${id}" ${more}>${colors.map((color, index) => `<stop offset="${index / (colors.length - 1)}" stop-color="${color}"/>`).join('')}</linearGradient>`

export type Look = { main?: Ramp; accent?: Ramp; metal?: Ramp }

/** A picture whose shapes may use the ramps main, accent, gold, steel, dark, red, wood and green. */
export function picture(width: number, height: number, body: string, look: Look = {}) {
  const {
    main = ['#a6f6ff', '#00bbf9', '#04508a'],
    accent = ['#ffc6f3', '#f72585', '#7a0a4a'],
    metal = metals.gold,
  } = look
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}"><defs>
${ramp('main', main)}${ramp('accent', accent)}${ramp('gold', metal, 'x2=".3" y2="1"')}${ramp('goldflat', metal)}
${ramp('steel', ['#ffffff', '#dbe6f0', '#8fa3b8'], 'x2=".3" y2="1"')}${ramp('dark', ['#4a5568', '#1d2733', '#07090d'])}
${ramp('red', ['#ff9a8a', '#e5232f', '#7d0414'], 'x2=".3" y2="1"')}${ramp('wood', ['#c98243', '#8a4a1c', '#4a210a'])}${ramp('green', ['#b6f56a', '#3da32b', '#145218'])}
<filter id="blur"><feGaussianBlur stdDeviation="7"/></filter></defs>${body}</svg>`
}

/** One of the emblems that the game pictures use too, around x and y. */
export function emblem(name: string, x: number, y: number, scale: number, turn = 0) {
  const drawing = emblems.get(name)
  if (!drawing) throw new Error(`No emblem ${name}`)
  return `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${scale})">${drawing}</g>`
}

/** A word with a dark rim, filled from top to bottom. */
export function title(font: FontName, word: string, frame: Parameters<typeof letter>[2], rim: string) {
  const outline = letter(font, word, frame)
  return `<path d="${outline}" fill="${rim}" stroke="${rim}" stroke-width="14" stroke-linejoin="round"/><path d="${outline}" fill="url(#goldflat)"/>`
}

/** Wedges around a point, reaching over the whole picture. */
export const rays = (x: number, y: number, count: number, fill: string) =>
  Array.from({ length: count }, (_, index) => {
    const corner = (turn: number) =>
      `${(x + 1600 * Math.cos(turn)).toFixed(0)} ${(y + 1600 * Math.sin(turn)).toFixed(0)}`
    const turn = (index * 2 * Math.PI) / count
    return `<path fill="${fill}" d="M${x} ${y}L${corner(turn)}L${corner(turn + Math.PI / count)}Z"/>`
  }).join('')
