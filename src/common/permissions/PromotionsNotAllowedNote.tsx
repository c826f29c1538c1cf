import { useNavigation } from '@react-navigation/native'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { useGetReasonsNotAllowedToPlayLabel } from '@/common/play/useGetReasonsNotAllowedToPlayLabel'
import { useReasonNotAllowedToPlayAction } from '@/common/play/useReasonNotAllowedToPlayAction'
import { useAuthenticatedStartup } from '@/core/account/useAuthenticatedStartup'
import { Button } from '@/design-system/atoms/Button'
import { Text } from '@/design-system/atoms/Text'
import { Note } from '@/design-system/components/Note'
import { getRefusalText } from '@/i18n/getRefusalText'
import { findTextKey, useTranslation } from '@/i18n/useTranslation'
import type { EReasonNotAllowedToPlay, EReasonNotAllowedToReceivePromotions } from '@/store/enums'

/** Where the player can do something about a reason that concerns promotions alone. */
const routes = {
  HasPendingWithdrawal: 'WithdrawalMethodSelection',
  HasRecentSpecialDepositLimitIncrease: 'DepositLimits',
} as const

/** Why the player may not receive promotions, and what also bars them from playing. */
export function useReasonsNotAllowedToReceivePromotions() {
  const { reasonsNotAllowed, reasonsNotAllowedToPlay } = useAuthenticatedStartup()?.allowedToReceivePromotions ?? {}
  return {
    own: (reasonsNotAllowed ?? []).filter(reason => reason !== 'NotAllowedToPlay'),
    play: reasonsNotAllowedToPlay ?? [],
  }
}

/** Tells a player why there are no promotions, and what to do about it. */
export function PromotionsNotAllowedNote() {
  const { t } = useTranslation()
  const { own, play } = useReasonsNotAllowedToReceivePromotions()
  return (
    <Note
      variant="warning"
      title={t('profile.promotions.promotionBundles.noteTitle')}
      description={t('profile.promotions.promotionBundles.notAllowedToReceiveNoteDescription')}
    >
      {own.map(reason => (
        <PromotionReason key={reason} reason={reason} />
      ))}
      {play.map(reason => (
        <PlayReason key={reason} reason={reason} />
      ))}
    </Note>
  )
}

function PromotionReason({ reason }: { reason: EReasonNotAllowedToReceivePromotions }) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const description = getRefusalText(reason, {
    group: 'common.reasonNotAllowedToReceivePromotions',
    general: 'common.reasonNotAllowedToReceivePromotions.unknown',
  })
  const key = findTextKey('common.reasonNotAllowedToReceivePromotionsCta', reason)
  const route = routes[reason as keyof typeof routes]
  return <Reason description={description} label={key && t(key)} action={route && (() => navigation.navigate(route))} />
}

function PlayReason({ reason }: { reason: EReasonNotAllowedToPlay }) {
  const getLabel = useGetReasonsNotAllowedToPlayLabel()
  return <Reason description={getLabel([reason])} {...useReasonNotAllowedToPlayAction(reason)} />
}

/** Without an action the label is only a hint. */
function Reason({ description, label, action }: { description: string; label?: string; action?: () => void }) {
  return (
    <View style={styles.item}>
      <View style={styles.line}>
        <Text.Body2 style={styles.text}>-</Text.Body2>
        <Text.Body2 style={[styles.text, styles.description]}>{description}</Text.Body2>
      </View>
      {!!label && !action && <Text.Body2 style={[styles.text, styles.hint]}>{label}</Text.Body2>}
      {!!label && action && (
        <Button mini type="secondary" color="warning" title={label} onPress={action} style={styles.button} />
      )}
    </View>
  )
}

const styles = StyleSheet.create(({ color, spacing: { gridSize } }) => ({
  item: { gap: gridSize() },
  line: { flexDirection: 'row', gap: gridSize() },
  text: { color: color.text['warning-secondary'] },
  description: { flex: 1 },
  hint: { marginLeft: gridSize(2) },
  button: { alignSelf: 'flex-start', marginLeft: gridSize(2) },
}))
