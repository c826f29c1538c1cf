import type { TextInput, TextInputChangeEvent } from 'react-native'

/** Where a field's caret stands after a change. */
export const getCaret = ({ nativeEvent }: TextInputChangeEvent) =>
  // React Native's types leave it out.
  (nativeEvent as { selection?: { end: number } }).selection?.end ?? nativeEvent.text.length

export const setCaret = (field: TextInput | null, position: number) => field?.setSelection(position, position)
