import type { TextInput, TextInputChangeEvent } from 'react-native'

const toElement = (field: unknown) => field as HTMLInputElement | null

export const getCaret = ({ target, nativeEvent }: TextInputChangeEvent) =>
  toElement(target)?.selectionEnd ?? nativeEvent.text.length

export const setCaret = (field: TextInput | null, position: number) =>
  toElement(field)?.setSelectionRange(position, position)
