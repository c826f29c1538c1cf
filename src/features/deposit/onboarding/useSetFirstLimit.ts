import { useNavigation } from '@react-navigation/native'
import { useChangeDepositLimit } from '@/common/limits/useChangeDepositLimit'
import type { Message } from '@/core/writing/tellOutcome'

/** Sets the weekly limit of a new player, then goes on. A limit that was refused keeps the player where it can be changed. */
export function useSetFirstLimit(goOn: (outcome: Message) => unknown) {
  const navigation = useNavigation()
  const { run, isRunning } = useChangeDepositLimit()

  async function setLimit(value: number) {
    const change = { period: 'Weekly', updateRequestType: 'Update', value } as const
    await run({ change, onAnswer: outcome => outcome.type !== 'error' && navigation.isFocused() && goOn(outcome) })
  }
  return { setLimit, isRunning }
}
