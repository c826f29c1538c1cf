import { useNavigation } from '@react-navigation/native'
import { MissingPage } from '@/common/reads/MissingPage'
import { ReadContent } from '@/common/reads/ReadContent'
import { useGamblingHalls } from '@/core/contentful/useGamblingHalls'
import { mapRead } from '@/core/reading/mapRead'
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
  const read = mapRead(useGamblingHalls(), halls => halls.find(({ gamblingHallId }) => gamblingHallId === id) ?? null)

  return (
    <SafeAreaScrollView disableGutters edges={['left', 'right', 'bottom']}>
      <ReadContent
        read={read}
        loader={<ActivityIndicator />}
        empty={<MissingPage />}
        failure={{
          header: t('locations.details.errorStateHeader'),
          informationText: t('locations.details.errorStateInformationText'),
          goBack: () => goBackOrHome(navigation),
        }}
      >
        {hall => <LocationDetails hall={hall} />}
      </ReadContent>
    </SafeAreaScrollView>
  )
}
