import { toAttributeValue } from '@/base/pageValues'
import { config } from '@/brands/config'
import { PostEvent } from '../bridge/PostEvent'
import type { BannerVariants } from '../sportbookBanners'
import { buildBannerScript } from './buildBannerScript'
import { buildFooterHtml } from './buildFooterHtml'
import { buildFooterScript } from './buildFooterScript'
import { buildLayoutScript } from './buildLayoutScript'
import { buildMessageListenerScript } from './buildMessageListenerScript'
import { buildOwnerScript } from './buildOwnerScript'
import { buildSessionTimerScript, type SessionTimes } from './buildSessionTimerScript'
import { buildSportsbookScript, type SportsbookScriptInputs } from './buildSportsbookScript'
import { LayoutCssVariable } from './LayoutCssVariable'
import { ALTENAR_SPORTBOOK_ID, AppearanceAttribute, gridSize } from './pageElements'

type AltenarHtmlInputs = SportsbookScriptInputs &
  SessionTimes & {
    variants: BannerVariants
    /** The text of the session timer's bar. */
    sessionTimer: string
    footerUrl: string
    /** Whose page it is; empty for visitors. */
    owner?: string
  }

const onlyIn = (appearance: string, other: string) =>
  `html[${AppearanceAttribute.Root}='${other}'] [${AppearanceAttribute.Only}='${appearance}']`

const postToAppScript = `
function postToApp(event, data) {
  if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(JSON.stringify({ event, ...data }))
}
if (!window.altenarWSDK) postToApp('${PostEvent.WidgetMissing}')
`

/** The page around the partner's widget. Any change of the HTML reloads it, so nothing in it may change by itself. */
export function buildAltenarHtml({ variants, sessionTimer, footerUrl, owner, ...inputs }: AltenarHtmlInputs) {
  const { themeName, cssVariables, bannerStyles } = inputs.htmlLayout
  const declarations = Object.entries(cssVariables).map(([name, value]) => `${name}: ${value};`)
  // The theme is that of the page's first layout, because the page itself applies later changes to its footer.
  const ownFooterUrl = footerUrl.replace(/theme=\w+/, `theme=${themeName}`)
  const inset = (side: LayoutCssVariable) => `calc(${gridSize(0.5)} + var(${side}))`
  return `<!DOCTYPE html>
<html ${AppearanceAttribute.Root}="${themeName}">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1 maximum-scale=1">
<title>${toAttributeValue(config.HOSTNAME)}</title>
<style>
:root { ${declarations.join(' ')} }
${onlyIn('dark', 'light')}, ${onlyIn('light', 'dark')} { display: none !important; }
</style>
</head>
<body style="margin: 0">
<div id="${ALTENAR_SPORTBOOK_ID}" style="
  min-height: var(${LayoutCssVariable.SportbookMinHeight});
  padding-top: ${gridSize()};
  padding-left: ${inset(LayoutCssVariable.InsetLeft)};
  padding-right: ${inset(LayoutCssVariable.InsetRight)};
  padding-bottom: ${gridSize()};
  background-color: var(${LayoutCssVariable.SportbookBackground});
"></div>
${buildFooterHtml(sessionTimer, ownFooterUrl)}
<script>${buildOwnerScript(owner)}</script>
<script id="alternar-widget" src="${toAttributeValue(config.ALTENAR_SCRIPT_SOURCE)}"></script>
<script>
${postToAppScript}
${buildBannerScript(variants, bannerStyles)}
${buildLayoutScript(inputs.htmlLayout)}
${buildFooterScript()}
${buildSportsbookScript(inputs)}
${buildMessageListenerScript()}
${buildSessionTimerScript(inputs)}
</script>
</body>
</html>`
}
