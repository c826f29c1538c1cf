import type { BoostOverviewEntry } from '@/store/operations/boosts'
import type { CashbackOverviewEntry } from '@/store/operations/cashbacks'
import type { FreeSpinsAward } from '@/store/operations/free-spins'
import type {
  CancelledBoosterPackMission,
  CancelledDepositBonus,
  CancelledPlaythroughBonus,
  CancelledPurchaseKey,
  CancelledSportsBonus,
  CancelledVoucher,
  PromotionsCancelledOnWithdrawal,
} from '@/store/operations/promotions'

/** Vouchers of one amount, which share a row. */
export type VoucherGroup = CancelledVoucher & { count: number }

/** A row of the list: the title of a section, or one of the promotions below it. */
export type LostPromotion =
  | { type: 'sectionHeader'; item: string }
  | { type: 'playthroughBonus'; item: CancelledPlaythroughBonus }
  | { type: 'sportsBonus'; item: CancelledSportsBonus }
  | { type: 'depositBonus'; item: CancelledDepositBonus }
  | { type: 'freeSpin'; item: FreeSpinsAward }
  | { type: 'boost'; item: BoostOverviewEntry }
  | { type: 'cashback'; item: CashbackOverviewEntry }
  | { type: 'purchaseKey'; item: CancelledPurchaseKey }
  | { type: 'boosterPackMission'; item: CancelledBoosterPackMission }
  | { type: 'voucher'; item: VoucherGroup }

/** Whether the player loses anything at all. A later back end may add members that are no lists. */
export const hasLoss = ({
  totalPotentialLoss = 0,
  totalPotentialLoyaltySpendablePointsLoss = 0,
  ...lists
}: PromotionsCancelledOnWithdrawal) =>
  totalPotentialLoss > 0 ||
  totalPotentialLoyaltySpendablePointsLoss > 0 ||
  Object.values(lists).some(list => !!list?.items?.length)

/** In the order in which the amounts first appear. */
export function groupVouchersByAmount(vouchers: readonly CancelledVoucher[]) {
  const groups = new Map<number, VoucherGroup>()
  for (const voucher of vouchers) {
    const group = groups.get(voucher.amount) ?? { ...voucher, count: 0 }
    groups.set(voucher.amount, { ...group, count: group.count + 1 })
  }
  return [...groups.values()]
}

/** The titles of the sections, in their order. */
export type SectionTitles = Record<Exclude<LostPromotion['type'], 'sectionHeader'>, string>

/** All that is lost, kind by kind; a kind without entries has no title either. */
export function listLostPromotions(record: PromotionsCancelledOnWithdrawal, titles: SectionTitles) {
  const items = {
    playthroughBonus: record.playthroughBonuses?.items ?? [],
    sportsBonus: record.sportsBonuses?.items ?? [],
    depositBonus: record.depositBonuses?.items ?? [],
    freeSpin: record.freeSpins?.items ?? [],
    boost: record.boosts?.items ?? [],
    cashback: record.cashbacks?.items ?? [],
    purchaseKey: record.purchaseKeys?.items ?? [],
    boosterPackMission: record.boosterPackMissions?.items ?? [],
    voucher: groupVouchersByAmount(record.vouchers?.items ?? []),
  } satisfies { [Type in keyof SectionTitles]: Extract<LostPromotion, { type: Type }>['item'][] }

  return Object.entries(items).flatMap(([type, entries]) =>
    entries.length
      ? [
          { type: 'sectionHeader', item: titles[type as keyof SectionTitles] } as LostPromotion,
          ...entries.map(item => ({ type, item }) as LostPromotion),
        ]
      : [],
  )
}

/** The text that warns about the loss. Keys and missions have no value in money, so they are mentioned separately. */
export function getLossText(
  { purchaseKeys, boosterPackMissions }: PromotionsCancelledOnWithdrawal,
  hasMoneyLoss: boolean,
) {
  const hasShopLoss = [purchaseKeys, boosterPackMissions].some(list => !!list?.items?.length)
  if (hasMoneyLoss) {
    return hasShopLoss
      ? 'profile.withdraw.completeWithdrawMonetaryAndNonMonetaryPromotionNoteBody'
      : 'profile.withdraw.completeWithdrawNoteBody'
  }
  return hasShopLoss
    ? 'profile.withdraw.completeWithdrawNonMonetaryPromotionNoteBody'
    : 'profile.withdraw.completeWithdrawGenericCancellationDescription'
}

const NAMING = ['type', 'item', 'id', 'shopItemName', 'numberOfKeys', 'missionInstanceId', 'amount', 'count']

/** Names the rows, without what may change while they stay the same. */
export const nameLostPromotions = (rows: readonly LostPromotion[]) => JSON.stringify(rows, NAMING)
