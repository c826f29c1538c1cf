import { readFileSync } from 'node:fs'
import { createRequire } from 'node:module'
import type { Font } from 'opentype.js'

const require = createRequire(import.meta.url)
const { parse }: typeof import('opentype.js') = require('opentype.js')

const load = (file: string): Font => {
  const { buffer, byteOffset, byteLength } = readFileSync(require.resolve(file))
  const font = parse(buffer.slice(byteOffset, byteOffset + byteLength))
  // The reader stumbles over some tables of ligatures, which short marks don't need.
  delete font.tables.gsub
  return font
}

const fonts = {
  plain: load('@expo-google-fonts/inter/800ExtraBold/Inter_800ExtraBold.ttf'),
  heavy: load('@expo-google-fonts/inter/900Black/Inter_900Black.ttf'),
  soft: load('@expo-google-fonts/dm-sans/900Black/DMSans_900Black.ttf'),
  round: load('@fontsource/lilita-one/files/lilita-one-latin-400-normal.woff'),
  deco: load('@fontsource/righteous/files/righteous-latin-400-normal.woff'),
  block: load('@fontsource/bungee/files/bungee-latin-400-normal.woff'),
  serif: load('@fontsource/cinzel-decorative/files/cinzel-decorative-latin-900-normal.woff'),
}
export type FontName = keyof typeof fonts

export type Frame = { x: number; y: number; width: number; height: number }

/** The outline of a word, as large as its frame allows and centred in it by what is seen of it. */
export function letter(font: FontName, word: string, frame: Frame, spacing = -0.02) {
  const options = { letterSpacing: spacing, kerning: true }
  const { x1, y1, x2, y2 } = fonts[font].getPath(word, 0, 0, 100, options).getBoundingBox()
  const scale = Math.min(frame.width / (x2 - x1), frame.height / (y2 - y1))
  const left = frame.x + (frame.width - (x2 - x1) * scale) / 2 - x1 * scale
  const baseline = frame.y + (frame.height - (y2 - y1) * scale) / 2 - y1 * scale
  return fonts[font]
    .getPath(word, left, baseline, 100 * scale, options)
    .commands.map(
      ({ type, ...points }) =>
        type +
        Object.values(points)
          .map(value => value.toFixed(1))
          .join(' '),
    )
    .join('')
}
