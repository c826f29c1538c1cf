import { readFileSync } from 'node:fs'
import type { ExpoConfig } from 'expo/config'

const { version } = JSON.parse(readFileSync(new URL('package.json', import.meta.url), 'utf8'))
const id = 'com.example.casino'

const families = { 'DM Sans': ['dm-sans', 'DMSans'], 'Open Sans': ['open-sans', 'OpenSans'], Inter: ['inter', 'Inter'] }
const faces = [
  [400, 'Regular'],
  [500, 'Medium'],
  [600, 'SemiBold'],
  [700, 'Bold'],
  [400, 'Regular_Italic'],
  [700, 'Bold_Italic'],
] as const
const fonts = Object.entries(families).map(([fontFamily, [folder, file]]) => ({
  fontFamily,
  fontDefinitions: faces.map(([weight, name]) => ({
    path: `./node_modules/@expo-google-fonts/${folder}/${weight}${name}/${file}_${weight}${name}.ttf`,
    weight,
    style: name.endsWith('Italic') ? ('italic' as const) : ('normal' as const),
  })),
}))

export default {
  name: 'casino-client',
  slug: 'casino-client',
  version,
  scheme: 'casino',
  userInterfaceStyle: 'automatic',
  platforms: ['android', 'ios', 'web'],
  experiments: { reactCompiler: true },
  web: { bundler: 'metro', output: 'single' },
  android: { package: id },
  ios: { bundleIdentifier: id, supportsTablet: true },
  plugins: [
    [
      'expo-font',
      {
        android: { fonts },
        ios: { fonts: fonts.flatMap(({ fontDefinitions }) => fontDefinitions.map(({ path }) => path)) },
      },
    ],
  ],
} satisfies ExpoConfig
