import { Hono } from 'hono'
import type { BoosterPackCard, BoosterPackEntry } from '@/store/booster-pack-client/operations'
import type { UnixSeconds } from '@/store/records/common'
import { addCash } from './addCash'
import { type PackDesign, type PackPrize, packDesigns } from './animations/packDesigns'
import { getAnimationAddress } from './animations/parts'
import type { BoosterPackEnv } from './boosterPackService'
import type { Player } from './players'
import { giveReward } from './promotions/giveReward'
import { DAY, HOUR, inSeconds, MINUTE } from './promotions/parts'

type PlayerPack = {
  id: number
  design: keyof typeof packDesigns
  /** How the app talks to its animation: by a view model, or else by inputs and events. */
  isBound: boolean
  /** Has no animation. */
  isPlain?: boolean
  /** The index of the prize in the list of prizes of its design. */
  prize: number
  expirationDate: UnixSeconds
  claimDate?: UnixSeconds
}

let lastId = 700
const create = (pack: Pick<PlayerPack, 'design'> & Partial<PlayerPack>): PlayerPack => ({
  id: ++lastId,
  isBound: true,
  prize: 0,
  expirationDate: inSeconds(7 * DAY),
  ...pack,
})

/** The booster pack of a player: some to open, one that came too late, and opened ones. */
export const createBoosterPacksState = () => ({
  packs: [
    create({ design: 'treasure', prize: 1, expirationDate: inSeconds(2 * DAY + 5 * HOUR) }),
    create({ design: 'champions', prize: 1, isBound: false, expirationDate: inSeconds(9 * HOUR) }),
    create({ design: 'lucky', expirationDate: inSeconds(-20 * MINUTE) }),
    ...[
      { design: 'lucky', prize: 1 } as const,
      { design: 'treasure', prize: 0 } as const,
      { design: 'champions', prize: 2, isBound: false } as const,
      { design: 'champions', prize: 0 } as const,
      { design: 'lucky', prize: 3 } as const,
      { design: 'treasure', prize: 2, isBound: false } as const,
    ].map((pack, index) => create({ ...pack, claimDate: inSeconds(-(index * 6 + 2) * DAY - index * 5 * HOUR) })),
  ],
})

/** Gives a player a pack to open, as a mission does. */
export function awardBoosterPack({ boosterPacks }: Player, pack: Parameters<typeof create>[0]) {
  const awarded = create(pack)
  boosterPacks.packs.unshift(awarded)
  return toEntry(awarded)
}

const isOver = ({ expirationDate }: PlayerPack) => expirationDate < inSeconds(0)
export const countBoosterPacks = ({ packs }: Player['boosterPacks']) =>
  packs.filter(pack => !pack.claimDate && !isOver(pack)).length

const translate = ([EN, FR, NL]: PackDesign['title']) => [
  { language: 'EN' as const, content: EN },
  { language: 'FR' as const, content: FR },
  { language: 'NL' as const, content: NL },
]
const toCard = ({ name, redirectUrl }: PackPrize, index: number): BoosterPackCard => ({
  id: index + 1,
  nameTranslations: translate(name),
  redirectUrl,
})

function toEntry({ id, design, isBound, isPlain, prize, expirationDate, claimDate }: PlayerPack): BoosterPackEntry {
  const { title, prizes } = packDesigns[design]
  const cardPool = prizes.map(toCard)
  const imageSourcePath = getAnimationAddress(`packs/${design}${isBound ? '' : '-classic'}`)
  return {
    id,
    nameTranslations: translate(title),
    renderMode: isBound ? 'RiveWithDataBinding' : 'Rive',
    riveAnimation: isPlain ? undefined : { imageItems: [{ extension: 'riv', imageSourcePath }] },
    expirationDate,
    claimDate,
    claimed: !!claimDate,
    cards: claimDate ? [cardPool[prize]!] : [],
    cardPool,
  }
}

export const boosterPackRoutes = () =>
  new Hono<BoosterPackEnv>()
    .get('/', context => {
      const { boosterPackStatus, pageSize = '50', pageNumber = '0' } = context.req.query()
      const isClaimed = boosterPackStatus === 'Claimed'
      const packs = context.var.player.boosterPacks.packs
        .filter(({ claimDate }) => !!claimDate === isClaimed)
        .toSorted((a, b) => (b.claimDate ?? 0) - (a.claimDate ?? 0))
      const start = Number(pageNumber) * Number(pageSize)
      return context.json({
        boosterPacks: packs.slice(start, start + Number(pageSize)).map(toEntry),
        pagingDetails: { currentPage: Number(pageNumber), pageSize: Number(pageSize), totalItems: packs.length },
      })
    })
    .post('/', async context => {
      const { player } = context.var
      const { boosterPackId } = await context.req.json()
      const pack = player.boosterPacks.packs.find(({ id }) => id === boosterPackId)
      const refuse = (type: string) => context.json({ type }, 400)
      if (!pack) return refuse('BoosterPackUndefined')
      if (pack.claimDate) return refuse('BoosterPackAlreadyClaimedByUser')
      if (isOver(pack)) return refuse('BoosterPackExpired')

      pack.claimDate = inSeconds(0)
      const { cash, reward }: PackPrize = packDesigns[pack.design].prizes[pack.prize]!
      if (cash) addCash(player, cash)
      if (reward) giveReward(player, reward)
      return context.json(toEntry(pack))
    })
