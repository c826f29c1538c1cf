// The build's settings: checked here and written to .generated/settings.ts, which src/brands/config.ts reads.
// (Metro's cache follows the content of files, not the environment, so each tenant's build needs a file of its own. It is
// a script, as Gradle makes the phone's bundle anew only when a script has changed.)
const { existsSync, mkdirSync, readFileSync, writeFileSync } = require('node:fs')
const { hostname } = require('node:os')
const { resolve } = require('node:path')
const names = require('./src/brands/names.json')

// Many machines export their own name as HOSTNAME, which here is the brand's.
if (process.env.HOSTNAME === hostname()) delete process.env.HOSTNAME

const TENANTS = Object.keys(names)

const text = () => true
const oneOf = (...values) => Object.assign(value => values.includes(value), { expected: `one of ${values.join(', ')}` })
const matching = (pattern, expected) => Object.assign(value => pattern.test(value), { expected })
const host = matching(
  /^[a-z\d]([a-z\d-]*[a-z\d])?(\.[a-z\d]([a-z\d-]*[a-z\d])?)+$/i,
  'a host name such as www.brand.example',
)
const address = matching(/^https:\/\/[a-z\d.-]+(:\d+)?(\/\S*)?$/i, 'an address that begins with https://')
const milliseconds = matching(/^\d+$/, 'a number of milliseconds')

/** Every setting with its check; an empty value switches the service off that the setting names. */
const settings = {
  TENANT_NAME: oneOf(...TENANTS),
  BUILD_MODE: oneOf('debug', 'release'),
  HOSTNAME: host,
  HOSTNAME_HUB: host,
  API_BASE_URL: address,
  API_BASE_URL_BOOSTERPACK: address,
  AUTH0_DOMAIN: host,
  AUTH0_CLIENT_ID_ANDROID: text,
  AUTH0_AUDIENCE: text,
  AUTH0_SCOPE: text,
  AUTH0_DATABASE_CONNECTION_NAME: text,
  CONTENTFUL_SPACE_ID: text,
  CONTENTFUL_ENVIRONMENT: text,
  CONTENTFUL_ACCESS_TOKEN: text,
  CONTENTFUL_TAG: text,
  CONTENTFUL_TAG_HUB: text,
  CONTENTFUL_GRAPHQL_HOST: host,
  CONTENTFUL_IMAGES_HOST: host,
  CONTENTFUL_VIDEOS_HOST: host,
  CDN_BASE_URL: address,
  IMGOPTI_BASE_URL: address,
  FASTTRACK_CONFIG_URL: address,
  FASTTRACK_BRAND_NAME: text,
  FASTTRACK_BRAND_ID: text,
  GEOLOCATION_SECRET: text,
  KEEP_ALIVE_IDLE_TIMEOUT: milliseconds,
  KEEP_ALIVE_AUTO_LOGOUT_TIMEOUT: milliseconds,
  POSTHOG_HOST: address,
  POSTHOG_PROJECT_TOKEN: text,
  SENTRY_DSN: address,
  SENTRY_ENVIRONMENT: text,
  ZENDESK_CHANNEL_KEY_ANDROID: text,
  ZENDESK_LIMIT_REGISTRATION_CHANNEL_KEY_ANDROID: text,
  MICROBLINK_LICENSE_KEY_ANDROID: text,
  ALTENAR_SCRIPT_SOURCE: address,
  ALTENAR_INTEGRATION: text,
  CHECKIN_SCRIPT_SOURCE: address,
  TAX_AUTHORITY_PORTAL_URL: address,
  TRANSFER_ACCOUNT_IBAN: text,
  TRANSFER_ACCOUNT_RECIPIENT: text,
}

/** Only for the phone's native project, which app.config.ts describes. They tell the brands' apps apart. */
const nativeSettings = {
  APPLICATION_ID: matching(/^[a-z]\w*(\.[a-z]\w*)+$/i, 'an id such as example.brand.casino'),
  GOOGLE_SERVICES_FILE: Object.assign(path => existsSync(resolve(__dirname, path)), { expected: 'a file that exists' }),
}
const isForPhones = process.argv.some(word => /^(--platform=|run:)?android$/.test(word))

/** Without these a release could not reach its player's money, so a release build stops. */
const needed = [
  'HOSTNAME',
  'API_BASE_URL',
  'AUTH0_DOMAIN',
  'AUTH0_CLIENT_ID_ANDROID',
  'AUTH0_SCOPE',
  'CONTENTFUL_SPACE_ID',
  'CONTENTFUL_ENVIRONMENT',
  'CONTENTFUL_ACCESS_TOKEN',
  'CONTENTFUL_TAG',
  'CONTENTFUL_GRAPHQL_HOST',
]

function checkSettings(values) {
  const faults = Object.entries({ ...settings, ...nativeSettings }).flatMap(([key, fits]) =>
    values[key] && !fits(values[key]) ? [`${key} is "${values[key]}", but must be ${fits.expected}.`] : [],
  )
  const expected = isForPhones ? [...needed, ...Object.keys(nativeSettings)] : needed
  const missing = values.BUILD_MODE === 'release' ? expected.filter(key => !values[key]) : []
  return [...faults, ...missing.map(key => `${key} is missing, and a release build needs it.`)]
}

function writeSettings() {
  const defaults = { TENANT_NAME: 'VelmoraNL', BUILD_MODE: 'debug' }
  const keys = Object.keys({ ...settings, ...nativeSettings })
  const values = Object.fromEntries(keys.map(key => [key, process.env[key] || defaults[key] || '']))
  const faults = checkSettings(values)
  if (faults.length) {
    console.error(`The build settings are wrong:\n  ${faults.join('\n  ')}\n.env.example explains each of them.`)
    process.exit(1)
  }
  const file = `${__dirname}/.generated/settings.ts`
  const content = `export default ${JSON.stringify(values, Object.keys(settings), 2)}\n`
  mkdirSync(`${__dirname}/.generated`, { recursive: true })
  if (!existsSync(file) || readFileSync(file, 'utf8') !== content) writeFileSync(file, content)
  return values
}

/** Writes the settings too, but first takes from .env what the environment doesn't set. */
function loadSettings() {
  if (existsSync(`${__dirname}/.env`)) process.loadEnvFile(`${__dirname}/.env`)
  return writeSettings()
}

module.exports = { names, TENANTS, writeSettings, loadSettings }
if (require.main === module) loadSettings()
