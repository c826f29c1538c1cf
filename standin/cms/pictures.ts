import type { BrandTheme } from '@/theme/themes'
import { getAnimationAddress } from '../animations/parts'
import { getLogoWidth } from '../pictures/drawings'
import type { Entry, Text } from './entry'

type Asset = Entry<'Asset'>

const languages = [0, 1, 2] as const
const inLanguage = (text: Text, language: (typeof languages)[number]) =>
  typeof text === 'string' ? text : text[language]

/** A drawing of the picture service; its words follow the language. */
function draw(kind: string, name: Text, width: number, height: number, query: Record<string, Text> = {}): Asset {
  const [english, dutch, spanish] = languages.map(language => {
    const parameters = Object.entries(query).map(([key, text]) => [key, inLanguage(text, language)])
    const path = `${kind}/${encodeURIComponent(inLanguage(name, language))}.svg`
    return `https://images.cms.example/${path}${parameters.length ? `?${new URLSearchParams(parameters)}` : ''}`
  })
  return {
    sys: { id: `${kind}-${inLanguage(name, 0)}` },
    url: [english!, dutch!, spanish!],
    width,
    height,
    contentType: 'image/svg+xml',
    description: name,
  }
}

export const banner = (title: Text, line: Text = '', width = 840) =>
  draw('banner', title, width, 360, { line, width: String(width) })
export const scene = (words: string) => draw('scene', words, 900, 600)
export const pattern = (name: string) => draw('pattern', name, 900, 300)
/** `words` choose the emblem, so that it stays the same in every language. */
export const tile = (title: Text, words: string) => draw('tile', title, 540, 200, { words })
/** The landscape alone, to lie behind other pictures. */
export const backdrop = (words: string) => draw('backdrop', words, 900, 600)
/** A word mark; a brand's begins with its sign. */
export const logo = (name: string, color: string, sign: Partial<Record<'mark' | 'ground' | 'ink', string>> = {}) =>
  draw('logo', name, getLogoWidth(name, sign.mark), 80, { color, ...sign })
export const icon = (name: string, color: string, weight = 'regular') => draw('icon', name, 256, 256, { color, weight })

/** An icon in the colours that each theme has for icons at rest. */
export const icons = (name: string, { light, dark }: { light: BrandTheme; dark: BrandTheme }) => ({
  iconLight: icon(name, light.color.text.primary, 'duotone'),
  iconDark: icon(name, dark.color.text.primary, 'duotone'),
})

/** An animation; one with words of its own has a file for each language. */
export function animation(name: Text): Asset {
  const [english, dutch, spanish] = languages.map(language => getAnimationAddress(inLanguage(name, language)))
  return { sys: { id: `animation-${inLanguage(name, 0)}` }, url: [english!, dutch!, spanish!] }
}

export const film = (name: string): Asset => ({
  sys: { id: `film-${name}` },
  url: `https://animations.casinos.example/${name}.webm`,
  contentType: 'video/webm',
})
