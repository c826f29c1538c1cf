import { joinScreens } from '@/core/screens/createScreens'
import { PersonalInfoNavigationStack } from '@/features/account/PersonalInfoNavigationStack'
import { BoosterPacksNavigationStack } from '@/features/booster-packs/BoosterPacksNavigationStack'
import { DepositNavigationStack } from '@/features/deposit/DepositNavigationStack'
import { HistoryNavigationStack } from '@/features/history/HistoryNavigationStack'
import { MissionsNavigationStack } from '@/features/missions/MissionsNavigationStack'
import { BoostsNavigationStack } from '@/features/promotions/boosts/BoostsNavigationStack'
import { PromotionBundleNavigationStack } from '@/features/promotions/bundles/PromotionBundleNavigationStack'
import { CashbackNavigationStack } from '@/features/promotions/cashbacks/CashbackNavigationStack'
import { FreeSpinsNavigationStack } from '@/features/promotions/free-spins/FreeSpinsNavigationStack'
import { PermissionsNavigationStack } from '@/features/promotions/permissions/PermissionsNavigationStack'
import { PlaythroughBonusNavigationStack } from '@/features/promotions/playthrough-bonuses/PlaythroughBonusNavigationStack'
import { SportPromotionsNavigationStack } from '@/features/promotions/sports/SportPromotionsNavigationStack'
import { VouchersNavigationStack } from '@/features/promotions/vouchers/VouchersNavigationStack'
import { ResponsibleGamingNavigationStack } from '@/features/responsible-gaming/ResponsibleGamingNavigationStack'
import { SettingsNavigationStack } from '@/features/settings/SettingsNavigationStack'
import { VerificationNavigationStack } from '@/features/verification/VerificationNavigationStack'
import { WithdrawalNavigationStack } from '@/features/withdrawal/WithdrawalNavigationStack'

/** The screens of the player's own account. */
export const ProfileNavigationStack = joinScreens(
  DepositNavigationStack,
  WithdrawalNavigationStack,
  PersonalInfoNavigationStack,
  VerificationNavigationStack,
  SettingsNavigationStack,
  ResponsibleGamingNavigationStack,
  HistoryNavigationStack,
  BoostsNavigationStack,
  CashbackNavigationStack,
  PlaythroughBonusNavigationStack,
  FreeSpinsNavigationStack,
  PromotionBundleNavigationStack,
  BoosterPacksNavigationStack,
  VouchersNavigationStack,
  MissionsNavigationStack,
  SportPromotionsNavigationStack,
  PermissionsNavigationStack,
)
