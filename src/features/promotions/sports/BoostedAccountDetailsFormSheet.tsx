import { format } from '@/base/format/format'
import { formatPercentage } from '@/base/format/number'
import { PromotionFrozenNote } from '@/common/promotions/freeze/PromotionFrozenNote'
import { PromotionDetails } from '@/common/promotions/PromotionDetails'
import { PromotionDetailsSheet } from '@/common/promotions/PromotionDetailsSheet'
import { useCloseWhenGone } from '@/common/promotions/useCloseWhenGone'
import { usePromotionNames } from '@/common/promotions/usePromotionNames'
import { useOwnScreen } from '@/core/screens/useOwnScreen'
import { useParams } from '@/core/screens/useParams'
import { Stamp } from '@/design-system/atoms/Stamp'
import { Typography } from '@/design-system/atoms/Typography'
import { SheetFooter } from '@/design-system/components/SheetFooter'
import { IconSource } from '@/design-system/icons'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { useTranslation } from '@/i18n/useTranslation'
import {
  getGetSportsBoostedAccountOverviewQueryKey,
  useGetSportsBoostedAccountOverview,
} from '@/store/api/sports-boosted-account'
import { getTranslation } from '@/store/helpers/getTranslation'
import { PromotionDetailsTimer } from '../details/PromotionDetailsTimer'
import { BoostedAccountButton } from './BoostedAccountButton'

/** The terms of a boost on sports bets, which may have been claimed on its card meanwhile, or have ended. */
export function BoostedAccountDetailsFormSheet() {
  const { t } = useTranslation()
  const { appLanguage } = useAppLanguage()
  const { close } = useOwnScreen()
  const opened = useParams('BoostedAccountDetailsFormSheet').boostedAccount
  const listed = useGetSportsBoostedAccountOverview().data?.find(({ id }) => id === opened.id)
  useCloseWhenGone(getGetSportsBoostedAccountOverviewQueryKey(), !!listed)
  const boostedAccount = listed ?? opened
  const [sportsBoostedAccountName = ''] = usePromotionNames(['SportsBoostedAccountName'])
  const conditions = getTranslation(boostedAccount.description, appLanguage)
  const isWaiting = boostedAccount.status === 'ReadyToBeClaimed'

  return (
    <PromotionDetailsSheet>
      <PromotionDetailsSheet.Image image={boostedAccount.images?.imageItems?.[0]?.imageSourcePath} />
      <PromotionDetailsSheet.Title title={boostedAccount.name ?? ''} numberOfLines={2} />
      <PromotionFrozenNote />
      <PromotionDetails
        title={t('profile.promotions.sport.boostedAccounts.generalInformationTitle')}
        rows={[
          {
            icon: IconSource.Receipt,
            label: t('profile.promotions.sport.boostedAccounts.maxStakeLabel'),
            value: format(boostedAccount.maxStake, appLanguage),
          },
          {
            icon: IconSource.SealPercent,
            label: t('profile.promotions.sport.boostedAccounts.boostRateLabel', { sportsBoostedAccountName }),
            value: <Stamp label={formatPercentage(boostedAccount.boostedPercentage / 100, appLanguage)} />,
          },
        ]}
      />
      <PromotionDetails
        title={t('profile.promotions.sport.boostedAccounts.timingTitle')}
        rows={[
          {
            icon: isWaiting ? IconSource.Clock : IconSource.HourglassMedium,
            label: t(`profile.promotions.sport.boostedAccounts.${isWaiting ? 'claimBeforeLabel' : 'timeLeftLabel'}`),
            value: !!boostedAccount.expirationDate && <PromotionDetailsTimer endsAt={boostedAccount.expirationDate} />,
          },
        ]}
      />
      {!!conditions && (
        <PromotionDetailsSheet.Section title={t('profile.promotions.sport.boostedAccounts.otherConditionsTitle')}>
          <Typography.Display6>{conditions}</Typography.Display6>
        </PromotionDetailsSheet.Section>
      )}
      <SheetFooter>
        <BoostedAccountButton boostedAccount={boostedAccount} hideTimer onClaimed={close} />
      </SheetFooter>
    </PromotionDetailsSheet>
  )
}
