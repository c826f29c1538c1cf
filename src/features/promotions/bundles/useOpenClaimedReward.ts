import { StackActions } from '@react-navigation/native'
import type { EActionSubType } from '@/base/enums'
import { useConfiguration } from '@/core/contentful/useConfiguration'
import { navigationRef } from '@/core/links/navigationRef'
import type { AppParamList } from '@/core/screens/AppStack'
import { returnToBundles } from './leaveBundle'

/** Where the player finds a claimed reward. */
const places: Partial<Record<EActionSubType, keyof AppParamList>> = {
  AwardFreeSpins: 'FreeSpinsOverview',
  AwardClaimableSportBonus: 'SportPromotionsOverview',
  AwardVoucher: 'Vouchers',
  AwardVaultTokens: 'Vault',
  AwardBoost: 'BoostsOverview',
  AwardPlaythroughBonus: 'PlaythroughBonusOverview',
  AwardDepositBonus: 'DepositBonusSelection',
  AwardBoosterPack: 'BoosterPacksOverview',
  AwardBoosterPackMission: 'MissionsOverview',
  AwardActionBundle: 'PromotionBundleOverview',
  AwardClaimableSportsBoostedAccount: 'SportPromotionsOverview',
  AwardFenrookTournamentTicket: 'TournamentsOverview',
  AwardCashback: 'CashbackOverview',
}
const inClub: readonly EActionSubType[] = ['AwardLoyaltyPoints', 'AwardLoyaltyShopItemPurchaseKey']

/** Gives the way to a claimed reward; none for a kind that has no place of its own. */
export function useOpenClaimedReward() {
  const clubPage = useConfiguration().data?.clubPage

  function openClub() {
    const params = { urlIdentifier: clubPage?.urlIdentifier ?? undefined, context: clubPage?.context || undefined }
    navigationRef.dispatch(StackActions.replace('Root', params))
  }

  return (subType: EActionSubType) => {
    if (inClub.includes(subType)) return () => returnToBundles(openClub)
    const place = places[subType]
    return place && (() => returnToBundles(() => navigationRef.navigate(place as 'Vouchers')))
  }
}
