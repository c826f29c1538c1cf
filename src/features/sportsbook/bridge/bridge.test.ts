import { act, renderHook } from '@testing-library/react-native'
import { createContext, runInContext } from 'node:vm'
import type { WebViewHandle } from '@/common/WebView'
import { type AltenarSelection, useAltenarBridgeStore } from '../useAltenarBridgeStore'
import type { AltenarLayout } from '../useAltenarLayout'
import { useAltenarLayoutSync } from './useAltenarLayoutSync'
import { useAltenarPendingEventPropagation } from './useAltenarPendingEventPropagation'
import { useAltenarSelectionPropagation } from './useAltenarSelectionPropagation'

/** A web view whose page does run what the app sends; a new one starts with each load. */
function createWebView() {
  const widget = { toggleSelections: jest.fn(), set: jest.fn() }
  const qvApplyLayout = jest.fn()
  const messages: string[] = []
  let page: object
  function load(hasWidget = true) {
    const window = {
      qvApplyLayout,
      altenarWSDK: hasWidget ? widget : undefined,
      ReactNativeWebView: { postMessage: (text: string) => messages.push(JSON.parse(text).event) },
    }
    page = createContext({ window })
  }
  load()
  const injectJavaScript = (script: string) => {
    try {
      expect(runInContext(script, page)).toBe(true)
    } catch (error) {
      if ((error as Error).name !== 'TypeError') throw error
    }
  }
  const ref = { current: { injectJavaScript, reload: () => {}, remount: () => {} } satisfies WebViewHandle }
  return { ref, load, widget, qvApplyLayout, messages }
}

const store = useAltenarBridgeStore.getState
const toSelection = (id: number) =>
  ({ odd: { id, name: '</script>' }, event: { id: 1 } }) as unknown as AltenarSelection

afterEach(() => {
  store().acknowledgeSelectionDelivery()
  store().acknowledgePendingEventDelivery()
})

test('a bet that is sent again before its receipt has come is put on the slip once', () => {
  const { ref, widget, messages } = createWebView()
  const { result } = renderHook(() => useAltenarSelectionPropagation(ref))
  act(() => store().toggleSelection(toSelection(1)))
  result.current.tryFlushSelection()
  expect(widget.toggleSelections.mock.calls).toEqual([[{ selections: [toSelection(1)] }]])
  expect(messages).toEqual(['qv-altenarSelectionBridge-delivered'])

  // Pressed again later, the same bet comes off the slip.
  act(() => store().acknowledgeSelectionDelivery())
  act(() => store().toggleSelection(toSelection(1)))
  expect(widget.toggleSelections).toHaveBeenCalledTimes(2)
})

test('a bet waits for a page that has the widget; the newest one counts', () => {
  const { ref, load, widget, messages } = createWebView()
  load(false)
  store().toggleSelection(toSelection(1))
  const { result } = renderHook(() => useAltenarSelectionPropagation(ref))
  act(() => store().toggleSelection(toSelection(2)))
  expect(messages).toEqual([])

  load()
  result.current.tryFlushSelection()
  expect(widget.toggleSelections.mock.calls).toEqual([[{ selections: [toSelection(2)] }]])
})

test('a match opens once the router of this page is there, also where it comes before the page has ended loading', () => {
  const { ref, widget, messages } = createWebView()
  const { result } = renderHook(() => useAltenarPendingEventPropagation(ref))
  act(() => result.current.onRouterLoad())
  act(() => result.current.onLoadStart())
  act(() => store().setPendingEvent({ eventId: 7, sportId: 66 }))
  expect(widget.set).not.toHaveBeenCalled()

  act(() => result.current.onRouterLoad())
  expect(widget.set.mock.calls).toEqual([[{ page: 'event', eventId: 7, sportId: 66 }]])
  expect(messages).toEqual(['qv-altenarEventBridge-delivered'])
})

test('a changed look reaches the open page in place, and only what has changed', () => {
  const { ref, qvApplyLayout } = createWebView()
  const light = {
    themeName: 'light',
    cssVariables: { '--qv-inset-left': '0px' },
    banners: [],
  } as unknown as AltenarLayout
  const { result, rerender } = renderHook(
    ({ layout }: { layout: AltenarLayout }) => useAltenarLayoutSync(ref, layout, true),
    {
      initialProps: { layout: light },
    },
  )
  // What changes while the page loads follows at its end.
  const dark = { ...light, themeName: 'dark' } as const
  act(() => result.current.onLoadStart())
  rerender({ layout: dark })
  expect(qvApplyLayout).not.toHaveBeenCalled()
  expect(result.current.htmlLayout).toBe(light)
  act(() => result.current.onLoadEnd())
  expect(qvApplyLayout.mock.calls).toEqual([[{ themeName: 'dark' }]])

  const turned = { ...dark, cssVariables: { ...dark.cssVariables, '--qv-inset-left': '40px' } }
  rerender({ layout: turned })
  expect(qvApplyLayout).toHaveBeenLastCalledWith({ cssVariables: turned.cssVariables })

  // A fresh page has it in its text.
  act(() => result.current.refreshHtmlLayout())
  expect(result.current.htmlLayout).toBe(turned)
  act(() => result.current.onLoadStart())
  act(() => result.current.onLoadEnd())
  expect(qvApplyLayout).toHaveBeenCalledTimes(2)
})
