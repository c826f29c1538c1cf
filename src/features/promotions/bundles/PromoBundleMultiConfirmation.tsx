import { StyleSheet } from 'react-native-unistyles'
import { Button } from '@/design-system/atoms/Button'
import { Typography } from '@/design-system/atoms/Typography'
import { Note } from '@/design-system/components/Note'
import { TaggedText } from '@/i18n/TaggedText'
import { useTranslation } from '@/i18n/useTranslation'
import type { ActionBundleAction } from '@/store/operations/action-bundles'
import { PromotionBundleConfirmationActionCard } from './PromotionBundleConfirmationActionCard'
import { PromotionBundleSheet } from './PromotionBundleSheet'

type PromoBundleMultiConfirmationProps = {
  items: ActionBundleAction[]
  maximumClaimableActions: number
  isLoading: boolean
  onConfirm: () => void
  onCancel: () => void
}

/** Asks before several rewards are taken, and reminds of those that could still be picked. */
export function PromoBundleMultiConfirmation({
  items,
  maximumClaimableActions: max,
  ...rest
}: PromoBundleMultiConfirmationProps) {
  const { t } = useTranslation()
  return (
    <PromotionBundleSheet
      title={t('profile.promotions.promotionBundles.promoItem.claimConfirmationMultiTitle')}
      buttons={
        <>
          <Button
            title={t('profile.promotions.promotionBundles.promoItem.claimConfirmationMultiConfirmButton')}
            loading={rest.isLoading}
            onPress={rest.onConfirm}
          />
          <Button
            type="tertiary"
            title={t('profile.promotions.promotionBundles.promoItem.claimConfirmationMultiCancelButton')}
            disabled={rest.isLoading}
            onPress={rest.onCancel}
          />
        </>
      }
    >
      {items.length < max && (
        <Note variant="info">
          <Typography.Subtitle1 style={styles.note}>
            <TaggedText
              textKey="profile.promotions.promotionBundles.promoItem.claimConfirmationPartialNote"
              values={{ count: items.length, max }}
              tags={{
                bold: text => <Typography.Subtitle1 style={[styles.note, styles.bold]}>{text}</Typography.Subtitle1>,
              }}
            />
          </Typography.Subtitle1>
        </Note>
      )}
      {items.map(action => (
        <PromotionBundleConfirmationActionCard key={action.actionId} action={action} />
      ))}
    </PromotionBundleSheet>
  )
}

const styles = StyleSheet.create(({ color }) => ({
  note: { color: color.text['info-secondary'] },
  bold: { fontWeight: 'bold' },
}))
