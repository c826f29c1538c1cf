import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { Button } from '@/design-system/atoms/Button'
import { Text } from '@/design-system/atoms/Text'
import { Note } from '@/design-system/components/Note'
import { useTranslation } from '@/i18n/useTranslation'
import { usePromotionNotAllowedAction } from './usePromotionNotAllowedAction'
import { type PromotionNotAllowedReasonEntry, usePromotionNotAllowedReason } from './usePromotionNotAllowedReason'

/** Tells a player why there are no promotions, and what to do about it. */
export function PromotionBundleNotAllowedNote() {
  const { t } = useTranslation()
  return (
    <Note
      variant="warning"
      title={t('profile.promotions.promotionBundles.noteTitle')}
      description={t('profile.promotions.promotionBundles.notAllowedToReceiveNoteDescription')}
    >
      {usePromotionNotAllowedReason().map((entry, index) => (
        <PromotionBundleNotAllowedNoteListItem key={`${entry.description}-${index}`} {...entry} />
      ))}
    </Note>
  )
}

/** Without an action the label is only a hint. */
function PromotionBundleNotAllowedNoteListItem({ reason, description }: PromotionNotAllowedReasonEntry) {
  const { label, action } = usePromotionNotAllowedAction(reason) ?? {}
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
