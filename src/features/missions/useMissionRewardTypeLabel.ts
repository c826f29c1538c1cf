import { usePromotionNames } from '@/common/promotions/usePromotionNames'
import { useTranslation } from '@/i18n/useTranslation'
import type { EMissionRewardType } from '@/store/booster-pack-client/enums'
import type { PromotionNameKey } from '@/store/helpers/getPromotionNames'

/** Prizes that the operator names itself. */
const names: Partial<Record<EMissionRewardType, PromotionNameKey>> = {
  FreeSpins: 'FreeSpins',
  LoyaltyPoints: 'LoyaltySpendablePoints',
  VaultTokens: 'MoneyVaultTokens',
  Boost: 'BoostName',
  Cashback: 'CashbackName',
  ClaimableSportsBoostedAccount: 'SportsBoostedAccountName',
  BoosterPack: 'BoosterPackName',
  BoosterPackMission: 'MissionName',
  ActionBundle: 'ActionBundle',
}
const texts = {
  FreeCash: 'common.payoutType.cash',
  Voucher: 'common.payoutType.voucher',
  DepositBonus: 'profile.promotions.missions.missionRewardType.depositBonus',
  PlaythroughBonus: 'common.payoutType.bonus',
  ClaimableSportBonus: 'common.payoutType.bonus',
  FenrookTournamentTicket: 'profile.promotions.missions.missionRewardType.tournamentTicket',
  LoyaltyShopItemPurchaseKey: 'profile.promotions.missions.missionRewardType.unlockedShopItem',
  ContestQuestionEntry: 'profile.promotions.missions.missionRewardType.contestQuestionEntry',
} as const

/** The kind of a mission's prize in words; nothing for mixed and unknown ones. */
export function useMissionRewardTypeLabel(rewardType?: EMissionRewardType) {
  const { t } = useTranslation()
  const key = rewardType && names[rewardType]
  const [name] = usePromotionNames(key ? [key] : [])
  if (name) return name
  return rewardType && rewardType in texts ? t(texts[rewardType as keyof typeof texts]) : undefined
}
