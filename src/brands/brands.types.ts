import type { ELanguage } from '@/store/enums'

/** What the app asks about a brand. Every brand answers all of it, so that a new one can't inherit by accident. */
export type Brand = {
  /** Until the player chooses, if the device's own language has no texts; also stands in for texts that another lacks. */
  language: ELanguage
  /** How it writes Dutch. */
  dutch: 'nl-BE' | 'nl-NL'
  /** The countries whose flags stand for these languages: Belgium speaks both. */
  languageFlags: { FR: 'Be' | 'Fr'; NL: 'Be' | 'Nl' }
  /** Where the app opens. */
  firstContext: 'casino' | 'sport'

  // What its licence or operator asks.
  /** The flows of the identity check for players who live in Belgium, and for all others. */
  identityFlows: { belgium: string; elsewhere: string }
  /** Where play time is shown in the time of one country, wherever the player is. */
  sessionTimerRegion: { locale: string; timeZone: string } | undefined
  /** Whether the sportsbook shows the time of day and of play. Elsewhere nothing would ever move the clock. */
  hasSportsbookTimer: boolean
  /** The country whose odds the sportsbook's partner lists. */
  oddsCountry: 'BE' | 'ES' | 'NL'
  /** Whether players see their limits after the login and each time they enter the sportsbook. */
  hasLimitOverview: boolean
  /** Whether support closes accounts, not the player alone. */
  isClosedBySupport: boolean
  canCancelBoosts: boolean
  canCancelMissions: boolean
  /** Elsewhere awards come without a claim. */
  canClaimFreeSpins: boolean
  /** The ending of the texts that may call free bets free. */
  freeBetsWording: 'NL' | ''
  /** Whether the operator's console also counts deposits as "Deposit". */
  hasDepositEvent: boolean
  /** Whether games can be searched by theme. */
  hasGameThemes: boolean
  featuredLabel: 'games.featuredLabel' | 'games.hotLabel'

  // Its looks; the colours are in src/theme.
  /** What it starts in until the player chooses: the device's light or dark look, or always the dark one. */
  startingLook: 'dark' | 'system'
  typeScale: 'openSans' | 'inter' | 'dmSans' | 'dmSansTight' | 'dmSansTightest'
  radius: Record<'brand' | 'stamp' | 'button' | 'switcher', number>
  /** Whether its primary buttons glow. */
  hasButtonGlow: boolean
  /** Whether game cards stand out from the ground by a border and a glow, with badges on their edge. */
  hasCardGlow: boolean
  hasLargeLogo: boolean
  /** Whether the tab bar has a button for the side menu. */
  hasNavigationSheet: boolean
  /** Whether the lobby begins on the brand's colours. */
  hasLobbyGradient: boolean
  /** Whether banners are as high as films, not a flat band. */
  hasHighBanners: boolean
  /** The star of one family of brands. */
  hasWinStar: boolean
  hasVoucherStar: boolean
  jackpotArt: 'velmora' | 'pellizo' | 'orlenda'
  /** How much the ground of a jackpot is darkened below its texts. */
  jackpotShade: number
}
