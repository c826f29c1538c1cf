import type { ExpoConfig } from 'expo/config'
import { readFileSync } from 'node:fs'

const { version } = JSON.parse(readFileSync(new URL('package.json', import.meta.url), 'utf8'))
const id = 'com.example.casino'

/** What players read below the app's icon. */
const names: Record<string, string> = {
  VelmoraNL: 'Velmora',
  VelmoraBE: 'Velmora',
  Zorevirerora: 'Zorevirerora',
  Riridovaduv: 'Riridovaduv',
  DravenaES: 'Dravena',
  Zozodozirezaz: 'Zozodozirezaz',
  Zemvora: 'Zemvora',
  Pellizo: 'Pellizo',
}
const tenant = process.env.TENANT_NAME || 'VelmoraNL'
const icons = `./native/icons/${tenant}`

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

/** Addresses of the brand's live and test sites open in the app. */
const hosts = process.env.HOSTNAME ? ['', 'ppr.', 'stg.', 'dev.'].map(prefix => prefix + process.env.HOSTNAME) : []

export default {
  name: names[tenant]!,
  slug: 'casino-client',
  version,
  scheme: 'casino',
  icon: `${icons}/icon.png`,
  userInterfaceStyle: 'automatic',
  platforms: ['android', 'ios', 'web'],
  experiments: { reactCompiler: true },
  web: { bundler: 'metro', output: 'single' },
  android: {
    package: id,
    adaptiveIcon: { foregroundImage: `${icons}/adaptive-icon.png` },
    googleServicesFile: './native/google-services.json',
    intentFilters: hosts.length
      ? [
          {
            action: 'VIEW',
            autoVerify: true,
            category: ['BROWSABLE', 'DEFAULT'],
            data: hosts.map(host => ({ scheme: 'https', host })),
          },
        ]
      : [],
  },
  ios: { bundleIdentifier: id, supportsTablet: true },
  plugins: [
    [
      'expo-build-properties',
      {
        android: {
          // The support chat's library is in its maker's own repository; the document scanner exists for these processors only.
          extraMavenRepos: ['https://zendesk.jfrog.io/artifactory/repo'],
          buildArchs: ['armeabi-v7a', 'arm64-v8a'],
        },
      },
    ],
    [
      'expo-font',
      {
        android: { fonts },
        ios: { fonts: fonts.flatMap(({ fontDefinitions }) => fontDefinitions.map(({ path }) => path)) },
      },
    ],
    ['react-native-auth0', { domain: process.env.AUTH0_DOMAIN || 'identity.example' }],
    ['expo-splash-screen', { backgroundColor: '#ffffff', dark: { backgroundColor: '#000000' } }],
    '@react-native-firebase/app',
    '@react-native-firebase/messaging',
    '@react-native-firebase/analytics',
    [
      'react-native-notify-kit',
      { android: { icons: [{ name: 'ic_notification_icon', path: './native/notification-icon.png', type: 'small' }] } },
    ],
    '@react-native-community/datetimepicker',
    'expo-camera',
    'expo-document-picker',
    'expo-image-picker',
    'expo-localization',
    'expo-system-ui',
    'expo-video',
    './native/useLegacyRive.cjs',
  ],
} satisfies ExpoConfig
