import { useNavigation } from '@react-navigation/native'
import { useChangeDepositLimit } from '@/common/limits/useChangeDepositLimit'

/** Sets the weekly limit of a new player, then goes on. A limit that was refused keeps the player where it can be changed. */
export function useSetFirstLimit(goOn: () => void) {
  const navigation = useNavigation()
  const { run, isRunning } = useChangeDepositLimit()

  async function setLimit(value: number) {
    const change = { period: 'Weekly', updateRequestType: 'Update', value } as const
    await run({ change, onAnswer: outcome => outcome !== 'error' && navigation.isFocused() && goOn() })
  }
  return { setLimit, isRunning }
}
