import type { SportbookBannerFragment } from '@/core/contentful/documents/sliders'
import type { AltenarSelection } from '@/features/sportsbook/useAltenarBridgeStore'
import type { SportsData } from '@/store/operations/altenar'

/** The odds of one banner, and what a press puts on the bet slip. */
export type BannerSportInfo = {
  originalPrice?: number
  boostedPrice?: number
  oddId: number
  selection: AltenarSelection | null
}
type Banner = Pick<SportbookBannerFragment, 'altenarConfiguration'>

/** Whether a banner shows the odds of a match. */
export const isDynamicBanner = ({ altenarConfiguration }: Banner) => !!altenarConfiguration?.['qv-dynamic']

/** The partner's answer comes as text or already read. */
function parse(answer: SportsData | string | undefined): SportsData | undefined {
  if (typeof answer !== 'string') return answer
  try {
    return JSON.parse(answer) ?? undefined
  } catch {
    return undefined
  }
}

/** Finds a banner's boosted odd in the partner's answer; nothing when that lacks it. */
export function resolveBannerSportInfo(
  banner: Banner,
  answer: SportsData | string | undefined,
): BannerSportInfo | null {
  const data = parse(answer)
  const { eventId: wantedEvent, selectionId: wantedOdd } = banner.altenarConfiguration ?? {}
  if (!data?.betCards || !isDynamicBanner(banner) || !wantedEvent) return null

  const eventId = Number(wantedEvent)
  if (!Number.isFinite(eventId)) return null
  const selectionId = Number(wantedOdd ?? 0)
  const isOfEvent = ({ eventIds }: { eventIds?: number[] }) => !!eventIds?.includes(eventId)
  const card = data.betCards.find(each =>
    selectionId ? each.odds?.some(odd => odd.selectionId === selectionId) : isOfEvent(each),
  )
  const oddId = wantedOdd === undefined || wantedOdd === null ? card?.odds?.[0]?.selectionId : selectionId
  if (!card || !oddId) return null

  const { price: originalPrice, boostInfo } = card
  const boostedPrice = boostInfo?.price
  const odd = data.odds?.find(({ id }) => id === oddId)
  const event = data.events?.find(({ id }) => id === eventId)
  // If the card belongs to another match, its odds must not be put on the bet slip under the name of this match.
  if (!odd || !event || !boostedPrice || !isOfEvent(card))
    return { originalPrice, boostedPrice, oddId, selection: null }

  const selection: AltenarSelection = {
    odd: { ...odd, preBoostedPrice: originalPrice, price: boostedPrice },
    event,
    market: data.markets?.find(({ oddIds }) => oddIds?.includes(oddId)),
    sport: data.sports?.find(({ id }) => id === event.sportId),
    category: data.categories?.find(({ id }) => id === event.catId),
    championship: data.champs?.find(({ id }) => id === event.champId),
    competitors: data.competitors?.filter(({ id }) => event.competitorIds?.includes(id)) ?? [],
    widgetInfo: { widget: 101, page: 1, tabIndex: null, tipsterId: null, suggestionType: null },
  }
  return { originalPrice, boostedPrice, oddId, selection }
}
