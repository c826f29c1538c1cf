import { toScriptValue } from '@/base/pageValues'
import { APPLY_LAYOUT_FUNCTION } from '../bridge/PostEvent'
import type { AltenarLayout } from '../useAltenarLayout'
import { ALTENAR_FOOTER_IFRAME_ID, AppearanceAttribute } from './pageElements'

/** Follows the app's layout in place. The widget takes its part of it only once its router has loaded. */
export const buildLayoutScript = ({ themeName, behindMs }: AltenarLayout) => `
let currentThemeName = ${toScriptValue(themeName)}
let clockBehindMs = ${toScriptValue(behindMs)}
let isRouterLoaded = false
let pendingSdkLayout = {}

function flushPendingSdkLayout() {
  isRouterLoaded = true
  if (Object.keys(pendingSdkLayout).length) altenarWSDK.set(pendingSdkLayout)
  pendingSdkLayout = {}
}

window.${APPLY_LAYOUT_FUNCTION} = ({ cssVariables, bannerStyles, behindMs = clockBehindMs, ...sdkLayout }) => {
  clockBehindMs = behindMs
  const root = document.documentElement
  Object.entries(cssVariables || {}).forEach(([name, value]) => root.style.setProperty(name, value))
  if (bannerStyles) setBannerStyles(bannerStyles)
  if (sdkLayout.themeName) {
    currentThemeName = sdkLayout.themeName
    root.setAttribute('${AppearanceAttribute.Root}', currentThemeName)
    const footer = document.getElementById('${ALTENAR_FOOTER_IFRAME_ID}')
    footer.src = footer.src.replace(/theme=\\w+/, 'theme=' + currentThemeName)
  }
  pendingSdkLayout = { ...pendingSdkLayout, ...sdkLayout }
  if (isRouterLoaded) flushPendingSdkLayout()
}
`
