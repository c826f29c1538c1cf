import { readFileSync } from 'node:fs'
import { createRequire } from 'node:module'

const { resolve } = createRequire(import.meta.url)

/** What an SVG file draws, without its frame. */
export const inside = (svg: string) => svg.replace(/^[^]*?<svg[^>]*>/, '').replace('</svg>', '')

/** An icon of the Phosphor set in its square of 256: "bell", or "fill/bell" for another weight. */
export function readIcon(name: string) {
  const [icon, weight = 'regular'] = name.split('/').reverse() as [string, string?]
  const file = weight === 'regular' ? icon : `${icon}-${weight}`
  return inside(readFileSync(resolve(`@phosphor-icons/core/assets/${weight}/${file}.svg`), 'utf8'))
}

/** Replaces each <use> in a drawing with the icon that it refers to. */
export const withIcons = (svg: string) =>
  svg.replace(
    /<use href="([\w/-]+)"(.*?)\/>/g,
    (_, icon: string, attributes: string) => `<g${attributes}>${readIcon(icon)}</g>`,
  )
