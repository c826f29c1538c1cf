import * as flagPictures from 'country-flag-icons/string/3x2'
import { readFileSync, writeFileSync } from 'node:fs'
import { flatten } from './flatten'
import { badges, drawBadge, drawNumeral, drawWordmark, services, wordmarks } from './marks'
import { inside, readIcon, withIcons } from './readIcon'
import { flags, icons } from './table'

const own = new Map(
  [...readFileSync(new URL('own.svg', import.meta.url), 'utf8').matchAll(/<symbol id="(\w+)">(.*?)<\/symbol>/gs)].map(
    ([, name, drawing]) => [name!, drawing!],
  ),
)

const flagFiles = new Map(Object.entries(flagPictures))

/** A flag of three to two in the middle of the square, with a hair line that keeps white edges visible. */
function drawFlag(code: string) {
  const svg = flagFiles.get(code)!
  const [x, y, width] = svg
    .match(/viewBox="([^"]+)"/)![1]!
    .split(' ')
    .map(Number) as [number, number, number]
  return `<g fill="#000" transform="translate(8 48) scale(${240 / width}) translate(${-x} ${-y})">${inside(svg)}</g>
<path fill="none" stroke="#00000026" stroke-width="4" d="M10 50H246V206H10Z"/>`
}

type Drawing = [family: string, member: string, svg: string, width?: number]
const drawings: Drawing[] = [
  ...Object.entries(badges).map(([name, badge]): Drawing => ['banks', name, drawBadge(badge)]),
  ...Object.entries(wordmarks).flatMap(([name, mark]): Drawing[] => [
    ['banks', name, drawWordmark(mark, 'light')],
    ['banks', `${name}Dark`, drawWordmark(mark, 'dark')],
  ]),
  ...Object.entries(flags).map(([name, code]): Drawing => ['flags', name, drawFlag(code)]),
  ...Object.entries(icons).map(([name, icon]): Drawing => [
    'icons',
    name,
    icon === 'own' ? (own.get(name) ?? services[name as keyof typeof services]) : readIcon(icon),
  ]),
  ...Array.from({ length: 10 }, (_, index): Drawing => [
    'numbers',
    `Number${index + 1}`,
    drawNumeral(index + 1),
    index === 9 ? 307 : undefined,
  ]),
]

const note = '// Written by `npm run icons` from scripts/icons. Change the tables there.\n'
const target = (file: string) => new URL(`../../src/design-system/icons/${file}`, import.meta.url)

writeFileSync(
  target('IconSource.ts'),
  `${note}
/** The built-in drawings; the value names the family and the member. */
export const IconSource = {
${drawings.map(([family, member]) => `  ${member}: '${family}${member}',`).join('\n')}
} as const
export type IconSource = (typeof IconSource)[keyof typeof IconSource]
`,
)
writeFileSync(
  target('drawings.ts'),
  `${note}// Icons: Phosphor Icons, copyright (c) 2023 Phosphor Icons. Flags: country-flag-icons, copyright (c) 2020 @catamphetamine. Both under the MIT licence.
import type { IconSource } from './IconSource'

/** Shapes of each drawing, read by \`readDrawing\`. */
export const drawings: Record<IconSource, string> = {
${drawings.map(([family, member, svg, width]) => `  ${family}${member}: '${width ? `${width};` : ''}${flatten(withIcons(svg))}',`).join('\n')}
}
`,
)
