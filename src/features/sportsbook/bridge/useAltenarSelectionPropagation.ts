import { type RefObject, useEffect, useEffectEvent, useRef } from 'react'
import { toScriptValue } from '@/base/pageValues'
import type { WebViewHandle } from '@/common/web-pages/WebView'
import { type AltenarSelection, useAltenarBridgeStore } from '../useAltenarBridgeStore'
import { PostEvent } from './PostEvent'

/** A page takes each hand-over once, however often it is sent: a second time would take the bet off the slip again. */
const createScript = (selection: AltenarSelection, number: number) => `(function () {
  if (window.qvLastSelection === ${number}) return
  window.altenarWSDK.toggleSelections({ selections: [${toScriptValue(selection)}] })
  window.qvLastSelection = ${number}
  if (window.ReactNativeWebView)
    window.ReactNativeWebView.postMessage('${JSON.stringify({ event: PostEvent.SelectionBridgeDelivered, toggled: true })}')
})()
true`

/** Hands the bet that waits in the store to the widget's bet slip. */
export function useAltenarSelectionPropagation(webView: RefObject<WebViewHandle | null>) {
  const selection = useAltenarBridgeStore(state => state.selection)
  const handOver = useRef(0)

  function tryFlushSelection() {
    if (selection) webView.current?.injectJavaScript(createScript(selection, handOver.current))
  }
  const startHandOver = useEffectEvent(() => {
    handOver.current += 1
    tryFlushSelection()
  })
  useEffect(() => startHandOver(), [selection])

  return { tryFlushSelection }
}
