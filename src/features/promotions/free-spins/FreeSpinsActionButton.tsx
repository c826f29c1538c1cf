import type { FreeSpinsAward } from '@/store/operations/free-spins'
import { FreeSpinsClaimButton } from './FreeSpinsClaimButton'
import { FreeSpinsPlayButton } from './FreeSpinsPlayButton'

/** The next step with an award: take it or play with it. */
export function FreeSpinsActionButton({ freeSpin }: { freeSpin: FreeSpinsAward }) {
  if (freeSpin.status === 'Awarded') return <FreeSpinsPlayButton freeSpin={freeSpin} />
  return freeSpin.status === 'ReadyToBeClaimed' ? <FreeSpinsClaimButton freeSpinsId={freeSpin.id} /> : null
}
