import {
  addRiveTriggerListener,
  fireRiveTrigger,
  playRiveIfNeeded,
  setRiveBooleanProperty,
  setRiveNumberProperty,
  setRiveProperties,
  toRiveLanguage,
} from '@/common/rive'
import type { RiveHandle } from '@/platform/RiveView.types'
import { BoosterPackRive, type BoosterPackRiveProps, type PackAnimation } from './BoosterPackRive'

function connect(view: RiveHandle): PackAnimation | undefined {
  const { instance } = view
  if (!instance) return undefined
  return {
    describe({ language, rankIndex, canPlay }) {
      setRiveProperties(instance, { language: toRiveLanguage(language), rankIndex, canPlay })
      playRiveIfNeeded(view)
    },
    start() {
      fireRiveTrigger(instance, 'startPlay')
      playRiveIfNeeded(view)
    },
    showResult({ index, redirectUrl }) {
      if (index >= 0) setRiveNumberProperty(instance, 'resultIndex', index)
      setRiveBooleanProperty(instance, 'canViewPrize', !!redirectUrl)
      setRiveBooleanProperty(instance, 'serverResponded', true)
      playRiveIfNeeded(view)
    },
    listen({ onPlay, onViewPrize }) {
      const removers = [
        addRiveTriggerListener(instance, 'playClicked', onPlay),
        addRiveTriggerListener(instance, 'viewPrizeClicked', onViewPrize),
      ]
      return () => removers.forEach(remove => remove?.())
    },
  }
}

/** A pack whose animation has a view model. */
export const BoosterPackRiveDataBinding = (props: BoosterPackRiveProps) => (
  <BoosterPackRive {...props} artboard="parentArtboard" stateMachine="StateMachine" tellsFreeze connect={connect} />
)
