import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { Button } from '@/design-system/atoms/Button'
import { Typography } from '@/design-system/atoms/Typography'
import { SheetFooter } from '@/design-system/components/SheetFooter'
import { IconSource } from '@/design-system/icons'
import { useTranslation } from '@/i18n/useTranslation'
import type { GameV2 } from '@/store'
import { GameInfoBalanceSection } from './GameInfoBalanceSection'
import { GameInfoItem } from './GameInfoItem'
import { GameInfoRolloverItem } from './GameInfoRolloverItem'
import { GameInfoStudio } from './GameInfoStudio'
import { GameInfoVolatilityItem } from './GameInfoVolatilityItem'
import { useGameFacts } from './useGameFacts'
import { usePlaythroughBonusInfo } from './usePlaythroughBonusInfo'

export type GameInfoContentProps = {
  game: GameV2
  onPlayGame: () => void
  /** Without it there is no demo button. */
  onPlayDemo?: () => void
  isShowingAdditionalInfo: boolean
  setIsShowingAdditionalInfo: (isShowing: boolean) => void
}

export function GameInfoContent({
  game,
  onPlayGame,
  onPlayDemo,
  isShowingAdditionalInfo,
  setIsShowingAdditionalInfo,
}: GameInfoContentProps) {
  const { t } = useTranslation()
  const { isBonusesEnabledForUser, hasActiveBonus, info, balance } = usePlaythroughBonusInfo(game.id)
  const { rtp, volatility, additionalFacts } = useGameFacts(game.activeConfiguration)

  return (
    <View style={styles.content}>
      <GameInfoStudio studio={game.gameStudio} />
      <Typography.Display3 role="heading" numberOfLines={2} style={styles.name}>
        {game.name}
      </Typography.Display3>
      {(hasActiveBonus || !!rtp || !!volatility) && (
        <View style={styles.facts}>
          {hasActiveBonus && <GameInfoRolloverItem scalingFactor={info?.scalingFactor} />}
          {!!rtp && <GameInfoItem label={rtp} />}
          {!!volatility && <GameInfoVolatilityItem volatility={volatility} />}
        </View>
      )}
      {isShowingAdditionalInfo && additionalFacts.length > 0 && (
        <View style={styles.facts}>
          {additionalFacts.map(label => (
            <GameInfoItem key={label} label={label} />
          ))}
        </View>
      )}
      {additionalFacts.length > 0 && (
        <Button
          type="tertiary"
          title={t(`actionSheets.gameInfo.${isShowingAdditionalInfo ? 'showLessButton' : 'showMoreButton'}`)}
          iconLeft={isShowingAdditionalInfo ? IconSource.CaretUp : IconSource.CaretDown}
          aria-expanded={isShowingAdditionalInfo}
          onPress={() => setIsShowingAdditionalInfo(!isShowingAdditionalInfo)}
        />
      )}
      {isBonusesEnabledForUser && (
        <GameInfoBalanceSection hasActiveBonus={hasActiveBonus} info={info} balance={balance} />
      )}
      <SheetFooter>
        <View style={styles.buttons}>
          <Button testID="PlayNowButton" title={t('actionSheets.gameInfo.playNowButton')} onPress={onPlayGame} />
          {onPlayDemo && (
            <Button
              type="secondary"
              testID="PlayDemoButton"
              title={t('actionSheets.gameInfo.playDemoButton')}
              onPress={onPlayDemo}
            />
          )}
        </View>
      </SheetFooter>
    </View>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  content: { alignItems: 'center', gap: gridSize(1.5) },
  name: { fontWeight: 'bold', textAlign: 'center' },
  facts: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    columnGap: gridSize(2),
    rowGap: gridSize(),
  },
  buttons: { alignSelf: 'stretch', gap: gridSize() },
}))
