import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { Progress } from '@/design-system/atoms/Progress'
import { Text } from '@/design-system/atoms/Text'
import { useTranslation } from '@/i18n/useTranslation'
import type { LimitOverviewEntry } from '@/store/operations/account'
import { getLimitUse } from './getLimitUse'

type LimitProgressContainerProps = LimitOverviewEntry & {
  label: string
  isLoading: boolean
  formatValue: (value: number) => string
}

/** The bar of a limit with its figures. While they load it says nothing: "no limit" would be wrong for many. */
export function LimitProgressContainer({
  label,
  currentValue,
  limitValue,
  isLoading,
  formatValue,
}: LimitProgressContainerProps) {
  const { t } = useTranslation()
  const used = currentValue ?? 0
  const { fill, type } = getLimitUse(used, limitValue)
  const text =
    typeof limitValue === 'number'
      ? `${formatValue(used)} / ${formatValue(limitValue)}`
      : t('actionSheets.limitOverview.noActiveLimitsLabel')

  return (
    <View style={styles.progress}>
      <Progress aria-label={label} progress={fill} type={type} />
      <Text.Body2>{isLoading ? ' ' : text}</Text.Body2>
    </View>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({ progress: { gap: gridSize(0.5) } }))
