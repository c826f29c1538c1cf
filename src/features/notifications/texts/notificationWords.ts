import { formatDuration } from 'date-fns/formatDuration'
import { intervalToDuration } from 'date-fns/intervalToDuration'
import type { Locale } from 'date-fns/locale'
import type { ELanguage, ERegulator } from '@/base/enums'
import { format } from '@/base/format/format'
import { formatDateTime } from '@/base/format/formatDateTime'
import { formatNumber, formatPercentage } from '@/base/format/number'
import { brand } from '@/brands/brand'
import { findTextKey, type useTranslation } from '@/i18n/useTranslation'
import { getBoostTranslations, getCashbackTranslations, getPromotionNames } from '@/store/helpers/getPromotionNames'
import type { PromotionNameKey } from '@/store/helpers/getPromotionNames'
import { getTranslation } from '@/store/helpers/getTranslation'
import type { PromotionConfigurations } from '@/store/operations/configuration'
import type { Translation, UnixSeconds } from '@/store/records/common'

/** All that the texts depend on besides the notification. */
export type NotificationContext = {
  t: ReturnType<typeof useTranslation>['t']
  language: ELanguage
  locale: Locale
  now: number
  configurations?: PromotionConfigurations
  regulator?: ERegulator
  /** From when a balance above its limit keeps the player from playing. */
  balanceLimitBlocksPlayFrom?: UnixSeconds | null
}

export type NotificationWords = ReturnType<typeof createNotificationWords>

/** Stands where a text needs a name of the operator's that isn't known. */
export const NAMELESS = '\uE001'

/** Puts the arguments of a notification into the words of the app language and of the operator. */
export function createNotificationWords({ t, language, locale, configurations }: NotificationContext) {
  const translated = (translations?: Translation[] | null) => getTranslation(translations, language)
  const { boostConfigurations, cashbackConfigurations, operatorJackpotConfigurations } = configurations ?? {}

  return {
    translated,
    money: (amount?: number) => format(amount, language),
    number: (value = 0, options?: Intl.NumberFormatOptions) => formatNumber(value, language, options),
    percent: (fraction = 0) => formatPercentage(fraction, language),
    date: (seconds?: UnixSeconds | null) => formatDateTime(seconds ? seconds * 1000 : undefined, locale.code),

    duration(lengthMs = 0, { withSeconds = false } = {}) {
      const { years = 0, months = 0, seconds, ...rest } = intervalToDuration({ start: 0, end: lengthMs })
      return formatDuration({ months: years * 12 + months, ...rest, ...(withSeconds && { seconds }) }, { locale })
    },

    name: (key: PromotionNameKey) => getPromotionNames([key], configurations, language)[0] || NAMELESS,
    boostType: (boostType?: string) =>
      translated(getBoostTranslations({ configurations: boostConfigurations?.boosts, boostType })),
    boostEmoji: (boostType?: string) =>
      translated(getBoostTranslations({ configurations: boostConfigurations?.boostEmojis, boostType })),
    cashbackType: (cashbackType?: string) =>
      translated(getCashbackTranslations({ configurations: cashbackConfigurations?.cashbackTypes, cashbackType })),
    cashbackEmoji: (cashbackType?: string) =>
      translated(getCashbackTranslations({ configurations: cashbackConfigurations?.cashbackTypeEmojis, cashbackType })),
    jackpotType: (type?: string) =>
      translated(
        operatorJackpotConfigurations?.operatorJackpots?.find(({ operatorJackpotType }) => operatorJackpotType === type)
          ?.translations,
      ),

    period(period?: string) {
      const key = findTextKey('common.notifications.notificationUserLimitPeriod', period)
      return key ? t(key) : ''
    },
    limitType: (type?: string) => t(findTextKey('common.userLimitV2Type', type) ?? 'common.userLimitV2Type.default'),
    sportsBonusType(type?: string) {
      const key = findTextKey('common.sportsBonusType', type === 'FreeBet' ? type + brand.freeBetsWording : type)
      return key ? t(key) : ''
    },
  }
}
