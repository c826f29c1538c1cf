import type { Locale } from 'date-fns/locale'
import type { ECashbackStatus, ELanguage, EMediaGalleryEntryType } from '@/base/enums'
import { formatLength } from '@/common/promotions/promotionPeriods'
import { getTranslation } from '@/store/helpers/getTranslation'
import type { CashbackOverviewEntry } from '@/store/operations/cashbacks'

export { formatPeriod as formatCashbackDuration } from '@/common/promotions/promotionPeriods'

type Images = CashbackOverviewEntry['images']

const findImage = (images: Images, wanted: EMediaGalleryEntryType) =>
  images?.find(({ type }) => type === wanted)?.imageSourcePath
export const getCashbackBanner = (images: Images) => findImage(images, 'CashbackImage')
export const getCashbackThumbnail = (images: Images) => findImage(images, 'PromotionThumbnailImage')

/** Whether it earns now; one that awaits a win has earned already and pays out after it. */
export const isUnderWay = (status: ECashbackStatus) => status === 'Active' || status === 'AwaitingWin'

/** When a cashback ends, or can no longer be activated. */
export const getCashbackEnd = (cashback: CashbackOverviewEntry, status: ECashbackStatus) =>
  ({
    Active: cashback.endDate,
    AwaitingWin: cashback.winDeadline,
    Unclaimed: cashback.expiryDate,
    Scheduled: undefined,
    Finished: undefined,
  })[status]

/** As a fraction. */
export const getCashbackRate = ({
  guaranteedRtp,
  cashbackPercentage,
}: Pick<CashbackOverviewEntry, 'guaranteedRtp' | 'cashbackPercentage'>) => (guaranteedRtp ?? cashbackPercentage) / 100

/** What a player gets on top for reaching the maximum. */
export const getRewardActionName = (
  {
    maxPayoutReachedAction = '',
    maxPayoutReachedActionNameTranslations: names,
  }: Pick<CashbackOverviewEntry, 'maxPayoutReachedAction' | 'maxPayoutReachedActionNameTranslations'>,
  language: ELanguage,
) => (names ? getTranslation(names, language) : maxPayoutReachedAction)

/** How long the voucher can be used that the cashback pays out. */
export const getCashbackVoucherDuration = (
  { payoutType, voucherDuration }: Pick<CashbackOverviewEntry, 'payoutType' | 'voucherDuration'>,
  locale: Locale,
) => (payoutType === 'Voucher' ? formatLength(voucherDuration, locale) : undefined)
