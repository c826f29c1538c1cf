import { ScrollView } from 'react-native'

/** The browser itself scrolls the focused field into view. */
export const KeyboardAwareScrollView = ScrollView
