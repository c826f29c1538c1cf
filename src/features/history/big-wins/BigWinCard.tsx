import { useNavigation } from '@react-navigation/native'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import { Button } from '@/design-system/atoms/Button'
import { IconSvg } from '@/design-system/atoms/IconSvg'
import { useTranslation } from '@/i18n/useTranslation'
import type { UserBigWin } from '@/store/operations/account'
import { getMultiplierCoin } from './getMultiplierCoin'
import { UserWinCard } from './UserWinCard'

/** A win in a game, with the way back to it. */
export function BigWinCard({ win }: { win: UserBigWin }) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { icon } = useUnistyles().theme.color
  const { game, multiplier } = win
  const open = game ? () => navigation.navigate('GameInfoFormSheet', { game }) : undefined
  return (
    <UserWinCard
      name={game?.name ?? ''}
      win={win}
      icon={<IconSvg source={getMultiplierCoin(multiplier)} color={icon.primary} />}
      onPress={open}
    >
      {open && (
        <Button
          mini
          type="secondary"
          title={t('profile.myBigWins.playGameButton')}
          onPress={open}
          style={styles.button}
        />
      )}
    </UserWinCard>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({ button: { marginTop: gridSize() } }))
