import { readFileSync } from 'node:fs'
import { outline } from '../../standin/pictures/lettering'
import { sculpt } from './sculpt'

const inks = {
  amber: ['#ffe27a', '#ff9a1f', '#e0401a'],
  blue: ['#7cc8ff', '#2a6df0', '#1b2fa8'],
  dark: ['#5a6478', '#262f42', '#0c1018'],
  dusk: ['#8f9ae0', '#4a55a8', '#252a6a'],
  fire: ['#fff3a0', '#ff8a1a', '#d61a3c'],
  gold: ['#fff6c8', '#ffcd3c', '#e08600'],
  green: ['#c9ff8a', '#3fc64a', '#0b7a4a'],
  ice: ['#ffffff', '#a4e6ff', '#3f8cff'],
  lime: ['#f4ff9a', '#b4e02a', '#5fa81a'],
  red: ['#ff8a6b', '#ef2d3a', '#9c0b3a'],
  rose: ['#ffc2ea', '#ff4fa8', '#b81a8a'],
  royal: ['#d3a6ff', '#8a3df0', '#4a14a8'],
  skin: ['#ffe2c2', '#f7b586', '#d47a55'],
  steel: ['#ffffff', '#c3d0e4', '#7f8fb4'],
  teal: ['#a8ffe6', '#19c9b4', '#067a86'],
  white: ['#ffffff', '#f3f0ff', '#c9c6ea'],
  wood: ['#e9a868', '#a8592a', '#5c2812'],
} as const
type Ink = keyof typeof inks

const ramp = (id: string, colors: readonly string[], more = 'y2="1"') =>
  `<linearGradient id="${id}" x2="0" ${more}>${colors.map((color, index) => `<stop offset="${index / 2}" stop-color="${color}"/>`).join('')}</linearGradient>`

const readDrawings = (file: string) =>
  [
    ...readFileSync(new URL(`../../standin/pictures/${file}`, import.meta.url), 'utf8').matchAll(
      /<symbol id="(\w+)">(.*?)<\/symbol>/gs,
    ),
  ].map(([, name, drawing]) => [name!, drawing!] as const)

const characters = readDrawings('characters.svg')
const drawings = Object.fromEntries([...readDrawings('emblems.svg'), ...characters])

/** The main and the second colour of drawings that leave them open; one drawing can serve several figures. */
const looks: Record<string, [main: Ink, accent?: Ink, drawing?: string]> = {
  amber: ['amber', 'red', 'jewel'],
  ball: ['blue'],
  balloon: ['red'],
  bolt: ['amber'],
  bomb: ['red'],
  candy: ['rose', 'teal'],
  cards: ['red'],
  cherries: ['red'],
  chest: ['red'],
  chip: ['red', 'blue'],
  chips: ['blue', 'green', 'chip'],
  clover: ['green'],
  coin: ['amber'],
  crown: ['red'],
  diamond: ['ice', 'ice', 'gem'],
  dice: ['red'],
  dices: ['blue', 'blue', 'dice'],
  emerald: ['green', 'lime', 'jewel'],
  flame: ['red'],
  hammer: ['blue'],
  koi: ['red'],
  lantern: ['red'],
  mask: ['amber', 'teal'],
  moon: ['amber'],
  opal: ['rose', 'ice', 'gem'],
  planet: ['royal'],
  rocket: ['red'],
  ruby: ['red', 'rose', 'gem'],
  sapphire: ['blue', 'ice', 'jewel'],
  seven: ['red'],
  ship: ['red', 'teal'],
  star: ['amber'],
  tiara: ['royal', 'royal', 'crown'],
  trophy: ['blue'],
  wheel: ['red'],
  wheelBlue: ['blue', 'blue', 'wheel'],
  wheelGreen: ['green', 'green', 'wheel'],
}

const letters: Record<string, Ink> = { A: 'red', K: 'royal', Q: 'rose', J: 'green' }

/** What the stand-in's pictures show, by name. */
export async function drawFigures(): Promise<[name: string, content: Uint8Array][]> {
  const list = [
    ...characters.map(([name]) => [name, drawings[name]!, 'amber', 'amber'] as const),
    ...Object.entries(looks).map(
      ([name, [main, accent = main, drawing = name]]) => [name, drawings[drawing]!, main, accent] as const,
    ),
    ...Object.entries(letters).map(
      ([text, ink]) =>
        [
          `letter${text}`,
          `<path fill="url(#main)" d="${outline('round', text, 250)}" transform="translate(0 88)"/>`,
          ink,
          ink,
        ] as const,
    ),
  ]
  const files: [string, Uint8Array][] = []
  for (const [name, drawing, main, accent] of list) {
    const colors = Object.entries({ ...inks, main: inks[main], accent: inks[accent] })
    const defs =
      colors.map(([id, ink]) => ramp(id, ink)).join('') +
      ramp('goldflat', inks.gold, 'gradientUnits="userSpaceOnUse" y1="-100" y2="100"')
    files.push([name, await sculpt(`<defs>${defs}</defs>${drawing}`)])
  }
  return files
}
