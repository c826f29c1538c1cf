import { useNavigation } from '@react-navigation/native'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import type { ECashbackStatus } from '@/base/enums'
import { formatPercentage } from '@/base/format/number'
import { PromotionCard } from '@/common/promotions/cards/PromotionCard'
import { usePromotionFreeze } from '@/common/promotions/freeze/usePromotionFreeze'
import { Stamp } from '@/design-system/atoms/Stamp'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { getTranslation } from '@/store/helpers/getTranslation'
import type { CashbackOverviewEntry } from '@/store/operations/cashbacks'
import { CashbackActionButton } from './CashbackActionButton'
import { CashbackAwaitingWinOverlay } from './CashbackAwaitingWinOverlay'
import { getCashbackBanner, getCashbackRate, isUnderWay } from './cashbackRules'
import { CashbackStamp } from './CashbackStamp'
import { CashbackTimer } from './CashbackTimer'
import { useCashbackTypeName } from './useCashbackTypeName'

/** A cashback in the list of those that a player has or can have. */
export function CashbackCard({ cashback, status }: { cashback: CashbackOverviewEntry; status: ECashbackStatus }) {
  const navigation = useNavigation()
  const { appLanguage } = useAppLanguage()
  const { isFrozen } = usePromotionFreeze()
  const type = useCashbackTypeName(cashback.cashbackType)
  const name = getTranslation(cashback.translatableName, appLanguage)

  return (
    <PromotionCard>
      <PromotionCard.Image
        image={getCashbackBanner(cashback.images)}
        accessibilityLabel={name}
        onPress={() => navigation.navigate('CashbackDetailsFormSheet', { cashback, status })}
      >
        <Stamp label={formatPercentage(getCashbackRate(cashback), appLanguage)} containerStyle={styles.rate} />
        {status === 'AwaitingWin' && !isFrozen && <CashbackAwaitingWinOverlay />}
      </PromotionCard.Image>
      <PromotionCard.Title title={name} caption={type}>
        {isUnderWay(status) && <CashbackStamp cashback={cashback} />}
      </PromotionCard.Title>
      <View style={styles.footer}>
        <CashbackActionButton cashback={cashback} status={status} />
        <CashbackTimer cashback={cashback} status={status} />
      </View>
    </PromotionCard>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  rate: { position: 'absolute', right: gridSize(), bottom: gridSize() },
  footer: { gap: gridSize() },
}))
