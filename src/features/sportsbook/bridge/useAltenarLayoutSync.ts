import { type RefObject, useEffect, useEffectEvent, useRef, useState } from 'react'
import { toScriptValue } from '@/base/pageValues'
import type { WebViewHandle } from '@/common/web-pages/WebView'
import type { AltenarLayout } from '../useAltenarLayout'
import { APPLY_LAYOUT_FUNCTION } from './PostEvent'

/** What of a layout differs from another one, each part whole. */
const getChanges = (layout: AltenarLayout, shown: AltenarLayout) =>
  Object.entries(layout).filter(
    ([key, value]) => JSON.stringify(value) !== JSON.stringify(shown[key as keyof AltenarLayout]),
  )

/** Keeps an open page in line with the app's look. Its text holds the layout of the moment when it was first shown. */
export function useAltenarLayoutSync(
  webView: RefObject<WebViewHandle | null>,
  layout: AltenarLayout,
  isReady: boolean,
) {
  const [captured, setCaptured] = useState<AltenarLayout>()
  if (isReady && !captured) setCaptured(layout)
  const htmlLayout = captured ?? layout
  /** What the loaded page shows; nothing while it loads. */
  const shown = useRef<AltenarLayout>(undefined)

  function apply() {
    if (!shown.current || !webView.current) return
    const changes = getChanges(layout, shown.current)
    if (!changes.length) return
    const part = toScriptValue(Object.fromEntries(changes))
    webView.current.injectJavaScript(`window.${APPLY_LAYOUT_FUNCTION} && window.${APPLY_LAYOUT_FUNCTION}(${part});true`)
    shown.current = layout
  }
  const applyChange = useEffectEvent(apply)
  useEffect(() => applyChange(), [layout])

  return {
    htmlLayout,
    onLoadStart: () => {
      shown.current = undefined
    },
    onLoadEnd: () => {
      shown.current = htmlLayout
      apply()
    },
    /** Makes the next HTML of the page contain the current layout. */
    refreshHtmlLayout: () => setCaptured(undefined),
  }
}
