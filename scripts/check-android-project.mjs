// Generates the Android project in a folder of its own and looks whether it is the app that the settings describe.
// (Prebuild would otherwise leave its marks in package.json.)
import { cpSync, existsSync, mkdtempSync, readdirSync, readFileSync, rmSync, symlinkSync, writeFileSync } from 'node:fs'
import { hostname, tmpdir } from 'node:os'
import { join } from 'node:path'
import { root, run, stop } from './setup.mjs'

const project = mkdtempSync(join(tmpdir(), 'casino-android-'))
for (const name of ['package.json', 'app.config.ts', 'build-settings.cjs', 'modules', 'native', 'src/brands'])
  cpSync(join(root, name), join(project, name), { recursive: true })
symlinkSync(join(root, 'node_modules'), join(project, 'node_modules'), 'junction')

// The machine exports its own name, so the brand's host has to come from the file.
writeFileSync(join(project, '.env'), 'HOSTNAME=www.brand.example')
writeFileSync(join(project, 'brand.json'), '{ "project": "brand" }')
const release = {
  TENANT_NAME: 'DravenaES',
  BUILD_MODE: 'release',
  HOSTNAME: hostname(),
  API_BASE_URL: 'https://api.example',
  AUTH0_DOMAIN: 'login.example',
  AUTH0_CLIENT_ID_ANDROID: 'client',
  AUTH0_SCOPE: 'openid',
  CONTENTFUL_SPACE_ID: 'space',
  CONTENTFUL_ENVIRONMENT: 'master',
  CONTENTFUL_ACCESS_TOKEN: 'token',
  CONTENTFUL_TAG: 'tag',
  CONTENTFUL_GRAPHQL_HOST: 'graphql.example',
}
const generate = env =>
  run('npx', ['expo', 'prebuild', '--platform', 'android', '--no-install'], {
    cwd: project,
    env: { CI: '1', EXPO_NO_TELEMETRY: '1', EXPO_NO_GIT_STATUS: '1', ...release, ...env },
  })

const nameless = generate({ APPLICATION_ID: '', GOOGLE_SERVICES_FILE: 'brand.json' })
if (nameless.isGood || !nameless.output.includes('APPLICATION_ID is missing'))
  stop(`A release must not go out under the example's id:\n${nameless.output}`)

const { isGood, output } = generate({ APPLICATION_ID: 'example.brand.casino', GOOGLE_SERVICES_FILE: 'brand.json' })
if (!isGood) stop(`The Android project could not be generated:\n${output}`)

const manifest = 'app/src/main/AndroidManifest.xml'
const resources = 'app/src/main/res'
const expected = [
  ['app/build.gradle', /applicationId ['"]example\.brand\.casino['"]/],
  ['app/build.gradle', /versionCode \d{7}/],
  ['app/google-services.json', /"brand"/],
  [manifest, /android\.permission\.CAMERA/],
  [manifest, /android\.permission\.MODIFY_AUDIO_SETTINGS/],
  [manifest, /\.SYSTEM_ALERT_WINDOW" tools:node="remove"/],
  [manifest, /\.SCHEDULE_EXACT_ALARM" tools:node="remove"/],
  [manifest, /\.AD_ID" tools:node="remove"/],
  [manifest, /MessagingHeadlessService" tools:node="remove"/],
  [manifest, /android:allowBackup="false"/],
  [manifest, /android:host="www\.brand\.example"/],
  [manifest, /default_notification_icon" android:resource="@drawable\/notification_icon"/],
  [`${resources}/drawable-mdpi/notification_icon.png`, /PNG/],
  [`${resources}/drawable-mdpi/ic_notification_icon.png`, /PNG/],
  [`${resources}/drawable-mdpi/splashscreen_logo.png`, /PNG/],
  [
    'app/src/main/java/example/brand/casino/MainActivity.kt',
    /LAUNCHED_FROM_HISTORY[\s\S]+registerOnActivity[\s\S]+super\.onCreate[\s\S]+clearOnExitAnimationListener[\s\S]+setIntent/,
  ],
  [`${resources}/values/strings.xml`, /<string name="app_name">Dravena</],
  [`${resources}/values/styles.xml`, /"android:useBoundsForWidth">false</],
  [`${resources}/mipmap-anydpi-v26/ic_launcher.xml`, /ic_launcher_foreground/],
  ['../.generated/settings.ts', /"HOSTNAME": "www\.brand\.example"/],
]
const unwanted = [[manifest, /android:host="(ppr|stg|dev)\./]]

const has = ([file, text]) => {
  const path = join(project, 'android', file)
  return existsSync(path) && text.test(readFileSync(path, 'utf8'))
}

/** Expo takes ready-made builds of its libraries, in which our patches of their sources are missing. */
function listUnpatched() {
  const { isGood, output } = run('npx', ['expo-modules-autolinking', 'resolve', '--platform', 'android', '--json'])
  if (!isGood) stop(`The native libraries could not be listed:\n${output}`)
  const { modules, configuration } = JSON.parse(output)
  const patched = readdirSync('patches').map(
    file => /^\+\+\+ b\/node_modules\/(.+?)\/android\//m.exec(readFileSync(join('patches', file), 'utf8'))?.[1],
  )
  return modules
    .filter(({ projects }) => projects.some(({ publication }) => publication))
    .map(({ packageName }) => packageName)
    .filter(name => patched.includes(name) && !configuration?.buildFromSource?.includes(name))
}

const faults = [
  ...listUnpatched().map(name => `the patch of ${name} is left out: package.json must list it in "buildFromSource"`),
  ...expected.filter(entry => !has(entry)).map(([file, text]) => `${text} is missing in ${file}`),
  ...unwanted.filter(has).map(([file, text]) => `${text} must not be in ${file}`),
]
rmSync(project, { recursive: true, force: true })
if (faults.length) stop(`The Android project is wrong:\n  ${faults.join('\n  ')}`)
console.log('The Android project is complete.')
