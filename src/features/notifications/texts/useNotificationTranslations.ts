import { useNow } from '@/base/time/useNow'
import { usePromotionConfigurations } from '@/common/promotions/usePromotionConfigurations'
import { useConfigurationSettings } from '@/core/settings/useConfigurationSettings'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { useLocale } from '@/i18n/useLocale'
import { useTranslation } from '@/i18n/useTranslation'
import type { UserNotification } from '@/store/operations/notifications'
import { getNotificationTexts } from './getNotificationTexts'

/** Gives a function that writes the title and description of any notification. */
export function useGetNotificationTranslations() {
  const { t } = useTranslation()
  const { appLanguage: language } = useAppLanguage()
  const locale = useLocale()
  const now = useNow()
  const configurations = usePromotionConfigurations()
  const { regulator, balanceLimitBlocksPlayFrom } = useConfigurationSettings()?.regulatorSettings ?? {}

  return (notification: UserNotification) =>
    getNotificationTexts(notification, {
      t,
      language,
      locale,
      now,
      configurations,
      regulator,
      balanceLimitBlocksPlayFrom,
    })
}

export const useNotificationTranslations = (notification: UserNotification) =>
  useGetNotificationTranslations()(notification)
