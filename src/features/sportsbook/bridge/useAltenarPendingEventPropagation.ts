import { type RefObject, useEffect, useState } from 'react'
import { toScriptValue } from '@/base/pageValues'
import type { WebViewHandle } from '@/common/web-pages/WebView'
import { type AltenarPendingEvent, useAltenarBridgeStore } from '../useAltenarBridgeStore'
import { PostEvent } from './PostEvent'

const createScript = ({ eventId, sportId }: AltenarPendingEvent) => `(function () {
  window.altenarWSDK.set(${toScriptValue({ page: 'event', eventId, sportId })})
  if (window.ReactNativeWebView)
    window.ReactNativeWebView.postMessage('${JSON.stringify({ event: PostEvent.PendingEventBridgeDelivered, delivered: true })}')
})()
true`

/** Opens the event that waits in the store, once the widget can go to it. */
export function useAltenarPendingEventPropagation(webView: RefObject<WebViewHandle | null>) {
  const pendingEvent = useAltenarBridgeStore(state => state.pendingEvent)
  const [isRouterLoaded, setIsRouterLoaded] = useState(false)

  useEffect(() => {
    if (isRouterLoaded && pendingEvent) webView.current?.injectJavaScript(createScript(pendingEvent))
  }, [webView, isRouterLoaded, pendingEvent])

  return {
    isRouterLoaded,
    onRouterLoad: () => setIsRouterLoaded(true),
    // The router can be there before the page has ended loading.
    onLoadStart: () => setIsRouterLoaded(false),
  }
}
