import { useNavigation } from '@react-navigation/native'
import { UntilEnd } from '@/common/promotions/countdown/UntilEnd'
import { usePromotionFreeze } from '@/common/promotions/freeze/usePromotionFreeze'
import { usePromotionFrozenGuard } from '@/common/promotions/freeze/usePromotionFrozenGuard'
import { Button } from '@/design-system/atoms/Button'
import { Note } from '@/design-system/components/Note'
import { findTextGroup, useTranslation } from '@/i18n/useTranslation'
import type { PlaythroughBonusEntry } from '@/store/operations/bonuses'
import { getBonusGames, isAvailablePlaythroughBonus } from './playthroughBonusRules'
import { useActivatePlaythroughBonus } from './useActivatePlaythroughBonus'

type PlaythroughBonusProps = { bonus: PlaythroughBonusEntry; onActivated?: () => unknown }

/** The next step with a bonus: play with it or activate it. */
export function PlaythroughBonusActionButton(props: PlaythroughBonusProps) {
  const { bonus } = props
  const isActive = bonus.status === 'Activated'
  if (!isActive && !(bonus.status === 'Available' && isAvailablePlaythroughBonus(bonus))) return null
  return (
    <UntilEnd endsAt={bonus.expiryDate}>
      {isActive ? <PlayButton {...props} /> : <ActivateButton {...props} />}
    </UntilEnd>
  )
}

function PlayButton({ bonus }: PlaythroughBonusProps) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const guard = usePromotionFrozenGuard()
  const games = getBonusGames(bonus)
  if (!games) return null
  return (
    <Button
      testID="PlaythroughBonusPlayNowButton"
      title={t('profile.promotions.playthroughBonus.playNowButton')}
      onPress={() => guard(() => navigation.navigate('EligibleGamesFormSheet', games))}
    />
  )
}

/** While promotions are frozen it shows for every waiting bonus, and a press tells why nothing happens. */
function ActivateButton({ bonus, onActivated }: PlaythroughBonusProps) {
  const { t } = useTranslation()
  const { isFrozen } = usePromotionFreeze()
  const { id, canBeActivated, notActivatableReason: reason } = bonus
  const { run, isRunning } = useActivatePlaythroughBonus(id, onActivated)

  if (canBeActivated || isFrozen)
    return (
      <Button
        testID="PlaythroughBonusActivateNowButton"
        title={t('profile.promotions.playthroughBonus.activateNowButton')}
        loading={isRunning}
        onPress={() => run()}
      />
    )
  if (!reason) return null
  const group = 'profile.promotions.playthroughBonus.cannotActivateReason'
  if (reason === 'anotherPlaythroughBonusAlreadyActive')
    return <Note variant="info" description={t(`${group}.bonusIsNotTheFirstAvailable.description`)} />
  return <Note variant="info" description={t(`${findTextGroup(group, reason) ?? `${group}.none`}.description`)} />
}
