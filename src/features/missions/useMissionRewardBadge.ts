import { useLoyaltyCurrencyImage } from '@/common/loyalty/useLoyaltyCurrencyImage'
import { IconSource } from '@/design-system/icons'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import type { EBoosterPackMissionRewardIcon } from '@/store/booster-pack-client/enums'
import type { BoosterPackMissionEntry } from '@/store/booster-pack-client/operations'
import { getTranslation } from '@/store/helpers/getTranslation'

const icons: Record<EBoosterPackMissionRewardIcon, IconSource> = {
  Cash: IconSource.Wallet,
  Voucher: IconSource.Ticket,
  LoyaltyPoints: IconSource.Coins,
  FreeSpins: IconSource.Spiral,
  Boost: IconSource.RocketLaunch,
  VaultTokens: IconSource.Gift,
  DepositBonus: IconSource.Gift,
  Generic: IconSource.Gift,
  MultiReward: IconSource.Gift,
}

/** What a mission pays, in the form of a `PromotionStamp`; nothing when the back end names no prize. */
export function useMissionRewardBadge({ rewardBadge }: BoosterPackMissionEntry) {
  const { appLanguage } = useAppLanguage()
  const currencyImage = useLoyaltyCurrencyImage()
  const label = getTranslation(rewardBadge?.rewardLabel, appLanguage)
  const rewardIcon = rewardBadge?.rewardIcon
  if (!rewardIcon || !label) return undefined
  const imageSource = rewardIcon === 'LoyaltyPoints' ? currencyImage?.imageSourcePath : undefined
  return { label, icon: icons[rewardIcon], imageSource }
}
