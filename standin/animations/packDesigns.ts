import type { EActionSubType } from '../../src/base/enums'

/** In the three languages of animations: English, French, Dutch. */
export type Words = readonly [EN: string, FR: string, NL: string]

export type PackPrize = {
  name: Words
  figure: string
  /** Paid when the pack is opened. */
  cash?: number
  reward?: EActionSubType
  redirectUrl?: string
}

export type PackDesign = {
  title: Words
  figure: string
  /** Light and dark shade of the room, and the pack's own colour. */
  colors: readonly [light: string, dark: string, pack: string]
  /** Every prize, in the order in which its animation counts them. */
  prizes: readonly PackPrize[]
}

const cash = (amount: number, figure = 'coin'): PackPrize => ({
  name: [`€ ${amount} cash`, `${amount} € en cash`, `€ ${amount} cash`],
  figure,
  cash: amount,
})
const freeSpins: PackPrize = {
  name: ['20 free spins', '20 tours gratuits', '20 gratis spins'],
  figure: 'seven',
  reward: 'AwardFreeSpins',
  redirectUrl: '/promotions/free-spins',
}
const boost: PackPrize = {
  name: ['A win boost', 'Un boost de gains', 'Een winstboost'],
  figure: 'rocket',
  reward: 'AwardBoost',
  redirectUrl: '/promotions/boosts',
}
const vaultTokens: PackPrize = {
  name: ['5 vault tokens', '5 jetons du coffre', '5 kluistokens'],
  figure: 'chips',
  reward: 'AwardVaultTokens',
}
const freeBet: PackPrize = {
  name: ['A free bet', 'Un pari gratuit', 'Een gratis weddenschap'],
  figure: 'ball',
  reward: 'AwardClaimableSportBonus',
  redirectUrl: '/promotions/sport',
}

export const packDesigns = {
  treasure: {
    title: ['Treasure pack', 'Pack trésor', 'Schatpakket'],
    figure: 'chest',
    colors: ['#ff9f5a', '#5a1238', '#c22f4e'],
    prizes: [cash(5), freeSpins, vaultTokens, cash(50, 'diamond')],
  },
  lucky: {
    title: ['Lucky pack', 'Pack chance', 'Gelukspakket'],
    figure: 'clover',
    colors: ['#7be495', '#0b3d45', '#1c8f63'],
    prizes: [cash(2), boost, freeSpins, cash(20, 'emerald')],
  },
  champions: {
    title: ['Champions pack', 'Pack des champions', 'Kampioenenpakket'],
    figure: 'trophy',
    colors: ['#7fb2ff', '#1a1250', '#4b3bd1'],
    prizes: [freeBet, cash(10), boost],
  },
} satisfies Record<string, PackDesign>
