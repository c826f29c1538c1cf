import type { View } from 'react-native'

/** For the view around a password field. A phone keeps what is typed to itself. */
export const hideFieldValue = (_container: View | null) => {}
