import { useState } from 'react'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { IconButton } from '@/design-system/atoms/IconButton'
import { INPUT_FONT_STYLE, INPUT_PADDING_GRIDSIZE } from '@/design-system/hooks/useInputStyle'
import { IconSource } from '@/design-system/icons'
import { useTranslation } from '@/i18n/useTranslation'
import { hideFieldValue } from '@/platform/hideFieldValue'
import { TextInput, type TextInputProps } from './TextInput'

/** A field that hides what is typed until its button is pressed. */
export function PasswordInput({ style, ...rest }: TextInputProps) {
  const { t } = useTranslation()
  const [isHidden, setIsHidden] = useState(true)

  return (
    <View ref={hideFieldValue}>
      <TextInput
        autoCapitalize="none"
        autoCorrect={false}
        {...rest}
        accessibilityValue={undefined}
        secureTextEntry={isHidden}
        style={[styles.field, style]}
      >
        <IconButton
          testID="PasswordIconButton"
          source={isHidden ? IconSource.Eye : IconSource.EyeSlash}
          accessibilityLabel={isHidden ? t('common.controls.showPassword') : t('common.controls.hidePassword')}
          onPress={() => setIsHidden(!isHidden)}
          style={styles.button}
        />
      </TextInput>
    </View>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  field: { paddingRight: gridSize(5.5) },
  button: {
    position: 'absolute',
    right: gridSize(0.5),
    top: gridSize(INPUT_PADDING_GRIDSIZE) + (INPUT_FONT_STYLE.lineHeight - gridSize(5)) / 2,
  },
}))
