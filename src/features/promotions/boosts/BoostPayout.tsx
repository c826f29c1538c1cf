import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { PromotionStamp } from '@/common/promotions/cards/PromotionStamp'
import { IconButton } from '@/design-system/atoms/IconButton'
import { IconSource } from '@/design-system/icons'
import { useTranslation } from '@/i18n/useTranslation'

type BoostPayoutProps = {
  payout: string
  isEarlyPayoutEnabled?: boolean
  openEarlyPayoutInfo: () => void
}

/** What a boost has won so far. */
export function BoostPayout({ payout, isEarlyPayoutEnabled, openEarlyPayoutInfo }: BoostPayoutProps) {
  const { t } = useTranslation()
  return (
    <View style={styles.row}>
      {isEarlyPayoutEnabled && (
        <IconButton
          variant="neutral"
          source={IconSource.TimerFlash}
          size={20}
          accessibilityLabel={t('profile.promotions.boosts.earlyPayoutAlertTitle')}
          onPress={openEarlyPayoutInfo}
          style={styles.button}
        />
      )}
      <PromotionStamp icon={IconSource.Coins} label={`+ ${payout}`} />
    </View>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: gridSize() },
  button: { padding: gridSize(0.75) },
}))
