/*
 * Lays out a promotion as a row, with its title and an optional stamp at the start and its worth
 * at the end. The plain row takes whatever content it is given; the row with an amount builds on
 * it and fills that place with either "up to" an amount or the text for unlimited.
 */
import type { ReactNode } from 'react'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { Stamp } from '@/design-system/atoms/Stamp'
import { Text } from '@/design-system/atoms/Text'
import { Typography } from '@/design-system/atoms/Typography'
import { TaggedText } from '@/i18n/TaggedText'
import { useTranslation } from '@/i18n/useTranslation'

type PromotionListItemProps = {
  title: string
  /** What sets the promotion apart, such as its percentage. */
  stamp?: string
  /** What it is worth. */
  children?: ReactNode
}

/**
 * An empty stamp is left out just like a missing one.
 */
export const PromotionListItem = ({ title, stamp, children }: PromotionListItemProps) => (
  <View style={styles.row}>
    <View style={styles.start}>
      <Typography.Subtitle1 style={styles.title}>{title}</Typography.Subtitle1>
      {!!stamp && <Stamp type="success" variant="highlight" label={stamp} />}
    </View>
    {/* Beside a long name the amount stays whole. */}
    <View>{children}</View>
  </View>
)

type PromotionAmountListItemProps = Omit<PromotionListItemProps, 'children'> & {
  /** Nothing for a promotion without a maximum. */
  amount?: string
}

/** A promotion that could still pay up to this amount. */
export function PromotionAmountListItem({ amount, ...rest }: PromotionAmountListItemProps) {
  const { t } = useTranslation()
  // An empty string reads as unlimited too, so promotions that have no amount at all belong in
  // PromotionListItem. The part of the translation in tag 0 is set in bold.
  return (
    <PromotionListItem {...rest}>
      {amount ? (
        <Text.Body2>
          <TaggedText
            textKey="profile.withdraw.completeWithdrawUpToLabel"
            values={{ amount }}
            tags={{ 0: text => <Text.Body2Bold>{text}</Text.Body2Bold> }}
          />
        </Text.Body2>
      ) : (
        <Text.Body2Bold>{t('profile.withdraw.completeWithdrawUnlimited')}</Text.Body2Bold>
      )}
    </PromotionListItem>
  )
}

/**
 * Both the start and the title in it must be able to shrink; otherwise a long name would push the
 * amount out of the row instead of wrapping.
 */
const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: gridSize(2),
    minHeight: gridSize(5),
    paddingVertical: gridSize(),
  },
  start: { flexDirection: 'row', flexShrink: 1, alignItems: 'center', gap: gridSize() },
  title: { flexShrink: 1 },
}))
