import { useEffect, useEffectEvent, useState } from 'react'
import { addRiveEventListener, setRiveTextRun } from '@/common/media/rive'
import { RiveView } from '@/platform/RiveView'
import type { RiveHandle } from '@/platform/RiveView.types'

const STATE_MACHINE_NAME = 'State Machine 1'
const JackpotWonTextRun = { AmountText: 'Amount-Text', JackpotNameText: 'JackpotName-Text' } as const
const JackpotWonRiveEvent = { ParentCloseClick: 'ParentCloseClick' } as const

type JackpotWonRiveWrapperProps = {
  riveSrc: string
  /** In words. */
  amount: string
  jackpotName?: string
  onClose?: () => void
  onError?: () => void
}

/** Tells a player of a jackpot that is theirs; it fills its parent. */
export function JackpotWonRiveWrapper({ riveSrc, amount, jackpotName, onClose, onError }: JackpotWonRiveWrapperProps) {
  const [animation, setAnimation] = useState<RiveHandle>()
  const close = useEffectEvent(() => onClose?.())

  useEffect(() => setRiveTextRun(animation, JackpotWonTextRun.AmountText, amount), [animation, amount])
  useEffect(() => {
    if (jackpotName) setRiveTextRun(animation, JackpotWonTextRun.JackpotNameText, jackpotName)
  }, [animation, jackpotName])
  useEffect(
    () => addRiveEventListener(animation, ({ name }) => name === JackpotWonRiveEvent.ParentCloseClick && close()),
    [animation],
  )

  return (
    <RiveView
      source={riveSrc}
      stateMachine={STATE_MACHINE_NAME}
      fit="contain"
      onChange={setAnimation}
      onError={onError}
      style={fill}
    />
  )
}

const fill = { flex: 1 } as const
