/*
 * Heads the question with a warning about what the withdrawal costs. With a record of the
 * cancelled promotions, and a licence under which they are listed, it shows a title and a text
 * that fits the loss. In any other case it falls back to a general warning that names no promotion
 * or amount.
 */
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { capitalize } from '@/base/format/capitalize'
import { useLicence } from '@/core/settings/useLicence'
import { Typography } from '@/design-system/atoms/Typography'
import { Note } from '@/design-system/components/Note'
import { TaggedText } from '@/i18n/TaggedText'
import { useTranslation } from '@/i18n/useTranslation'
import type { PromotionsCancelledOnWithdrawal } from '@/store/operations/promotions'
import { getLossText } from './lostPromotions'
import { useBenefitsName } from './useBenefitsName'
import { usePotentialLoss } from './usePotentialLoss'

/** Asks whether to go on, and says what that costs as far as it is known and may be told. */
export function WithdrawalCompletionHeader({ promotions }: { promotions?: PromotionsCancelledOnWithdrawal }) {
  const { t } = useTranslation()
  const { listsLostPromotions } = useLicence()
  const loyaltyProgramName = useBenefitsName()
  // Called before the early return below, because hooks must run in the same order on each render.
  // It therefore has to accept a missing record.
  const amount = usePotentialLoss(promotions)

  if (!promotions || !listsLostPromotions) {
    return (
      <Note
        variant="error"
        title={t('profile.withdraw.completeWithdrawGenericCancellationTitle')}
        description={t('profile.withdraw.completeWithdrawGenericCancellationDescription')}
      />
    )
  }
  // The text is chosen by whether there is an amount to name. The empty string only fills the
  // placeholder when there is none, so a text chosen without an amount should not use it.
  return (
    <View style={styles.column}>
      <Typography.Display3 role="heading" style={styles.bold}>
        {t('profile.withdraw.completeWithdrawTitle')}
      </Typography.Display3>
      <Note variant="error" title={t('profile.withdraw.completeWithdrawNoteTitle')}>
        <Typography.Subtitle1 style={styles.text}>
          <TaggedText
            textKey={getLossText(promotions, !!amount)}
            values={{ amount: amount ?? '', loyaltyProgramName: capitalize(loyaltyProgramName) }}
            tags={{ 0: text => <Typography.Subtitle1 style={[styles.text, styles.bold]}>{text}</Typography.Subtitle1> }}
          />
        </Typography.Subtitle1>
      </Note>
    </View>
  )
}

const styles = StyleSheet.create(({ color, spacing: { gridSize } }) => ({
  column: { gap: gridSize(2) },
  text: { color: color.text['error-secondary'] },
  bold: { fontWeight: 'bold' },
}))
