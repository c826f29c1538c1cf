// The native side of the libraries that the app stands on. Runs after native.js, in the same realm.

// --- Animations: values stay where they begin

const same = value => value
globalThis.__serializer = same
globalThis._getAnimationTimestamp = () => Date.now()
globalThis.UpdatePropsManager = { update() {} }
globalThis.__workletsModuleProxy = anything({ createShareable: () => ({}) }, method =>
  method.startsWith('create') ? {} : undefined,
)
globalThis.__reanimatedModuleProxy = anything({
  registerEventHandler: () => 1,
  subscribeForKeyboardEvents: () => 1,
  registerSensor: () => -1,
})

// --- Storage and style sheets

const themes = {}
let themeName
const window = {
  hasAdaptiveThemes: false,
  colorScheme: 'light',
  contentSizeCategory: 'Medium',
  insets: { top: 24, left: 0, right: 0, bottom: 16, ime: 0 },
  pixelRatio: 3,
  fontScale: 1,
  rtl: false,
  isLandscape: false,
  isPortrait: true,
  navigationBar: { width: 390, height: 16 },
  statusBar: { width: 390, height: 24 },
  screen: { width: 390, height: 844 },
}
const getTheme = (name = themeName) => themes[name] ?? Object.values(themes)[0] ?? {}
function applyVariants({ variants = {}, compoundVariants = [], ...style }, chosen) {
  for (const [name, options] of Object.entries(variants))
    Object.assign(style, options[chosen[name] ?? 'default'] ?? options.default)
  for (const { styles, ...when } of compoundVariants)
    if (Object.entries(when).every(([name, value]) => String(chosen[name]) === String(value)))
      Object.assign(style, styles)
  return style
}
function createStyleSheet(source) {
  let chosen = {}
  const read = () => (typeof source === 'function' ? source(getTheme(), window) : source)
  const sheet = { useVariants: variants => void (chosen = variants ?? {}) }
  for (const name of Object.keys(read())) {
    const get = () => {
      const style = read()[name]
      return typeof style === 'function'
        ? (...words) => applyVariants(style(...words), chosen)
        : applyVariants(style, chosen)
    }
    Object.defineProperty(sheet, name, { enumerable: true, get })
  }
  return sheet
}
const stores = {}
function openStore({ id = 'default' } = {}) {
  const values = (stores[id] ??= new Map())
  const listeners = new Set()
  const change = key => listeners.forEach(listener => listener(key))
  const read = type => key => (typeof values.get(key) === type ? values.get(key) : undefined)
  return anything({
    id,
    set: (key, value) => (values.set(key, value), change(key)),
    getString: read('string'),
    getNumber: read('number'),
    getBoolean: read('boolean'),
    contains: key => values.has(key),
    remove: key => (change(key), values.delete(key)),
    getAllKeys: () => [...values.keys()],
    clearAll: () => values.clear(),
    addOnValueChangedListener: listener => (listeners.add(listener), { remove: () => listeners.delete(listener) }),
  })
}
globalThis.hybridObjects = {
  MMKVPlatformContext: () => ({ getBaseDirectory: () => '/data' }),
  MMKVFactory: () => anything({ createMMKV: openStore, defaultMMKVInstanceId: 'default' }),
  // An animation without a file counts as failed.
  RiveFileFactory: () => anything({ fromURL: async () => anything() }),
  UnistylesStyleSheet: () =>
    anything({
      create: createStyleSheet,
      configure({ themes: given, settings }) {
        Object.assign(themes, given)
        themeName = typeof settings?.initialTheme === 'function' ? settings.initialTheme() : settings?.initialTheme
      },
      hairlineWidth: 0.33,
      addChangeListener: () => () => {},
    }),
  UnistylesRuntime: () =>
    anything({
      ...window,
      miniRuntime: window,
      orientation: 'portrait',
      getTheme,
      setTheme: name => void (themeName = name),
      updateTheme: (name, change) => void (themes[name] = change(themes[name])),
      createHybridStatusBar: () => anything({ width: 390, height: 24 }),
      createHybridNavigationBar: () => anything({ width: 390, height: 16 }),
    }),
}

