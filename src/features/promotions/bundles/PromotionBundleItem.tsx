import { StyleSheet } from 'react-native-unistyles'
import { Checkbox } from '@/design-system/atoms/Checkbox'
import { Radio } from '@/design-system/atoms/Radio'
import { Card } from '@/design-system/components/Card'
import type { ActionBundleAction } from '@/store/operations/action-bundles'
import { PromotionBundleReward } from './PromotionBundleReward'

type PromotionBundleItemProps = {
  action: ActionBundleAction
  isMultiPick: boolean
  isPicked: boolean
  onTogglePick: () => void
}

/** A reward to pick; a press anywhere on it counts. */
export const PromotionBundleItem = ({ action, isMultiPick, isPicked, onTogglePick }: PromotionBundleItemProps) => (
  <Card
    enableGutters
    role={isMultiPick ? 'checkbox' : 'radio'}
    aria-checked={isPicked}
    onPress={onTogglePick}
    style={[styles.card, isPicked && styles.picked]}
    contentContainerStyle={styles.content}
  >
    <PromotionBundleReward action={action}>
      {isMultiPick ? <Checkbox value={isPicked} style={styles.mark} /> : <Radio selected={isPicked} />}
    </PromotionBundleReward>
  </Card>
)

const styles = StyleSheet.create(({ color, spacing: { gridSize } }) => ({
  card: { borderWidth: 2, borderColor: 'transparent' },
  picked: { borderColor: color.border.success },
  content: { gap: gridSize(1.5) },
  mark: { pointerEvents: 'none' },
}))
