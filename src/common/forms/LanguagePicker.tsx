import type { StyleProp, ViewStyle } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import type { ELanguage } from '@/base/enums'
import { usePicker } from '@/common/sheets/usePicker'
import { IconSvg } from '@/design-system/atoms/IconSvg'
import { Pressable } from '@/design-system/atoms/Pressable'
import { Typography } from '@/design-system/atoms/Typography'
import { useTranslation } from '@/i18n/useTranslation'
import { useGetLanguages } from '@/store/api/localization'
import { LANGUAGE_FLAGS } from './languageFlags'

type LanguagePickerProps = {
  selectedValue?: ELanguage
  onValueChange: (language: ELanguage) => unknown
  /** Called before the list opens, for menus that must close first. */
  onPress?: () => void
  style?: StyleProp<ViewStyle>
}

/** The flag and code of a language; a press opens the list of all. */
export function LanguagePicker({ selectedValue, onValueChange, onPress, style }: LanguagePickerProps) {
  const { t } = useTranslation()
  const { data: languages, isError, refetch } = useGetLanguages({}, { query: { staleTime: 1_000_000 } })
  const options = languages?.map(({ language, description }) => ({
    label: description ?? '',
    value: language,
    icon: LANGUAGE_FLAGS[language],
  }))
  const open = usePicker({
    title: t('profile.languagePickerAccessibilityLabel'),
    options,
    reload: isError ? refetch : undefined,
    selectedValue,
    onValueChange: value => onValueChange(value as ELanguage),
  })
  if (!selectedValue) return null

  const flag = LANGUAGE_FLAGS[selectedValue]
  return (
    <Pressable
      accessibilityRole="spinbutton"
      accessibilityLabel={t('profile.languagePickerAccessibilityLabel')}
      accessibilityValue={{ text: options?.find(({ value }) => value === selectedValue)?.label }}
      onPress={() => {
        onPress?.()
        open()
      }}
      style={[styles.row, style]}
    >
      {flag && <IconSvg source={flag} />}
      <Typography.Display6>{selectedValue}</Typography.Display6>
    </Pressable>
  )
}

const styles = StyleSheet.create(({ spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.gridSize() },
}))
