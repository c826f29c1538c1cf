import { toAttributeValue, toScriptValue } from '@/base/pageValues'
import { config } from '@/brands/config'

export type CheckinSettings = { lang?: string; flowVariant: string; knownData: object }

/** The page that runs the provider's widget and passes on what it reports. Without the widget, the check ends with no result. */
export const createCheckinPage = ({ lang, flowVariant, knownData }: CheckinSettings) => `<!DOCTYPE html>
<html lang="en">
  <head>
    <meta charset="UTF-8">
    <meta name="viewport" content="width=device-width, initial-scale=1.0">
    <script>
      const report = message => window.ReactNativeWebView.postMessage(JSON.stringify(message))
      function onCheckinLoad(widget) {
        const settings = ${toScriptValue({ lang, flowVariant, knownData })}
        widget.settings.setVariant('new-idscan')
        widget.settings.setLang(settings.lang)
        widget.settings.setOCRFlowVariant(settings.flowVariant)
        widget.dataFlow.setKnownData(settings.knownData)
        widget.signUp.open()
        widget.dataFlow.setOnComplete(({ data }) => report({ type: 'onComplete', data }))
        widget.events.setOnCloseModule(() => report({ type: 'onCloseModule' }))
      }
    </script>
    <script async src="${toAttributeValue(config.CHECKIN_SCRIPT_SOURCE)}" onerror="report({ type: 'onComplete' })"></script>
  </head>
  <body></body>
</html>`
