import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { chunk } from '@/core/base/chunk'
import { useLimitConfigurationsRead } from '@/core/limits/useLimitConfigurations'
import { useLimits } from '@/core/limits/useLimits'
import { Card } from '@/design-system/components/Card'
import { useTranslation } from '@/i18n/useTranslation'
import { ErrorState } from '../ErrorState'
import { limitOverviewEntries } from './limitOverviewEntries'

/** How much of each limit is used. */
export function LimitOverview() {
  const { t } = useTranslation()
  const { data: limitInfo, isLoadingError } = useLimits()
  const configurations = useLimitConfigurationsRead()
  const enabledTypes = configurations.data?.enabledLimitTypes ?? []

  if (isLoadingError || configurations.isLoadingError) {
    return (
      <ErrorState
        header={t('actionSheets.limitOverview.errorStateHeader')}
        informationText={t('actionSheets.limitOverview.errorStateInformationText')}
      />
    )
  }
  const rows = chunk(
    limitOverviewEntries.filter(({ type }) => enabledTypes.includes(type)),
    2,
  )
  return (
    <Card contentContainerStyle={styles.content}>
      {rows.map(row => (
        <View key={row[0]!.type} style={styles.row}>
          {row.map(({ type, Entry }) => (
            <Entry key={type} limitInfo={limitInfo} />
          ))}
        </View>
      ))}
    </Card>
  )
}

const styles = StyleSheet.create(({ color, spacing: { gridSize } }) => ({
  content: { gap: gridSize(2), padding: gridSize(), backgroundColor: color.surface.secondary },
  row: { flexDirection: 'row', gap: gridSize() },
}))
