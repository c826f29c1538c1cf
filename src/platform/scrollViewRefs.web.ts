import { type ForwardedRef, type ReactNode, useState } from 'react'
// Named, it would be the one of Unistyles.
import * as ReactNative from 'react-native'

type Forwarding = { render: (props: object, ref: ForwardedRef<unknown>) => ReactNode }

/**
 * A browser's scroll view tells a ref of its element once, and the end of that to whichever ref is the newest by then.
 * Unistyles has a new one for each drawing, and would keep the elements of all closed screens: so the first one stays.
 */
const scrollView = ReactNative.ScrollView as unknown as Forwarding
const { render } = scrollView
scrollView.render = function ScrollView(props, ref) {
  const [first] = useState(() => ref)
  return render(props, first)
}
