import { useNavigation } from '@react-navigation/native'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { formatPercentage } from '@/base/format/number'
import { PromotionCard } from '@/common/promotions/cards/PromotionCard'
import { useRefreshPromotionsAtEnd } from '@/common/promotions/countdown/useRefreshPromotionsAtEnd'
import { Stamp } from '@/design-system/atoms/Stamp'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { getTranslation } from '@/store/helpers/getTranslation'
import type { SportsBoostedAccountEntry } from '@/store/operations/sports-boosted-account'
import { BoostedAccountButton } from './BoostedAccountButton'

/** A boost on sports bets; its picture opens the details. */
export function BoostedAccountCard({ boostedAccount }: { boostedAccount: SportsBoostedAccountEntry }) {
  const { appLanguage } = useAppLanguage()
  const navigation = useNavigation()
  const picture = boostedAccount.images?.imageItems?.[0]
  const name = boostedAccount.name ?? ''
  useRefreshPromotionsAtEnd((boostedAccount.expirationDate ?? 0) * 1000)

  return (
    <PromotionCard>
      {picture && (
        <PromotionCard.Image
          image={picture.imageSourcePath}
          thumbHash={picture.thumbHash}
          accessibilityLabel={name}
          onPress={() => navigation.navigate('BoostedAccountDetailsFormSheet', { boostedAccount })}
        >
          <Stamp
            label={formatPercentage(boostedAccount.boostedPercentage / 100, appLanguage)}
            containerStyle={styles.rate}
          />
        </PromotionCard.Image>
      )}
      <PromotionCard.Title title={name} caption={getTranslation(boostedAccount.description, appLanguage)} />
      <View style={styles.buttons}>
        <BoostedAccountButton boostedAccount={boostedAccount} />
      </View>
    </PromotionCard>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  rate: { position: 'absolute', right: gridSize(), bottom: gridSize() },
  buttons: { gap: gridSize() },
}))
