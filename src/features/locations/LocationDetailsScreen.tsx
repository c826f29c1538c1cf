import { useNavigation } from '@react-navigation/native'
import { ErrorStateActions } from '@/common/ErrorStateActions'
import { useGamblingHalls } from '@/core/contentful/useGamblingHalls'
import { goBackOrHome } from '@/core/screens/goBackOrHome'
import { useParams } from '@/core/screens/useParams'
import { ActivityIndicator } from '@/design-system/atoms/ActivityIndicator'
import { SafeAreaScrollView } from '@/design-system/components/SafeAreaScrollView'
import { useTranslation } from '@/i18n/useTranslation'
import { LocationDetails } from './LocationDetails'

export function LocationDetailsScreen() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { id } = useParams('LocationDetails')
  const { data: halls, isLoading, isError, refetch } = useGamblingHalls()
  const hall = isError ? undefined : halls?.find(item => item.gamblingHallId === id)

  return (
    <SafeAreaScrollView disableGutters edges={['left', 'right', 'bottom']}>
      {isLoading && <ActivityIndicator />}
      {!isLoading && !hall && (
        <ErrorStateActions
          header={t('locations.details.errorStateHeader')}
          informationText={t('locations.details.errorStateInformationText')}
          reload={refetch}
          goBack={() => goBackOrHome(navigation)}
        />
      )}
      {hall && <LocationDetails hall={hall} />}
    </SafeAreaScrollView>
  )
}
