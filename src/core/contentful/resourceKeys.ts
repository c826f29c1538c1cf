/** Codenames of the CMS's collections of named values. The hub's three have the hub's tag, all others the tenant's. */
export const ResourceType = {
  Jackpots: 'jackpotAssets',
  Emails: 'sesemails',
  ClubRank: 'clubRanks',
  CasinoPartners: 'casinoPartners',
  DravenaFooterLinks: 'dravenaFooterLinks',
  Boost: 'boostAssets',
  FinancialVerificationInfo: 'financialVerificationInfo',
  Permissions: 'permissions',
  SplashBanner: 'splashBannerAssets',
  ExploreGames: 'exploreGames',
  MultipleJackpots: 'multipleJackpotsAssets',
  GamesNavigationBackground: 'gamesNavigationBackground',
  FooterBackground: 'footerBackground',
  PortalHub: 'portal-hub',
  PortalHubHeroSection: 'portal-hub-hero-section',
  PortalHubNavigationCards: 'portal-hub-navigation-cards',
  Tournament: 'tournamentAssets',
} as const
export type ResourceType = (typeof ResourceType)[keyof typeof ResourceType]

// The keys within a collection.

export const BoostAssets = {
  MaxPayoutRewardIcon: 'boostMaxPayoutReward',
  MaxPayoutRewardIconAnimated: 'boostMaxPayoutRewardAnimated',
} as const

export const TournamentAssets = {
  FirstPlace: 'firstPlaceAsset',
  SecondPlace: 'secondPlaceAsset',
  ThirdPlace: 'thirdPlaceAsset',
} as const

export const SplashQuizAssets = {
  SplashBannerMobileRive: 'splashBannerMobileRive',
  SplashBannerDesktopRive: 'splashBannerDesktopRive',
} as const
/** Width over height, as the layout engine reads it. */
export const SPLASH_BANNER_MOBILE_ASPECT_RATIO = '385 / 61'
export const SPLASH_BANNER_DESKTOP_ASPECT_RATIO = '1'

export const MultipleJackpotsAssets = {
  MultipleJackpotsDesktopRive: 'multipleJackpotsDesktopRive',
  MultipleJackpotsMobileRive: 'multipleJackpotsMobileRive',
} as const

export const GamesNavigationBackgroundAssets = {
  GamesNavigationBackgroundMobile: 'gamesNavigationBackgroundMobile',
  GamesNavigationBackgroundDesktop: 'gamesNavigationBackgroundDesktop',
} as const

export const FooterBackgroundAssets = {
  FooterBackgroundMobile: 'footerBackgroundMobile',
  FooterBackgroundDesktop: 'footerBackgroundDesktop',
} as const

export const PortalHubResourceItem = {
  PortalHubBannerProfile: 'bannerProfile',
  PortalHubRichContent: 'portal-hub-rich-content',
  PortalHubCustomSeo: 'portal-hub-custom-seo',
  PortalHubName: 'portalHubName',
} as const

export const PortalHubHeroSectionResourceItem = {
  PortalHubHeroTitle: 'portalHubHeroTitle',
  PortalHubHeroBackgroundMobile: 'portalHubHeroBackgroundMobile',
  PortalHubHeroBackgroundDesktop: 'portalHubHeroBackgroundDesktop',
  PortalHubCasinoButtonAndroid: 'portalHubCasinoButtonAndroid',
  PortalHubCasinoButtoniOS: 'portalHubCasinoButtoniOS',
  PortalHubSportsButtonAndroid: 'portalHubSportsButtonAndroid',
  PortalHubSportsButtoniOS: 'portalHubSportsButtoniOS',
  PortalHubDiceButtonAndroid: 'portalHubDiceButtonAndroid',
  PortalHubDiceButtoniOS: 'portalHubDiceButtoniOS',
} as const

export const PortalHubNavigationCardsResourceItem = {
  PortalHubCasinoLogo: 'portalHubCasinoLogo',
  PortalHubCasinoButtonText: 'portalHubCasinoButtonText',
  PortalHubCasinoBackground: 'portalHubCasinoBackground',
  PortalHubCasinoBackgroundMobile: 'portalHubCasinoBackgroundMobile',
  PortalHubSportsLogo: 'portalHubSportsLogo',
  PortalHubSportsButtonText: 'portalHubSportsButtonText',
  PortalHubSportsBackground: 'portalHubSportsBackground',
  PortalHubSportsBackgroundMobile: 'portalHubSportsBackgroundMobile',
  PortalHubDiceLogo: 'portalHubDiceLogo',
  PortalHubDiceButtonText: 'portalHubDiceButtonText',
  PortalHubDiceBackground: 'portalHubDiceBackground',
  PortalHubDiceBackgroundMobile: 'portalHubDiceBackgroundMobile',
} as const
