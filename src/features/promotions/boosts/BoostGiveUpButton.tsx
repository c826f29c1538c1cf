import type { ComponentProps } from 'react'
import { usePromotionNames } from '@/common/promotions/usePromotionNames'
import { useTranslation } from '@/i18n/useTranslation'
import { PromotionCancelButton } from '../details/PromotionCancelButton'

type BoostGiveUpButtonProps = Omit<ComponentProps<typeof PromotionCancelButton>, 'question'> & { confirmButton: string }

/** Ends a boost for the player, who first reads that what it has gathered will be lost. */
export function BoostGiveUpButton({ confirmButton, ...button }: BoostGiveUpButtonProps) {
  const { t } = useTranslation()
  const [boostFeatureName = ''] = usePromotionNames(['BoostName'])
  const values = { boostFeatureName }
  return (
    <PromotionCancelButton
      {...button}
      question={{
        title: t('profile.promotions.boosts.cancelBoostAlertTitle', values),
        message: t('profile.promotions.boosts.cancelBoostAlertMessage', values),
        goBackButton: t('profile.promotions.boosts.cancelBoostGoBackButton'),
        confirmButton,
      }}
    />
  )
}
