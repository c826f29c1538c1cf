import { ModalFrame } from '@/common/sheets/ModalFrame'
import { JackpotWonRiveWrapper } from '@/features/jackpots/board/JackpotWonRiveWrapper'

type JackpotWonModalProps = {
  riveSrc: string
  amount: string
  jackpotName?: string
  dismiss: () => void
  onError: () => void
}

/** A jackpot win as an animation that fills the screen. */
export const JackpotWonModal = ({ dismiss, ...win }: JackpotWonModalProps) => (
  <ModalFrame dismiss={dismiss}>
    <JackpotWonRiveWrapper {...win} onClose={dismiss} />
  </ModalFrame>
)
