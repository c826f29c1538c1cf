import { StyleSheet } from 'react-native-unistyles'
import { ErrorStateActions } from '@/common/reads/ErrorStateActions'
import { Card } from '@/design-system/components/Card'
import { useTranslation } from '@/i18n/useTranslation'
import { limitOverviewEntries } from './limitOverviewEntries'
import { useLimitOverview } from './useLimitOverview'

/** How much of each limit is used. */
export function LimitOverview() {
  const { t } = useTranslation()
  const { limits, enabledTypes, isError, refetch } = useLimitOverview()

  if (isError) {
    return (
      <ErrorStateActions
        header={t('actionSheets.limitOverview.errorStateHeader')}
        informationText={t('actionSheets.limitOverview.errorStateInformationText')}
        containerStyle={styles.failure}
        reload={refetch}
      />
    )
  }
  return (
    <Card contentContainerStyle={styles.content}>
      {limitOverviewEntries.map(
        ({ type, Entry }) => enabledTypes.includes(type) && <Entry key={type} limitInfo={limits} />,
      )}
    </Card>
  )
}

const styles = StyleSheet.create(({ color, spacing: { gridSize } }) => ({
  // Its button is as wide as the one below it.
  failure: { paddingHorizontal: 0 },
  content: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: gridSize(),
    rowGap: gridSize(2),
    padding: gridSize(),
    backgroundColor: color.surface.secondary,
  },
}))
