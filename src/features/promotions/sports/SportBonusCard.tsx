import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { format } from '@/base/format/format'
import { formatNumber } from '@/base/format/number'
import { PromotionCard } from '@/common/promotions/cards/PromotionCard'
import { useRefreshPromotionsAtEnd } from '@/common/promotions/countdown/useRefreshPromotionsAtEnd'
import { Text } from '@/design-system/atoms/Text'
import { Note } from '@/design-system/components/Note'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { useFormatMoment } from '@/i18n/useFormatMoment'
import { useTranslation } from '@/i18n/useTranslation'
import { getTranslation } from '@/store/helpers/getTranslation'
import type { SportsBonusAccount } from '@/store/operations/sports-bonus'
import { SportBonusButton } from './SportBonusButton'
import { SportBonusCancelButton } from './SportBonusCancelButton'

/** A free bet or a deposit bonus for sports. */
export function SportBonusCard({ bonus }: { bonus: SportsBonusAccount }) {
  const { t } = useTranslation()
  const { appLanguage } = useAppLanguage()
  const formatMoment = useFormatMoment()
  const { bonusCampaign, minimumOdds, initialBalance } = bonus
  const { name = '', isConditional, bonusType, conditionHintMessage, maxBonusAmount } = bonusCampaign ?? {}
  const picture = bonus.images?.imageItems?.[0]
  useRefreshPromotionsAtEnd(bonus.expirationDate * 1000)
  const hint = isConditional && getTranslation(conditionHintMessage, appLanguage)
  const details = [
    {
      label: t('profile.promotions.sport.amountLabel'),
      value: !!initialBalance && format(initialBalance, appLanguage),
    },
    {
      label: t('profile.promotions.sport.maxBonusAmountLabel'),
      value: isConditional && bonusType === 'RiskFreeBet' && !!maxBonusAmount && format(maxBonusAmount, appLanguage),
    },
    { label: t('profile.promotions.sport.expiryDateLabel'), value: formatMoment(bonus.expirationDate) },
  ]

  return (
    <PromotionCard>
      {picture && <PromotionCard.Image image={picture.imageSourcePath} thumbHash={picture.thumbHash} />}
      <PromotionCard.Title
        title={name}
        caption={
          minimumOdds
            ? t('profile.promotions.sport.minimumOddsLabel', { minimumOdds: formatNumber(minimumOdds, appLanguage) })
            : undefined
        }
      />
      {!!hint && <Note variant="info" description={hint} />}
      <View style={styles.details}>
        {details.map(
          ({ label, value }) =>
            !!value && (
              <View key={label} style={styles.detail}>
                <Text.Body2>{label}</Text.Body2>
                <Text.CaptionBold>{value}</Text.CaptionBold>
              </View>
            ),
        )}
      </View>
      <View style={styles.buttons}>
        <SportBonusButton bonus={bonus} />
        {bonus.isCancellable && <SportBonusCancelButton bonusAccountId={bonus.id} />}
      </View>
    </PromotionCard>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  details: { flexDirection: 'row', flexWrap: 'wrap', columnGap: gridSize(2), rowGap: gridSize() },
  detail: { minWidth: '45%', flexGrow: 1 },
  buttons: { gap: gridSize() },
}))
