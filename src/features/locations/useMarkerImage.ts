import type { locationTypes } from '@/core/contentful/contentKinds'
import { useWebsiteAssets } from '@/core/contentful/useWebsiteAssets'

type HallType = (typeof locationTypes)[number]

/** The address of the picture that marks a kind of hall; an empty one while the site has none. */
export function useMarkerImage() {
  const { hallMarkerCasino, hallMarkerGrandCasino, hallMarkerBetShop } = useWebsiteAssets()
  const markers = { casino: hallMarkerCasino, 'grand casino': hallMarkerGrandCasino, betshop: hallMarkerBetShop }
  return (type: HallType) => markers[type]?.url ?? ''
}
