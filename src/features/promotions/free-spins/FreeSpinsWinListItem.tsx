import { useNavigation } from '@react-navigation/native'
import { StyleSheet } from 'react-native-unistyles'
import { format } from '@/base/format/format'
import { Typography } from '@/design-system/atoms/Typography'
import { ListItem } from '@/design-system/components/ListItem'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import type { FreeSpinsAward } from '@/store/operations/free-spins'
import { useFreeSpinsInformation } from './useFreeSpinsInformation'

/** Free spins that are over, with what they have won. Their game may be gone. */
export function FreeSpinsWinListItem({ freeSpin }: { freeSpin: FreeSpinsAward }) {
  const navigation = useNavigation()
  const { appLanguage } = useAppLanguage()
  const { played } = useFreeSpinsInformation(freeSpin)
  const { game, currentWinnings = 0 } = freeSpin

  return (
    <ListItem
      disableGutters
      role={game && 'button'}
      onPress={game && (() => navigation.navigate('GameInfoFormSheet', { game }))}
    >
      <ListItem.Content title={game?.name} caption={`${game?.gameStudio?.name ?? ''} (${played})`} />
      <Typography.Display6 style={styles.amount}>{format(currentWinnings, appLanguage)}</Typography.Display6>
      {game && <ListItem.Chevron />}
    </ListItem>
  )
}

const styles = StyleSheet.create({ amount: { fontWeight: 'bold' } })
