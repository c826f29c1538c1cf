import { useNavigation } from '@react-navigation/native'
import { StyleSheet } from 'react-native-unistyles'
import { EmptyState } from '@/common/EmptyState'
import { ErrorStateActions } from '@/common/ErrorStateActions'
import { useGamblingHalls } from '@/core/contentful/useGamblingHalls'
import { goBackOrHome } from '@/core/screens/goBackOrHome'
import { ActivityIndicator } from '@/design-system/atoms/ActivityIndicator'
import { SafeAreaList } from '@/design-system/atoms/SafeAreaList'
import { useGridDimensions } from '@/design-system/hooks/useGridDimensions'
import { useTranslation } from '@/i18n/useTranslation'
import { LocationCard } from './LocationCard'

export function LocationsOverviewScreen() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { data: halls, isLoading, isError, refetch } = useGamblingHalls()
  const { numColumns, itemWidth } = useGridDimensions({ maxCardWidth: 480, minNumColumns: 1 })

  function renderEmpty() {
    if (isLoading) return <ActivityIndicator />
    if (!isError) return <EmptyState title={t('locations.overview.emptyStateTitle')} />
    return (
      <ErrorStateActions
        header={t('locations.overview.errorStateHeader')}
        informationText={t('locations.overview.errorStateInformationText')}
        reload={refetch}
        goBack={() => goBackOrHome(navigation)}
        containerStyle={styles.error}
      />
    )
  }

  return (
    <SafeAreaList
      key={numColumns}
      numColumns={numColumns}
      data={halls}
      extraData={itemWidth}
      keyExtractor={hall => hall.gamblingHallId}
      renderItem={({ item }) => <LocationCard item={item} width={itemWidth} />}
      ListEmptyComponent={renderEmpty()}
    />
  )
}

const styles = StyleSheet.create(({ spacing }) => ({ error: { paddingVertical: spacing.gridSize(6) } }))
