import { Asset } from 'expo-asset'

type Face = [weight: number, style: 'normal' | 'italic', file: number]

/** The same families and weights that the font plugin puts into the phone's app. */
const families = {
  'DM Sans': [
    [400, 'normal', require('@expo-google-fonts/dm-sans/400Regular/DMSans_400Regular.ttf')],
    [500, 'normal', require('@expo-google-fonts/dm-sans/500Medium/DMSans_500Medium.ttf')],
    [600, 'normal', require('@expo-google-fonts/dm-sans/600SemiBold/DMSans_600SemiBold.ttf')],
    [700, 'normal', require('@expo-google-fonts/dm-sans/700Bold/DMSans_700Bold.ttf')],
    [400, 'italic', require('@expo-google-fonts/dm-sans/400Regular_Italic/DMSans_400Regular_Italic.ttf')],
    [700, 'italic', require('@expo-google-fonts/dm-sans/700Bold_Italic/DMSans_700Bold_Italic.ttf')],
  ],
  'Open Sans': [
    [400, 'normal', require('@expo-google-fonts/open-sans/400Regular/OpenSans_400Regular.ttf')],
    [500, 'normal', require('@expo-google-fonts/open-sans/500Medium/OpenSans_500Medium.ttf')],
    [600, 'normal', require('@expo-google-fonts/open-sans/600SemiBold/OpenSans_600SemiBold.ttf')],
    [700, 'normal', require('@expo-google-fonts/open-sans/700Bold/OpenSans_700Bold.ttf')],
    [400, 'italic', require('@expo-google-fonts/open-sans/400Regular_Italic/OpenSans_400Regular_Italic.ttf')],
    [700, 'italic', require('@expo-google-fonts/open-sans/700Bold_Italic/OpenSans_700Bold_Italic.ttf')],
  ],
  Inter: [
    [400, 'normal', require('@expo-google-fonts/inter/400Regular/Inter_400Regular.ttf')],
    [500, 'normal', require('@expo-google-fonts/inter/500Medium/Inter_500Medium.ttf')],
    [600, 'normal', require('@expo-google-fonts/inter/600SemiBold/Inter_600SemiBold.ttf')],
    [700, 'normal', require('@expo-google-fonts/inter/700Bold/Inter_700Bold.ttf')],
    [400, 'italic', require('@expo-google-fonts/inter/400Regular_Italic/Inter_400Regular_Italic.ttf')],
    [700, 'italic', require('@expo-google-fonts/inter/700Bold_Italic/Inter_700Bold_Italic.ttf')],
  ],
} satisfies Record<string, Face[]>

const describe =
  (family: string, unicodeRange: string) =>
  ([weight, style, file]: Face) =>
    `@font-face {
    font-family: "${family}"; font-weight: ${weight}; font-style: ${style}; font-display: swap;
    src: url("${Asset.fromModule(file).uri}"); unicode-range: ${unicodeRange}
  }`

/** Stands in while a file is on its way: the browser's own choice would have serifs. */
const describeLocal =
  (family: string) =>
  ([weight, style]: [weight: number, style: string, file?: number]) => {
    const files = ['Arial', 'Roboto', 'Liberation Sans'].map(name => `local("${name}${weight > 500 ? ' Bold' : ''}")`)
    return `@font-face { font-family: "${family}"; font-weight: ${weight}; font-style: ${style}; src: ${files.join()} }`
  }

// The browser fetches only the faces that a text on the page uses. Of two faces for a letter the later one counts.
const rules = [
  ...Object.entries(families).flatMap(([family, faces]) => faces.map(describeLocal(family))),
  // The letters of the jackpots, which load with them, are Latin only.
  describeLocal('Bebas Neue')([400, 'normal']),
  ...families['DM Sans'].map(describe('DM Sans', 'U+0-10FFFF')),
  // DM Sans has no Greek, Cyrillic or Vietnamese letters.
  ...families['Open Sans'].map(describe('DM Sans', 'U+370-52F, U+1EA0-1EF9')),
  ...families['Open Sans'].map(describe('Open Sans', 'U+0-10FFFF')),
  ...families.Inter.map(describe('Inter', 'U+0-10FFFF')),
]
document.head.appendChild(document.createElement('style')).textContent = rules.join('\n')
