import { useSafeAreaFrame } from 'react-native-safe-area-context'
import { useGridDimensions } from '@/design-system/hooks/useGridDimensions'
import { type GameCardVariantName, isDetailedVariant } from './gameCardSizes'

/** What a detailed card needs for its picture and its facts. */
const MIN_DETAILED_WIDTH = 360

/** The columns of a grid of game cards; a detailed card takes a phone's whole row. */
export function useGameCardListDimensions(variant?: GameCardVariantName) {
  const { width } = useSafeAreaFrame()
  const { numColumns, itemWidth } = useGridDimensions()
  const numDetailedColumns = Math.max(1, Math.floor(width / MIN_DETAILED_WIDTH))
  return { numColumns: isDetailedVariant(variant) ? numDetailedColumns : numColumns, itemWidth }
}
