import { brand } from '@/brands/brand'
import { usePromotionNames } from '@/common/promotions/usePromotionNames'
import { useTranslation } from '@/i18n/useTranslation'
import { BoostGiveUpButton } from './BoostGiveUpButton'
import { useBoostCancellation } from './useBoostCancellation'

type BoostCancelButtonProps = { boostId: number; type?: 'secondary' | 'tertiary'; onCancelled?: () => unknown }

/** Not every brand lets its players give up a boost. */
export const BoostCancelButton = (props: BoostCancelButtonProps) =>
  brand.canCancelBoosts ? <CancelButton {...props} /> : null

function CancelButton({ boostId, type = 'secondary', onCancelled }: BoostCancelButtonProps) {
  const { t } = useTranslation()
  const { run, isRunning } = useBoostCancellation(boostId, onCancelled)
  const [boostFeatureName = ''] = usePromotionNames(['BoostName'])
  const values = { boostFeatureName }

  return (
    <BoostGiveUpButton
      type={type}
      color={type === 'tertiary' ? 'error' : undefined}
      title={t('profile.promotions.boosts.cancelBoostButton', values)}
      loading={isRunning}
      confirmButton={t('profile.promotions.boosts.cancelBoostConfirmButton', values)}
      onConfirm={() => run()}
    />
  )
}
