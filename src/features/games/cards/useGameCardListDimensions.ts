import { useGridDimensions } from '@/design-system/hooks/useGridDimensions'
import { type GameCardVariantName, isDetailedVariant } from './gameCardSizes'

/** The columns of a grid of game cards; a detailed card takes a row. */
export function useGameCardListDimensions(variant?: GameCardVariantName) {
  const { numColumns, itemWidth } = useGridDimensions()
  return { numColumns: isDetailedVariant(variant) ? 1 : numColumns, itemWidth }
}
