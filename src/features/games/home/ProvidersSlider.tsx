import { useNavigation } from '@react-navigation/native'
import { type ProvidersSliderFragment, useProvidersParams } from '@/core/contentful'
import { ProviderImageCard } from '@/features/games/grids/ProviderImageCard'
import type { GameStudio } from '@/store/operations/games'
import { useGameStudios } from '../grids/useGameStudios'
import { ImageCardsSlider, SLIDER_READ } from './ImageCardsSlider'
import type { SliderProps } from './SliderProps'

const getKey = ({ urlName }: GameStudio) => urlName

export function ProvidersSlider({ config, style }: SliderProps<ProvidersSliderFragment>) {
  const navigation = useNavigation()
  const params = useProvidersParams(config)
  const { providers } = useGameStudios(params, SLIDER_READ)
  const { name, variant } = config
  const filterLive = config.isLive ?? undefined

  return (
    <ImageCardsSlider
      config={config}
      items={providers}
      getKey={getKey}
      openAll={() => navigation.navigate('ProvidersGrid', { title: name ?? '', params, variant })}
      renderCard={(provider, look) => (
        <ProviderImageCard
          {...look}
          provider={provider}
          onPress={() => navigation.navigate('SearchGames', { filterLive, studios: [provider.urlName ?? ''] })}
        />
      )}
      style={style}
    />
  )
}
