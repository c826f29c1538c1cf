import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { IconSource } from '@/design-system/icons'
import { useTranslation } from '@/i18n/useTranslation'
import type { PlaythroughBonusInfo, UserBalance } from '@/store'
import { GameInfoBalanceItem } from './GameInfoBalanceItem'

type Props = { hasActiveBonus: boolean; info?: PlaythroughBonusInfo; balance?: UserBalance }

/** The money that the player can use on this game. */
export function GameInfoBalanceSection({ hasActiveBonus, info, balance }: Props) {
  const { t } = useTranslation()
  return (
    <View style={styles.section}>
      <GameInfoBalanceItem
        icon={IconSource.Coins}
        label={t('actionSheets.gameInfo.cashBalanceLabel')}
        isEligible={hasActiveBonus ? info?.isCashBalanceEligible : true}
        amount={balance?.totalCash}
      />
      <GameInfoBalanceItem
        icon={IconSource.Gift}
        label={t('actionSheets.gameInfo.bonusBalanceLabel')}
        isEligible={hasActiveBonus ? info?.isBonusBalanceEligible : true}
        amount={balance && (balance.totalPromo ?? 0)}
      />
    </View>
  )
}

const styles = StyleSheet.create(({ spacing }) => ({
  section: { alignSelf: 'stretch', gap: spacing.gridSize(0.5) },
}))
