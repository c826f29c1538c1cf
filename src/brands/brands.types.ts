import type { ELanguage } from '@/base/enums'

/** What the app asks about a brand. Every brand answers all of it, so that a new one can't inherit by accident. */
export type Brand = {
  /**
   * The language until the player chooses one, if the app has no texts in the device's language. It also replaces texts
   * that are missing in another language.
   */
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
  /** Whether the sportsbook shows a bar with the time of day and the time since the login. */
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
  /** The ending of the text keys for free bets: with "NL" the texts say "free bets", without it "extra bets". */
  freeBetsWording: 'NL' | ''
  /** Whether each deposit is also reported to analytics as an event with the name "Deposit". */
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
  /** Whether the cards of wins show the Velmora star. `hasVoucherStar` is the same for vouchers. */
  hasWinStar: boolean
  hasVoucherStar: boolean
  jackpotArt: 'velmora' | 'pellizo' | 'orlenda'
  /** How much the ground of a jackpot is darkened below its texts. */
  jackpotShade: number
}
