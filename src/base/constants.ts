import { brand } from '@/brands/brand'
import { config } from '@/brands/config'

export const FORM_SHEETS_ANIMATION_TIMEOUT = 200
export const AUTH_NAVIGATION_TIMEOUT = 1000
/** How long the back end needs until a written read state shows in its lists. */
export const READ_REPLICA_SYNC_TIMEOUT = 1000

export const CURRENCY = 'EUR'
export const GENERIC_ERROR_TOAST_ID = 'GenericErrorToast'
export const SESSION_TIME_TOAST_ID = 'SessionTimeNotificationToast'
/** The toast about a lost connection. Messages about writes that fail meanwhile use its id too, and so replace it. */
export const NO_CONNECTION_TOAST_ID = 'NoInternetConnection'
export const CLIENT_ID = config.AUTH0_CLIENT_ID_ANDROID
export const DEFAULT_NAVIGATION_CONTEXT = brand.firstContext
export const SESSION_TIMER_REGION = brand.sessionTimerRegion

// Keys on the device.
export const LIMIT_OVERVIEW_STORE = 'limit-overview-store'
export const ONBOARDING_STORE = 'onboarding-store'
export const BONUS_STORE = 'bonus-store'
export const NAVIGATION_CONTEXT_STORE = 'navigation-context-store'
export const ONE_CLICK_DEPOSIT_STORE = 'one-click-deposit-store'
export const LOW_BALANCE_PROMPT_STORE = 'low-balance-prompt-store'
export const SESSION_LIMIT_STORE = 'session-limit-store'
export const SUPPORT_CHAT_PLAYER = 'support-chat-player'
export const DISMISSED_SYSTEM_MESSAGE = 'dismissed-system-message'
export const HAS_ADDED_PASSWORD = 'has-added-password'
export const LAST_USED_AUTH0_CONNECTION = 'last-used-auth0-connection'
export const THEME_STORAGE_KEY = 'theme-choice'
export const APP_LANGUAGE = 'app-language'
export const AFFILIATE_CODE = 'btag-affiliate-code'
export const AFFILIATE_PROVIDER = 'affiliate-provider'
export const AFFILIATE_CAMPAIGN_ID = 'affiliate-campaign-id'
export const AFFILIATE_UTM_SOURCE = 'affiliate-utm-source'
export const AFFILIATE_UTM_MEDIUM = 'affiliate-utm-medium'
export const AFFILIATE_UTM_TERM = 'affiliate-utm-term'

// Parameters of campaign addresses, and of the login page.
export const AFFILIATE_NET_REFER_PARAM = 'btag'
export const AFFILIATE_GAMBLING_AFFILIATION_PARAM = 'ga_request_id'
export const AFFILIATE_GA_CAMPAIGN_ID_PARAM = 'ga_campaign_id'
export const AFFILIATE_GA_UTM_SOURCE_PARAM = 'ga_utm_source'
export const AFFILIATE_GA_UTM_MEDIUM_PARAM = 'ga_utm_medium'
export const AFFILIATE_GA_UTM_TERM_PARAM = 'ga_utm_term'

export const NOTIFICATION_PERMISSION_OPTIONS = ['alert', 'badge', 'sound', 'providesAppSettings'] as const
export const PUSH_NOTIFICATION_CHANNEL_ID = 'push_notifications'

export const STATUS_UNAUTHORIZED = 401
export const STATUS_FORBIDDEN = 403
export const STATUS_PRECONDITION_FAILED = 412
export const STATUS_TOO_MANY_REQUESTS = 429
/** The back end's own status for maintenance. */
export const STATUS_USER_DEFINED_RESOURCE_ERROR = 555

export const MUTE_API_LOGGER = false
export const MUTE_CMS_LOGGER = false
export const MUTE_FASTTRACK_LOGGER = false
export const MUTE_BOOSTER_PACK_API_LOGGER = false
export const MUTE_ZENDESK_LOGGER = false
export const MUTE_NAVIGATION_LOGGER = false
