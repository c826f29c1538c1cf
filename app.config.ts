import type { ExpoConfig } from 'expo/config'
import { readFileSync } from 'node:fs'
import { loadSettings, names } from './build-settings.cjs'

const { version } = JSON.parse(readFileSync(new URL('package.json', import.meta.url), 'utf8')) as { version: string }
const { TENANT_NAME, BUILD_MODE, HOSTNAME, APPLICATION_ID, GOOGLE_SERVICES_FILE, AUTH0_DOMAIN } = loadSettings()

const notificationIcon = './native/notification-icon.png'
const icons = `./native/icons/${TENANT_NAME}`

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

/**
 * Addresses of the brand's site open in the app. Those of its test sites do only in debug builds: up to Android 11 one host
 * that can't be verified keeps all of them in the browser.
 */
const hosts = (BUILD_MODE === 'release' ? [''] : ['', 'ppr.', 'stg.', 'dev.']).map(prefix => prefix + HOSTNAME)

const { SENTRY_AUTH_TOKEN, SENTRY_ORG: organization, SENTRY_PROJECT: project } = process.env
const sourceMapUpload: [string, object][] = SENTRY_AUTH_TOKEN
  ? [['@sentry/react-native/expo', { organization, project }]]
  : []

export default {
  name: names[TENANT_NAME as keyof typeof names],
  slug: 'casino-client',
  version,
  scheme: 'casino',
  icon: `${icons}/icon.png`,
  userInterfaceStyle: 'automatic',
  platforms: ['android', 'web'],
  experiments: { reactCompiler: true },
  web: { bundler: 'metro', output: 'single' },
  android: {
    package: APPLICATION_ID || 'com.example.casino',
    googleServicesFile: GOOGLE_SERVICES_FILE || './native/google-services.json',
    // 3.34.0 is 3034000.
    versionCode: version.split('.').reduce((code, part) => code * 1000 + Number(part), 0),
    adaptiveIcon: { foregroundImage: `${icons}/adaptive-icon.png` },
    // What the app keeps of its player must not reach the cloud.
    allowBackup: false,
    // Identity checks in web pages ask for it beside camera and microphone.
    permissions: ['MODIFY_AUDIO_SETTINGS'],
    // Libraries ask for these, and nothing here uses them.
    blockedPermissions: [
      'android.permission.SYSTEM_ALERT_WINDOW',
      'android.permission.SCHEDULE_EXACT_ALARM',
      'android.permission.ACCESS_ADSERVICES_AD_ID',
      'com.google.android.gms.permission.AD_ID',
    ],
    intentFilters: HOSTNAME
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
  plugins: [
    [
      'expo-build-properties',
      {
        android: {
          // The support chat needs what Android 7 lacks.
          minSdkVersion: 26,
          // The support chat's library is in its maker's own repository; the document scanner exists for these processors only.
          extraMavenRepos: ['https://zendesk.jfrog.io/artifactory/repo'],
          buildArchs: ['armeabi-v7a', 'arm64-v8a'],
        },
      },
    ],
    ['expo-font', { android: { fonts } }],
    ['react-native-auth0', { domain: AUTH0_DOMAIN || 'identity.example' }],
    [
      'expo-splash-screen',
      {
        image: `${icons}/icon.png`,
        imageWidth: 200,
        backgroundColor: '#ffffff',
        dark: { backgroundColor: '#000000' },
      },
    ],
    '@react-native-firebase/app',
    ['@react-native-firebase/messaging', { android: { notificationIcon } }],
    '@react-native-firebase/analytics',
    [
      'react-native-notify-kit',
      {
        android: {
          // The first for messages that the app shows itself, the second for those that Android shows while it is closed.
          icons: ['ic_notification_icon', 'notification_icon'].map(name => ({
            name,
            path: notificationIcon,
            type: 'small',
          })),
        },
      },
    ],
    '@react-native-community/datetimepicker',
    'expo-camera',
    'expo-document-picker',
    'expo-image-picker',
    'expo-localization',
    'expo-system-ui',
    'expo-video',
    './native/useLegacyRive.cjs',
    './native/forgetFollowedLinks.cjs',
    './native/leaveSplashToAndroid.cjs',
    './native/sleepThroughMessages.cjs',
    './native/breakLinesAsMeasured.cjs',
    ...sourceMapUpload,
  ],
} satisfies ExpoConfig
