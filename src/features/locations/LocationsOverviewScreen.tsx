import { useNavigation } from '@react-navigation/native'
import { ReadList } from '@/common/reads/ReadList'
import { useGamblingHalls } from '@/core/contentful/useGamblingHalls'
import { goBackOrHome } from '@/core/screens/goBackOrHome'
import { useTranslation } from '@/i18n/useTranslation'
import { LocationCard } from './LocationCard'

export function LocationsOverviewScreen() {
  const { t } = useTranslation()
  const navigation = useNavigation()

  return (
    <ReadList
      read={useGamblingHalls()}
      getId={hall => hall.gamblingHallId}
      renderItem={(hall, width) => <LocationCard item={hall} width={width} />}
      empty={t('locations.overview.emptyStateTitle')}
      failure={{
        header: t('locations.overview.errorStateHeader'),
        informationText: t('locations.overview.errorStateInformationText'),
        goBack: () => goBackOrHome(navigation),
      }}
      maxCardWidth={480}
    />
  )
}
