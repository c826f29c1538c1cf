import { useImperativeHandle, useRef } from 'react'
import { type TextInput as NativeTextInput, View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { IconButton } from '@/design-system/atoms/IconButton'
import { IconSource } from '@/design-system/icons'
import { useTranslation } from '@/i18n/useTranslation'
import { TextInput, type TextInputProps } from './TextInput'

type SearchBarProps = TextInputProps & {
  /** Also without text, such as to leave the search. */
  shouldShowClearButton?: boolean
}

export function SearchBar({ ref, shouldShowClearButton, containerStyle, iconColor, style, ...rest }: SearchBarProps) {
  const { t } = useTranslation()
  const canClear = !!rest.value || !!shouldShowClearButton
  const field = useRef<NativeTextInput>(null)
  useImperativeHandle(ref, () => field.current!)

  function clear() {
    field.current?.clear()
    rest.onChangeText?.('')
    // The clear button had the focus and now disappears, so the field takes the focus.
    field.current?.focus()
  }

  return (
    <View style={styles.row}>
      <TextInput
        returnKeyType="search"
        prefix={IconSource.Search}
        {...rest}
        ref={field}
        iconColor={iconColor}
        containerStyle={[styles.field, containerStyle]}
        style={[canClear && styles.beforeButton, style]}
      />
      {canClear && (
        <IconButton
          source={IconSource.Close}
          size={20}
          color={iconColor}
          accessibilityLabel={t('common.controls.clear')}
          onPress={clear}
          style={styles.button}
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  row: { flexDirection: 'row', alignItems: 'center' },
  field: { flex: 1, marginBottom: 0 },
  beforeButton: { paddingRight: gridSize(5) },
  button: { position: 'absolute', right: 0 },
}))
