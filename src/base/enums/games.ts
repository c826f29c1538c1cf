import { members } from './members'

export const EContentType = members('All', 'Games', 'Sports')
export type EContentType = keyof typeof EContentType

/** In the order of the sort picker. */
export const EGameSortingType = members('ReleaseDate', 'Alphabetical', 'Popularity', 'ListOrder')
export type EGameSortingType = keyof typeof EGameSortingType

export const EGameLobbyType = members('all', 'live', 'virtualSports')
export type EGameLobbyType = keyof typeof EGameLobbyType

export const EGameLaunchType = members('html', 'url')
export type EGameLaunchType = keyof typeof EGameLaunchType

export const EMediaGalleryEntryType = members(
  'Unknown',
  'Template',
  'GameStudioImage',
  'GameThemeImage',
  'GameCategoryImage',
  'GameStudioLogo',
  'PaymentMethodImage',
  'PaymentMethodLogo',
  'GameBackground',
  'GameThumbnailSquare',
  'GameThumbnailPortrait',
  'GameThumbnailLandscape',
  'GameStudioLogoGrey',
  'GameStudioLogoWhite',
  'GameStudioLogoBlack',
  'GameStudioLogoColorLight',
  'GameStudioLogoColorDark',
  'BoostImage',
  'BonusImage',
  'MultiplierTournamentImage',
  'MultiplierTournamentBannerImage',
  'LoyaltyRankImage',
  'LoyaltyRankBackgroundImage',
  'ActionBundleImage',
  'LoyaltyCurrencyImage',
  'RiveAnimation',
  'PreviewVideo',
  'PromoPageIconImage',
  'FreeSpinImage',
  'BoosterPackImage',
  'CampaignTemplateImage',
  'LoyaltyShopItemImage',
  'GameLobbyImage',
  'PaymentMethodLogoGrey',
  'PaymentMethodLogoWhite',
  'PaymentMethodLogoBlack',
  'PaymentMethodLogoColorLight',
  'PaymentMethodLogoColorDark',
  'InKindPrizeImage',
  'GameStudioMiniLogoColorLight',
  'GameStudioMiniLogoColorDark',
  'PromotionThumbnailImage',
  'GameStudioLiveImage',
  'CashbackImage',
  'ProviderJackpotImage',
)
export type EMediaGalleryEntryType = keyof typeof EMediaGalleryEntryType

export const EOperatorJackpotType = members('bigDrop', 'mustDrop', 'timeDrop')
export type EOperatorJackpotType = keyof typeof EOperatorJackpotType