// --- Expo's modules

class EventEmitter {
  addListener(name, listener) {
    const all = ((this.heard ??= {})[name] ??= new Set())
    all.add(listener)
    return { remove: () => all.delete(listener) }
  }
  removeListener(name, listener) {
    this.heard?.[name]?.delete(listener)
  }
  removeAllListeners(name) {
    delete this.heard?.[name]
  }
  emit(name, ...words) {
    this.heard?.[name]?.forEach(listener => listener(...words))
  }
  listenerCount(name) {
    return this.heard?.[name]?.size ?? 0
  }
}
class SharedObject extends EventEmitter {
  release() {}
}
class NativeResponse extends SharedObject {
  /** An answer that breaks off has its status and headers by then. */
  #read() {
    if (this.answer.isCut) throw new Error('unexpected end of stream')
    return this.answer.text
  }
  #encode = () => new TextEncoder().encode(this.#read())
  get status() {
    return this.answer.status
  }
  get url() {
    return this.answer.url
  }
  get _rawHeaders() {
    return this.answer.headers
  }
  statusText = ''
  redirected = false
  bodyUsed = false
  text = async () => this.#read()
  arrayBuffer = async () => this.#encode().buffer
  startStreaming = async () => this.#encode()
  cancelStreaming() {}
}
class NativeRequest extends SharedObject {
  constructor(response) {
    super()
    this.response = response
  }
  async start(url, { method, headers = [] }, body) {
    this.response.answer = await request(method, url, headers, body)
    return this.response
  }
  cancel() {}
}
const expoModules = {
  ExpoFetchModule: { NativeRequest, NativeResponse },
  ExponentConstants: {
    manifest: '{"name":"app","slug":"app","version":"3.34.0"}',
    executionEnvironment: 'bare',
    statusBarHeight: 24,
    systemFonts: [],
  },
  ExpoLocalization: {
    getLocales: () => [{ languageTag: 'en-GB', languageCode: 'en', regionCode: 'GB', textDirection: 'ltr' }],
    getCalendars: () => [{ timeZone: 'Europe/Brussels', uses24hourClock: true }],
  },
  ExpoApplication: { applicationId: 'com.example.casino', nativeApplicationVersion: '3.34.0', nativeBuildVersion: '1' },
  ExpoFontLoader: { getLoadedFonts: () => [] },
  LaunchArguments: { extras: {} },
}
const ownModules = /^(ZendeskMessaging|Microblink)$/
const makeExpoModule = name =>
  new Proxy(Object.assign(new SharedObject(), expoModules[name]), {
    get(target, key) {
      if (key in target || isHidden(key)) return target[key]
      if (/^[A-Z]/.test(key)) {
        // A class of native objects, such as a video player.
        return (target[key] = class extends SharedObject {
          constructor() {
            super()
            return anything(this)
          }
        })
      }
      const isLate = key.endsWith('Async') || ownModules.test(name)
      return (target[key] = () => (isLate ? Promise.resolve(null) : undefined))
    },
  })
const made = {}
globalThis.expo = {
  EventEmitter,
  NativeModule: SharedObject,
  SharedObject,
  SharedRef: SharedObject,
  modules: new Proxy(
    {},
    {
      get: (_, name) =>
        typeof name === 'symbol' || absent.has(name) ? undefined : (made[name] ??= makeExpoModule(name)),
      has: () => true,
    },
  ),
  uuidv4: () => 'id',
  uuidv5: () => 'id',
  getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
  expoModulesCoreVersion: { version: '57.0.0', major: 57, minor: 0, patch: 0 },
  cacheDir: '/cache/',
  documentsDir: '/documents/',
}
