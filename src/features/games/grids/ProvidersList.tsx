import { useNavigation } from '@react-navigation/native'
import { useConfiguration } from '@/core/contentful'
import type { GameStudio, GetGameGroupsParams } from '@/store/operations/games'
import { ImageCardList } from './ImageCardList'
import { ProviderImageCard } from './ProviderImageCard'
import { useGameStudios } from './useGameStudios'

type ProvidersListProps = { params?: GetGameGroupsParams; variant?: string | null; isEmbedded?: boolean }

const getKey = ({ urlName }: GameStudio) => urlName
const getSearchText = ({ name }: GameStudio) => name

export function ProvidersList({ params = {}, variant, isEmbedded }: ProvidersListProps) {
  const navigation = useNavigation()
  const { data: configuration } = useConfiguration()
  const read = useGameStudios(params)
  const filterLive = params.isLive ?? undefined

  return (
    <ImageCardList
      kind="providers"
      read={read}
      variant={variant ?? configuration?.providersCardsVariant}
      isEmbedded={isEmbedded}
      getKey={getKey}
      getSearchText={getSearchText}
      renderCard={(provider, look) => (
        <ProviderImageCard
          {...look}
          provider={provider}
          onPress={() => navigation.navigate('SearchGames', { filterLive, studios: [provider.urlName ?? ''] })}
        />
      )}
    />
  )
}
