import { StyleSheet } from 'react-native-unistyles'
import { ErrorState } from '@/common/reads/ErrorState'
import { Card } from '@/design-system/components/Card'
import { useTranslation } from '@/i18n/useTranslation'
import { useLimitConfigurationsRead } from '../useLimitConfigurations'
import { useLimits } from '../useLimits'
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
  return (
    <Card contentContainerStyle={styles.content}>
      {limitOverviewEntries.map(
        ({ type, Entry }) => enabledTypes.includes(type) && <Entry key={type} limitInfo={limitInfo} />,
      )}
    </Card>
  )
}

const styles = StyleSheet.create(({ color, spacing: { gridSize } }) => ({
  content: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: gridSize(),
    rowGap: gridSize(2),
    padding: gridSize(),
    backgroundColor: color.surface.secondary,
  },
}))
