import { type ForwardedRef, type ReactNode, useState } from 'react'
// If `ScrollView` were imported by its name, it would be the one of Unistyles.
import * as ReactNative from 'react-native'

type Forwarding = { render: (props: object, ref: ForwardedRef<unknown>) => ReactNode }

/**
 * In a browser, a scroll view reports its element only to its first ref, but the removal of the element to its newest
 * ref. Unistyles creates a new ref in every render, and so would keep the elements of all closed screens. This makes
 * the scroll view keep its first ref.
 */
const scrollView = ReactNative.ScrollView as unknown as Forwarding
const { render } = scrollView
scrollView.render = function ScrollView(props, ref) {
  const [first] = useState(() => ref)
  return render(props, first)
}
