import { memo } from 'react'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import type { ETxType } from '@/base/enums'
import { Button } from '@/design-system/atoms/Button'
import { Pressable } from '@/design-system/atoms/Pressable'
import { Typography } from '@/design-system/atoms/Typography'
import { useFormatMoment } from '@/i18n/useFormatMoment'
import { useTranslation } from '@/i18n/useTranslation'
import type { GameplayActivityItem } from '@/store/operations/transactions'
import { BalanceLines } from '../BalanceLines'
import { useGetTransactionLabel } from '../useGetTransactionLabel'

/** These say more by their kind than by the game's name. */
const namedByKind: (ETxType | undefined)[] = [
  'TournamentPayout',
  'TournamentPurchase',
  'TournamentRegister',
  'TournamentUndoRegister',
  'OperatorJackpotCredit',
  'BoostedWin',
]

type GameplayListItemProps = {
  gameActivity: GameplayActivityItem
  isBonusesEnabled: boolean
  /** While its game is being read. */
  isOpening: boolean
  onPress: (gameActivity: GameplayActivityItem) => void
}

/** Something played, with a way back to its game. */
export const GameplayListItem = memo(function GameplayListItem({
  gameActivity,
  isBonusesEnabled,
  isOpening,
  onPress,
}: GameplayListItemProps) {
  const { t } = useTranslation()
  const formatMoment = useFormatMoment()
  const getLabel = useGetTransactionLabel()
  const { txType, gameName, internalGameId, timestamp } = gameActivity
  const title = namedByKind.includes(txType) ? getLabel(txType) : gameName
  const open = internalGameId == null ? undefined : () => onPress(gameActivity)

  return (
    // The button says what a press does, so the row around it is no control of its own.
    <Pressable accessible={false} disabled={!open} onPress={open} style={styles.item}>
      <View style={styles.head}>
        <View style={styles.texts}>
          {!!title && <Typography.Display6 style={styles.title}>{title}</Typography.Display6>}
          <Typography.Subtitle2 type="secondary">{formatMoment(timestamp)}</Typography.Subtitle2>
        </View>
        {open && (
          <Button mini type="secondary" title={t('profile.history.playNowButton')} loading={isOpening} onPress={open} />
        )}
      </View>
      <BalanceLines entry={gameActivity} isBonusesEnabled={isBonusesEnabled} />
    </Pressable>
  )
})

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  item: { paddingVertical: gridSize(1.5), gap: gridSize(0.5) },
  head: { flexDirection: 'row', alignItems: 'flex-start', gap: gridSize(2) },
  texts: { flex: 1 },
  title: { fontWeight: 'bold' },
}))
