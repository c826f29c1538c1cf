import type { EPromotionPreferenceType } from '@/base/enums'
import { usePromotionNames } from '@/common/promotions/usePromotionNames'
import { useTenantName } from '@/core/settings/useTenantName'
import { findTextGroup, useTranslation } from '@/i18n/useTranslation'

const names = [
  'LoyaltyProgram',
  'LoyaltyShop',
  'LoyaltyStatusPoints',
  'LoyaltySpendablePoints',
  'MoneyVaultTokens',
  'SplashQuizName',
] as const

/** The texts that describe one opt-in; none for a type that this version does not know. */
export function usePromotionPreferenceLabels(type: EPromotionPreferenceType) {
  const { t } = useTranslation()
  const tenantName = useTenantName()
  const [
    loyaltyProgramName = '',
    loyaltyshopName = '',
    statusPointsName = '',
    loyaltySpendablePointsName = '',
    moneyVaultTokensName = '',
    splashQuizName = '',
  ] = usePromotionNames(names)
  const group = findTextGroup('profile.promotions.permissions', type)
  if (!group || group === 'profile.promotions.permissions.notAllowed') return {}

  const values = {
    tenantName,
    loyaltyProgramName,
    loyaltyshopName,
    statusPointsName,
    loyaltySpendablePointsName,
    moneyVaultTokensName,
    splashQuizName,
  }
  return {
    title: t(`${group}.title`, values),
    description: t(`${group}.description`, values),
    featureLockedTitle: t(`${group}.featureLockedTitle`, values),
    featureLockedDescriptionLabel: t(`${group}.featureLockedDescriptionLabel`, values),
  }
}
