import type { AppParamList } from '@/core/screens/AppStack'

type Parse = (text: string) => unknown
export type DeepLink = { route: keyof AppParamList; path: string; parse?: Record<string, Parse> }

const flag: Parse = text => text === 'true'
const dashList: Parse = text => text.split('-')
const number: Parse = text => Number(text)
const positive: Parse = text => (Number(text) > 0 && Number.isFinite(Number(text)) ? Number(text) : undefined)
export const parseIdList = (text: string) =>
  text
    .split(',')
    .filter(piece => piece.trim())
    .map(Number)
    .filter(id => !Number.isNaN(id))

const sortings = ['ReleaseDate', 'Alphabetical', 'Popularity', 'ListOrder']
const isLive = { isLive: flag }

/** Every address of the brand that opens a place in the app. A language may stand before each path. */
export const deepLinks: DeepLink[] = [
  { route: 'UnsubscribeEmail', path: 'unsubscribe/email' },
  { route: 'BankAccountVerificationWithBankStatus', path: 'verifications/bankaccounts' },
  { route: 'DepositStatus', path: 'transactions/deposits', parse: { depositSuccess: flag } },
  { route: 'DepositMethodSelection', path: 'money/:section?' },
  { route: 'WithdrawalMethodSelection', path: 'money/withdrawals' },
  { route: 'DepositAmountSelection', path: 'money/deposits/:id' },
  { route: 'PersonalInfoOverview', path: 'account/:section?' },
  { route: 'VerificationsOverview', path: 'account/verifications/:section?' },
  { route: 'BankAccountSelection', path: 'account/verifications/bank-account' },
  { route: 'SettingsOverview', path: 'account/settings/:section?' },
  { route: 'Notifications', path: 'account/settings/notifications' },
  { route: 'ChangeTheme', path: 'account/settings/change-theme' },
  { route: 'Password', path: 'account/settings/change-password' },
  { route: 'CloseAccount', path: 'account/settings/close-account' },
  { route: 'SocialAccounts', path: 'account/settings/social-accounts' },
  { route: 'AddressVerification', path: 'account/verifications/address' },
  { route: 'ResponsibleGamingOverview', path: 'account/responsible-gaming/:section?' },
  { route: 'BalanceLimits', path: 'account/responsible-gaming/balance-limit' },
  { route: 'DepositLimits', path: 'account/responsible-gaming/deposit-limit' },
  { route: 'SessionLimits', path: 'account/responsible-gaming/time-limit' },
  { route: 'NetDepositLimit', path: 'account/responsible-gaming/net-deposit-limit' },
  { route: 'PlayingBreak', path: 'account/responsible-gaming/playing-break' },
  { route: 'BoostsOverview', path: 'promotions/boosts' },
  { route: 'CashbackOverview', path: 'promotions/cashbacks' },
  { route: 'SportPromotionsOverview', path: 'promotions/sport' },
  { route: 'PlaythroughBonusOverview', path: 'promotions/playthrough-bonuses' },
  { route: 'FreeSpinsOverview', path: 'promotions/free-spins' },
  { route: 'Vouchers', path: 'promotions/vouchers' },
  { route: 'PromotionBundleOverview', path: 'promotions/promo-bundles' },
  { route: 'MissionsOverview', path: 'promotions/missions' },
  { route: 'BoosterPacksOverview', path: 'promotions/boosterPacks' },
  { route: 'PermissionsOverview', path: 'promotions/permissions' },
  { route: 'Gameplay', path: 'history/:section?' },
  { route: 'Transactions', path: 'history/transactions' },
  { route: 'PlayGame', path: 'game/:studioUrlName/:gameUrlName/:mode?' },
  { route: 'PlayLobby', path: 'lobby/:gameStudioUrlName/:gameLobbyUrlName' },
  { route: 'PlayTournament', path: 'fenrook-tournament' },
  { route: 'Vault', path: 'vault' },
  {
    route: 'SearchGames',
    path: 's',
    // The names of categories, studios and themes may contain the hyphens that separate them: the search tells them apart.
    parse: {
      gameIds: parseIdList,
      volatility: parseIdList,
      filterFeatured: flag,
      filterNew: flag,
      filterPopular: flag,
      filterLive: flag,
      filterHasJackpot: flag,
      filterExclusive: flag,
      autoFocus: flag,
      betAmountMin: positive,
      betAmountMax: positive,
      maxMultiplier: positive,
      sorting: text => (sortings.includes(text) ? text : undefined),
    },
  },
  { route: 'ProvidersGrid', path: 'providers', parse: isLive },
  { route: 'ThemesGrid', path: 'themes', parse: isLive },
  { route: 'CategoriesGrid', path: 'categories', parse: isLive },
  { route: 'Wins', path: 'winnings/:type', parse: { ...isLive, gameTypes: dashList } },
  { route: 'BlogOverview', path: 'blogs' },
  { route: 'BlogDetails', path: 'blogs/:blob' },
  { route: 'HelpOverview', path: 'help' },
  { route: 'HelpCategory', path: 'help/:path', parse: { path: segment => `help/${segment}` } },
  { route: 'LocationsOverview', path: 'locations' },
  {
    route: 'Root',
    path: ':urlIdentifier',
    parse: {
      eventId: number,
      sportId: number,
      championshipIds: parseIdList,
      champids: parseIdList,
      categoryIds: parseIdList,
    },
  },
]
