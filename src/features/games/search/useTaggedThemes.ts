import { brand } from '@/brands/brand'
import { useGameThemes } from '../grids/useGameThemes'

/** The themes by whose tags the search can filter. */
export const useTaggedThemes = () =>
  useGameThemes({ useTags: true }, { staleTime: 1_000_000, enabled: brand.hasGameThemes })
