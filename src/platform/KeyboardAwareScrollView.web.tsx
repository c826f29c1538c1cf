import { type Ref, useEffect, useImperativeHandle, useRef } from 'react'
import { ScrollView, type ScrollViewProps } from 'react-native'
import { getElementName } from './getElementName.web'

type KeyboardAwareScrollViewProps = ScrollViewProps & { ref?: Ref<ScrollView> }

const STOPS = 'a[href], button, input, textarea, select, iframe, [tabindex="0"]'

/** Keys scroll what the focus is in. Where there are only words to read, the view itself takes it. */
function keepReachable(view: HTMLElement) {
  const update = () => {
    if (view.querySelector(STOPS)) {
      for (const name of ['tabindex', 'role', 'aria-label']) view.removeAttribute(name)
    } else Object.assign(view, { tabIndex: 0, role: 'group', ariaLabel: getElementName(view) })
  }
  update()
  const observer = new MutationObserver(update)
  observer.observe(view, { childList: true, subtree: true })
  return () => observer.disconnect()
}

/**
 * The browser itself scrolls the focused field into view. It tells of no drags, so a turn of the wheel or a moving
 * finger counts as one.
 */
export function KeyboardAwareScrollView({ ref, onScrollBeginDrag, ...rest }: KeyboardAwareScrollViewProps) {
  const view = useRef<ScrollView>(null)
  useImperativeHandle(ref, () => view.current!, [])
  useEffect(() => keepReachable(view.current as unknown as HTMLElement), [])

  const drags: object = { onWheel: onScrollBeginDrag, onTouchMove: onScrollBeginDrag }
  return <ScrollView ref={view} {...rest} {...(onScrollBeginDrag && drags)} />
}

export const SheetScrollView = KeyboardAwareScrollView

/** A browser keeps its keyboard outside of the page. */
export const useIsKeyboardOpen = () => false
