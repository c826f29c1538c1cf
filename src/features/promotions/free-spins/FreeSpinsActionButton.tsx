import { UntilEnd } from '@/common/promotions/countdown/UntilEnd'
import type { FreeSpinsAward } from '@/store/operations/free-spins'
import { FreeSpinsClaimButton } from './FreeSpinsClaimButton'
import { FreeSpinsPlayButton } from './FreeSpinsPlayButton'

/** The next step with an award: take it or play with it. */
export function FreeSpinsActionButton({ freeSpin }: { freeSpin: FreeSpinsAward }) {
  const { id, status, expiryDate } = freeSpin
  if (status !== 'Awarded' && status !== 'ReadyToBeClaimed') return null
  return (
    <UntilEnd endsAt={expiryDate}>
      {status === 'Awarded' ? <FreeSpinsPlayButton freeSpin={freeSpin} /> : <FreeSpinsClaimButton freeSpinsId={id} />}
    </UntilEnd>
  )
}
