import { type ProvidersLayoutFragment, useProvidersParams } from '@/core/contentful'
import { ProvidersList } from '@/features/games/grids/ProvidersList'

export const ProvidersTab = ({ config }: { config: ProvidersLayoutFragment }) => (
  <ProvidersList isEmbedded params={useProvidersParams(config)} variant={config.variant} />
)
