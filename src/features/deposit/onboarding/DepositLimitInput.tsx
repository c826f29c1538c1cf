import { View } from 'react-native'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import type { EUserLimitV2Period } from '@/base/enums'
import { format } from '@/base/format/format'
import { formatNumber } from '@/base/format/number'
import { uncapitalize } from '@/base/format/uncapitalize'
import { AmountInput } from '@/common/forms/AmountInput'
import { useDefaultValue } from '@/common/limits/useDefaultValue'
import { IconSvg } from '@/design-system/atoms/IconSvg'
import { Pill } from '@/design-system/components/Pill'
import type { TextInputProps } from '@/design-system/components/TextInput'
import { IconSource } from '@/design-system/icons'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { useTranslation } from '@/i18n/useTranslation'

type DepositLimitInputProps = Pick<TextInputProps, 'error' | 'helperText' | 'onBlur' | 'onFocus'> & {
  period: EUserLimitV2Period
  value: number | undefined
  /** Receives what is typed as well as a chosen preset. */
  onChangeAmount: (amount: number | undefined) => void
  /** Amounts to choose from, in euro. */
  presets: readonly number[]
  arePresetsVisible: boolean
}

/** The field for a deposit limit, with amounts to choose from. */
export function DepositLimitInput({
  period,
  value,
  onChangeAmount,
  presets,
  arePresetsVisible,
  ...rest
}: DepositLimitInputProps) {
  const { t } = useTranslation()
  const { appLanguage } = useAppLanguage()
  const { icon } = useUnistyles().theme.color
  const defaultValue = useDefaultValue(period)

  return (
    <View style={styles.column}>
      <AmountInput
        {...rest}
        label={t(`actionSheets.depositOnboarding.depositLimit.limitLabel.${uncapitalize(period)}`)}
        accessibilityLabel={t('actionSheets.depositOnboarding.depositLimit.inputAccessibilityLabel')}
        placeholder={formatNumber(defaultValue, appLanguage, { maximumFractionDigits: 0 })}
        value={value}
        onChangeAmount={onChangeAmount}
        style={styles.input}
        containerStyle={styles.container}
      >
        <IconSvg source={IconSource.Pencil} size={20} color={icon.tertiary} style={styles.pencil} />
      </AmountInput>
      {arePresetsVisible && presets.length > 0 && (
        <View style={styles.presets}>
          {presets.map(preset => (
            <Pill
              key={preset}
              bold
              label={format(preset, appLanguage, { maximumFractionDigits: 0 })}
              selected={preset === value}
              onPress={() => onChangeAmount(preset)}
              style={styles.preset}
            />
          ))}
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  column: { gap: gridSize(2) },
  container: { marginBottom: 0 },
  input: { paddingRight: gridSize(4.5) },
  pencil: { position: 'absolute', right: gridSize(), pointerEvents: 'none' },
  presets: { flexDirection: 'row', flexWrap: 'wrap', gap: gridSize() },
  preset: { flexGrow: 1 },
}))
