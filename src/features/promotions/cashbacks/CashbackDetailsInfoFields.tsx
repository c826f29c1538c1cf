import { useNavigation } from '@react-navigation/native'
import type { ECashbackStatus } from '@/base/enums'
import { formatPercentage } from '@/base/format/number'
import { PromotionDetails } from '@/common/promotions/PromotionDetails'
import { useMaxPayoutLabel } from '@/common/promotions/useMaxPayoutLabel'
import { usePromotionNames } from '@/common/promotions/usePromotionNames'
import { Button } from '@/design-system/atoms/Button'
import { Stamp } from '@/design-system/atoms/Stamp'
import { IconSource } from '@/design-system/icons'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { useTranslation } from '@/i18n/useTranslation'
import { getTranslation } from '@/store/helpers/getTranslation'
import type { CashbackOverviewEntry } from '@/store/operations/cashbacks'
import { usePayoutTypeLabel } from '../details/usePayoutTypeLabel'
import { getCashbackRate, getRewardActionName, isUnderWay } from './cashbackRules'
import { useCashbackVoucherDuration } from './useCashbackDuration'

export type CashbackDetailsProps = { cashback: CashbackOverviewEntry; status: ECashbackStatus }

/** The terms of a cashback. */
export function CashbackDetailsInfoFields({ cashback, status }: CashbackDetailsProps) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { appLanguage } = useAppLanguage()
  const [cashbackFeatureName = ''] = usePromotionNames(['CashbackName'])
  const maxPayout = useMaxPayoutLabel(cashback)
  const voucherDuration = useCashbackVoucherDuration(cashback)
  const payoutType = usePayoutTypeLabel(cashback.payoutType)
  const reward = getRewardActionName(cashback, appLanguage)
  const rate = formatPercentage(getCashbackRate(cashback), appLanguage)
  const isGuaranteed = typeof cashback.guaranteedRtp === 'number'
  const needsWin = typeof cashback.winGracePeriod === 'number'
  const { contentFilter } = cashback
  const isSports = contentFilter?.contentType === 'Sports'

  const explain = (title: string, description: string) => () =>
    navigation.navigate('AlertFormSheet', { title, description })
  const rewardLabel = t('profile.promotions.cashback.rewardLabel')
  const guaranteeLabel = t('profile.promotions.cashback.guaranteedRtpLabel')
  const guarantee = t(
    `profile.promotions.cashback.${needsWin ? 'guaranteedRtpWinRequiredInfoDescription' : 'guaranteedRtpInfoDescription'}`,
    { guaranteedRtp: rate },
  )
  const content = isSports ? (
    getTranslation(contentFilter?.description, appLanguage)
  ) : (
    <Button
      mini
      type="secondary"
      title={t('profile.promotions.cashback.seeGamesButton')}
      onPress={() => navigation.navigate('EligibleGamesFormSheet', { contentFilterId: contentFilter?.id })}
    />
  )

  return (
    <PromotionDetails
      title={t('profile.promotions.cashback.generalInformationTitle')}
      rows={[
        { icon: IconSource.CoinsPlus, label: t('profile.promotions.cashback.maxPayoutLabel'), value: maxPayout },
        { icon: IconSource.Gift, label: rewardLabel, value: reward, onPress: explain(rewardLabel, reward) },
        {
          icon: IconSource.SealPercent,
          label: isGuaranteed ? guaranteeLabel : t('profile.promotions.cashback.rateLabel', { cashbackFeatureName }),
          value: <Stamp label={rate} />,
          onPress: isGuaranteed ? explain(guaranteeLabel, guarantee) : undefined,
        },
        {
          icon: IconSource.Wallet,
          label: t('profile.promotions.cashback.payoutTypeDetailsLabel'),
          value: payoutType,
        },
        {
          icon: IconSource.Ticket,
          label: t('profile.promotions.cashback.voucherDurationLabel'),
          value: voucherDuration,
        },
        {
          icon: isSports ? IconSource.Football : IconSource.GameController,
          label: t(`profile.promotions.cashback.${isSports ? 'contentFilterSportsLabel' : 'contentFilterGamesLabel'}`),
          value: !!contentFilter?.contentType && !isUnderWay(status) && content,
        },
      ]}
    />
  )
}
