import type { EBoostStatus } from '@/base/enums'
import { useLoyaltyRankPromotionalConfiguration } from '@/common/loyalty/useLoyaltyRankPromotionalConfiguration'
import { UntilEnd } from '@/common/promotions/countdown/UntilEnd'
import { usePromotionFreeze } from '@/common/promotions/freeze/usePromotionFreeze'
import { usePromotionFrozenGuard } from '@/common/promotions/freeze/usePromotionFrozenGuard'
import { useIsSports } from '@/common/promotions/useIsSports'
import { useOpenEligibleContent } from '@/common/promotions/useOpenEligibleContent'
import { usePromotionNames } from '@/common/promotions/usePromotionNames'
import { Button } from '@/design-system/atoms/Button'
import { Note } from '@/design-system/components/Note'
import { useToasts } from '@/design-system/toasts/useToasts'
import { getRefusalText } from '@/i18n/getRefusalText'
import { useTranslation } from '@/i18n/useTranslation'
import type { BoostOverviewEntry } from '@/store/operations/boosts'
import { useActivateBoost } from './useActivateBoost'
import { useBoostOptIn } from './useBoostOptIn'

type BoostProps = { boost: BoostOverviewEntry }
type BoostActionButtonProps = BoostProps & {
  status: EBoostStatus
  shouldOptIn: boolean
  onActivated?: () => unknown
}

/** The next step with a boost: take part, activate it, or use it. */
export function BoostActionButton({ boost, status, shouldOptIn, onActivated }: BoostActionButtonProps) {
  if (status === 'Unclaimed')
    return (
      <UntilEnd endsAt={boost.boostUserState?.expiryDate}>
        <ActivateButton boost={boost} onActivated={onActivated} />
      </UntilEnd>
    )
  if (status !== 'Active') return null
  return (
    <UntilEnd endsAt={boost.endDate}>
      {shouldOptIn ? <OptInButton boost={boost} /> : <UseButton boost={boost} />}
    </UntilEnd>
  )
}

function OptInButton({ boost }: BoostProps) {
  const { t } = useTranslation()
  const { run, isRunning } = useBoostOptIn(boost.id, true)
  return (
    <Button
      type={boost.boostUserState?.canParticipate ? 'primary' : 'disabled'}
      title={t('profile.promotions.boosts.optInButton')}
      loading={isRunning}
      onPress={() => run()}
    />
  )
}

function UseButton({ boost: { contentFilter, globalBoostLoyaltySettings, boostUserState } }: BoostProps) {
  const { t } = useTranslation()
  const guard = usePromotionFrozenGuard()
  const isSports = useIsSports(contentFilter?.contentType)
  const openEligibleContent = useOpenEligibleContent(contentFilter?.id, contentFilter?.contentType)
  const [boostFeatureName, loyaltyProgramName] = usePromotionNames(['BoostName', 'LoyaltyProgram'])
  const { loyaltyRankName } = useLoyaltyRankPromotionalConfiguration(
    globalBoostLoyaltySettings?.minimumLoyaltyRank ?? 'Standard',
  )

  function use() {
    if (boostUserState?.canParticipate !== false) return openEligibleContent()
    const description = getRefusalText(boostUserState.cannotParticipateReason, {
      group: 'profile.promotions.boosts.cannotParticipateReason',
      general: 'profile.promotions.boosts.cannotParticipateReason.none',
      values: { boostFeatureName, loyaltyProgramName, minimumLoyaltyRankName: loyaltyRankName },
    })
    return useToasts.getState().show({ description }, { type: 'error', id: 'BoostActionButtonToast' })
  }

  return (
    <Button
      title={t(`profile.promotions.boosts.${isSports ? 'betNowButton' : 'playNowButton'}`)}
      onPress={() => guard(use)}
    />
  )
}

/** While promotions are frozen it shows for every waiting boost, and a press tells why nothing happens. */
function ActivateButton({ boost, onActivated }: BoostProps & { onActivated?: () => unknown }) {
  const { t } = useTranslation()
  const { isFrozen } = usePromotionFreeze()
  const [boostFeatureName] = usePromotionNames(['BoostName'])
  const { id = 0, canBeActivated, notActivatableReason } = boost.boostUserState ?? {}
  const { run, isRunning } = useActivateBoost(id, useIsSports(boost.contentFilter?.contentType), onActivated)

  if (canBeActivated || isFrozen)
    return (
      <Button
        title={t('profile.promotions.boosts.activateNowButton')}
        loading={isRunning}
        onPress={() => !!id && run()}
      />
    )
  if (!notActivatableReason) return null
  const description = getRefusalText(notActivatableReason, {
    group: 'profile.promotions.boosts.boostNotActivatableReasonType',
    general: 'profile.promotions.boosts.boostNotActivatableReasonType.none',
    values: { boostFeatureName },
  })
  return <Note variant="warning" description={description} />
}
