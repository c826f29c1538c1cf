import type { EActionSubType } from '@/base/enums'
import { usePromotionNames } from '@/common/promotions/usePromotionNames'
import { findTextKey, useTranslation } from '@/i18n/useTranslation'
import type { PromotionNameKey } from '@/store/helpers/getPromotionNames'

/** The kinds of rewards that the operator names itself. */
const nameKeys: Partial<Record<EActionSubType, PromotionNameKey>> = {
  AwardFreeSpins: 'FreeSpins',
  AwardLoyaltyPoints: 'LoyaltySpendablePoints',
  AwardVaultTokens: 'MoneyVaultTokens',
  AwardBoost: 'BoostName',
  AwardBoosterPack: 'BoosterPackName',
  AwardBoosterPackMission: 'MissionName',
  AwardActionBundle: 'ActionBundle',
  AwardClaimableSportsBoostedAccount: 'SportsBoostedAccountName',
  AwardCashback: 'CashbackName',
}
const subTypes = Object.keys(nameKeys)

/** What a kind of reward is called; nothing for one that the app does not know. */
export function useActionSubTypeLabel() {
  const { t } = useTranslation()
  const names = usePromotionNames(Object.values(nameKeys))

  return (subType: EActionSubType) => {
    if (nameKeys[subType]) return names[subTypes.indexOf(subType)]
    const key = findTextKey('profile.promotions.promotionBundles.actionSubType', subType)
    return key && t(key)
  }
}
