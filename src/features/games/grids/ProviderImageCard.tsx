import type { GameStudio } from '@/store/operations/games'
import { ImageCard, type ImageCardLook } from './ImageCard'

export const ProviderImageCard = ({ provider, ...look }: ImageCardLook & { provider: GameStudio }) => (
  <ImageCard
    {...look}
    title={provider.name ?? ''}
    imageUrl={provider.image?.imageSourcePath}
    thumbHash={provider.image?.thumbHash}
  />
)
