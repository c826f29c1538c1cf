import { useRef } from 'react'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import type { EUserLimitV2Period } from '@/base/enums'
import { format } from '@/base/format/format'
import { formatNumber } from '@/base/format/number'
import { uncapitalize } from '@/base/format/uncapitalize'
import { AmountInput } from '@/common/forms/AmountInput'
import { readAmount } from '@/common/forms/readAmount'
import { useDefaultValue } from '@/common/limits/useDefaultValue'
import { useUserLimitPeriodName } from '@/common/limits/useUserLimitPeriodName'
import { Typography } from '@/design-system/atoms/Typography'
import { Card } from '@/design-system/components/Card'
import type { TextInputProps } from '@/design-system/components/TextInput'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { useTranslation } from '@/i18n/useTranslation'

type MultiDepositLimitFieldProps = Pick<TextInputProps, 'ref' | 'onBlur' | 'returnKeyType' | 'onSubmitEditing'> & {
  period: EUserLimitV2Period
  /** 0 or nothing where none is set. */
  activeLimit?: number
  value: number | undefined
  /** Receives NaN while the text could mean two amounts. */
  onChangeAmount: (amount: number | undefined) => void
  error?: string
}

/** The limit in force of one period and the field for a new one. */
export function MultiDepositLimitField({
  period,
  activeLimit,
  value,
  onChangeAmount,
  error,
  ...input
}: MultiDepositLimitFieldProps) {
  const { t } = useTranslation()
  const { appLanguage } = useAppLanguage()
  const periodName = useUserLimitPeriodName(period)
  const defaultValue = useDefaultValue(period)
  const isInDoubt = useRef(false)

  return (
    <Card enableGutters contentContainerStyle={styles.card}>
      <Typography.Subtitle1 role="heading" style={styles.bold}>
        {t('profile.responsibleGaming.depositLimits.multiLimit.limitTitle', { period: periodName })}
      </Typography.Subtitle1>
      <View style={styles.active}>
        {activeLimit ? (
          <Typography.Display6>
            <Typography.Display6 style={styles.bold}>{format(activeLimit, appLanguage)}</Typography.Display6>
            {t(`profile.responsibleGaming.depositLimits.multiLimit.perPeriod.${uncapitalize(period)}`)}
          </Typography.Display6>
        ) : (
          <Typography.Display6>
            {t('profile.responsibleGaming.depositLimits.multiLimit.noActiveLimit')}
          </Typography.Display6>
        )}
      </View>
      <AmountInput
        {...input}
        value={Number.isNaN(value) ? undefined : value}
        // An empty field is not sent. NaN marks a text that could mean two amounts, so that the form can't be sent.
        onChange={({ nativeEvent }) => {
          isInDoubt.current = !!readAmount(nativeEvent.text, false).isRefused
        }}
        onChangeAmount={amount => onChangeAmount(isInDoubt.current ? NaN : amount)}
        label={t('profile.responsibleGaming.depositLimits.changeDepositLimitLabel', { period: periodName })}
        placeholder={formatNumber(activeLimit || defaultValue, appLanguage, { maximumFractionDigits: 2 })}
        error={error}
        helperText={error}
        containerStyle={styles.input}
      />
    </Card>
  )
}

const styles = StyleSheet.create(({ color, radius, spacing: { gridSize } }) => ({
  card: { gap: gridSize() },
  bold: { fontWeight: 'bold' },
  active: {
    paddingVertical: gridSize(),
    paddingHorizontal: gridSize(1.5),
    borderRadius: radius.sm,
    backgroundColor: color.surface.secondary,
  },
  input: { marginTop: gridSize(), marginBottom: 0 },
}))
