/*
 * Names the setting a player's session runs in, such as regulator, language, platform and device,
 * and the reasons why logging in, going on or playing is refused. The types are read from the
 * `members` results, as in the other enum lists. Refusals are split by where they arise: the
 * account as a whole, the permission to play, the portal login and the Auth0 API. The same
 * obstacle is spelled differently in each, so a value has to be looked up in the list it came
 * from.
 */
import { members } from './members'

/**
 * `Undefined` is a string, not the absence of a value: it is truthy and passes a check for null or
 * undefined.
 */
export const ERegulator = members('BGC', 'DGOJ', 'KSA', 'MGA', 'Undefined')
export type ERegulator = keyof typeof ERegulator

/**
 * Language codes in capitals, so `UK` is Ukrainian and not a country. Formatting is sensitive to
 * case: getNumberFormat looks up `PT` and `SQ` in capitals, while the separators of getDateOrder
 * are keyed in lower case, where `DE` would find no entry and get a slash.
 */
export const ELanguage = members(
  'BG',
  'DA',
  'DE',
  'EL',
  'EN',
  'ES',
  'FI',
  'FR',
  'ID',
  'IT',
  'NL',
  'NO',
  'PL',
  'PT',
  'RO',
  'RU',
  'SQ',
  'SV',
  'TH',
  'TR',
  'UK',
  'VI',
  'ZH',
)
export type ELanguage = keyof typeof ELanguage

export const EPlatformType = members('AndroidApp', 'iOSApp', 'MobileApp', 'Web')
export type EPlatformType = keyof typeof EPlatformType

export const EDeviceType = members('desktop', 'mobile', 'other', 'tablet')
export type EDeviceType = keyof typeof EDeviceType

export const EPushNotificationChannelType = members('FCM')
export type EPushNotificationChannelType = keyof typeof EPushNotificationChannelType

export const EAffiliateProvider = members('gamblingAffiliation', 'netRefer')
export type EAffiliateProvider = keyof typeof EAffiliateProvider

export const ELogoutMethod = members('Inactivity', 'UserAction')
export type ELogoutMethod = keyof typeof ELogoutMethod

export const EUnauthorizedReason = members('SessionNotFound')
export type EUnauthorizedReason = keyof typeof EUnauthorizedReason

/** What keeps the whole account from going on; the message of a 412 answer. */
export const EPreconditionType = members(
  'AccountClosed',
  'AccountInactive',
  'AccountLocked',
  'AntiForgeryCheckFailed',
  'FeatureNotEnabled',
  'GeoBlocked',
  'IPBlockedEnum',
  'LoginSessionLimitReached',
  'NeedsConsent',
  'RegulatorBlocked',
)
export type EPreconditionType = keyof typeof EPreconditionType

/**
 * The session limit is `LoginSessionLimitExceeded` here, `LoginSessionLimitReached` in
 * EPreconditionType and `UserExceededLoginSessionLimit` in EAuth0PortalLoginUnauthorizedType. The
 * catch-all is `UnknownReason`, not `Unknown`.
 */
export const EReasonNotAllowedToPlay = members(
  'AddressNotVerified',
  'BalanceLimitExceeded',
  'BankAccountNotVerified',
  'Closed',
  'Deceased',
  'EmailNotVerified',
  'IdentityNotVerified',
  'Inactive',
  'InRegulatorBlockedList',
  'Locked',
  'LoginSessionLimitExceeded',
  'NotOldEnough',
  'NotOldEnoughForSportsBetting',
  'NotOldEnoughToPlayCashGames',
  'PlayingBreak',
  'RegistrationNotFound',
  'SelfExcluded',
  'SessionLimitExceeded',
  'SportsBlacklisted',
  'Suspended',
  'UnderInvestigation',
  'UnknownReason',
)
export type EReasonNotAllowedToPlay = keyof typeof EReasonNotAllowedToPlay

/** `M` and `H` mark a player at risk. */
export const EMaskedAddictionClassification = members('H', 'M')
export type EMaskedAddictionClassification = keyof typeof EMaskedAddictionClassification

export const EIdentityProviderType = members('Database', 'ItsMe', 'Apple', 'Facebook', 'Google', 'Snapchat', 'Twitter')
export type EIdentityProviderType = keyof typeof EIdentityProviderType

/** Why the back end refused a login that the identity provider accepted. */
export const EAuth0PortalLoginUnauthorizedType = members(
  'Unknown',
  'NonWhitelistedSource',
  'MissingHeaders',
  'MissingClaimsInToken',
  'InvalidJwt',
  'UserLocked',
  'UserClosed',
  'UserExceededLoginSessionLimit',
  'UserGeoBlocked',
  'UserAuthorityBlocked',
  'OperatorError',
  'PlayingBreakNotAllowedOperatorError',
  'Inactivity',
  'IdVerificationOverDue',
  'ReopenableCloseAccount',
)
export type EAuth0PortalLoginUnauthorizedType = keyof typeof EAuth0PortalLoginUnauthorizedType

/**
 * One list for both Auth0 API enums below, so that they cannot drift apart. `as const` keeps the
 * literal strings: without it the array would be a `string[]`, and the spread would pass on no
 * individual names for the types to be built from.
 */
const auth0ApiErrorTypes = [
  'Unknown',
  'RequestBodyIncomplete',
  'InvalidJwt',
  'ConnectionNotDefined',
  'IdentityConflict',
  'WeakPassword',
  'UserHasNoDatabaseIdentity',
  'UserAlreadyHasDatabaseIdentity',
  'NationalNumberMismatch',
  'CriticalFieldsMismatch',
  'UserAttributesMismatch',
  'NonWhitelistedSource',
  'MissingClaimsInToken',
  'UnauthorizedAuth0',
  'UserNotFound',
  'AlreadyLinked',
  'FirstNameMismatch',
  'LastNameMismatch',
  'BirthDateMismatch',
  'SecondaryIdentityAlreadyHasPortalLink',
  'OverlappingConnections',
  'UserNotFoundOrStale',
  'AutoSyncEmailAlreadyUsed',
  'SyncEmailInternalUserNotFound',
  'UnsupportedExtenstionType',
  'InvalidMediaType',
  'LinkingOnlyAllowedWithClashingUser',
  'CannotUnlinkConnection',
] as const

export const EAuth0ApiUnauthorizedType = members(...auth0ApiErrorTypes)
export type EAuth0ApiUnauthorizedType = keyof typeof EAuth0ApiUnauthorizedType

/**
 * Has the same names as EAuth0ApiUnauthorizedType, and TypeScript compares unions by content, so
 * the compiler will not notice if one type is used for the other.
 */
export const EAuth0ApiBadRequestType = members(...auth0ApiErrorTypes)
export type EAuth0ApiBadRequestType = keyof typeof EAuth0ApiBadRequestType
