import {
  addRiveTriggerListener,
  fireRiveTrigger,
  playRiveIfNeeded,
  setRiveBooleanProperty,
  setRiveNumberProperty,
  setRiveProperties,
  toRiveLanguage,
} from '@/common/media/rive'
import type { RiveHandle } from '@/platform/RiveView.types'
import { BoosterPackRive, type BoosterPackRiveProps, type PackAnimation } from './BoosterPackRive'

/** What the animation's file calls its parts. */
export const BoosterPackViewModel = {
  Artboard: 'parentArtboard',
  StateMachine: 'StateMachine',
  Language: 'language',
  RankIndex: 'rankIndex',
  CanPlay: 'canPlay',
  ResultIndex: 'resultIndex',
  ServerResponded: 'serverResponded',
  CanViewPrize: 'canViewPrize',
  PlayClicked: 'playClicked',
  StartPlay: 'startPlay',
  ViewPrizeClicked: 'viewPrizeClicked',
} as const

function connect(view: RiveHandle): PackAnimation | undefined {
  const { instance } = view
  if (!instance) return undefined
  return {
    describe({ language, rankIndex, canPlay }) {
      setRiveProperties(instance, {
        [BoosterPackViewModel.Language]: toRiveLanguage(language),
        [BoosterPackViewModel.RankIndex]: rankIndex,
        [BoosterPackViewModel.CanPlay]: canPlay,
      })
      playRiveIfNeeded(view)
    },
    start() {
      fireRiveTrigger(instance, BoosterPackViewModel.StartPlay)
      playRiveIfNeeded(view)
    },
    showResult({ index, redirectUrl }) {
      if (index >= 0) setRiveNumberProperty(instance, BoosterPackViewModel.ResultIndex, index)
      setRiveBooleanProperty(instance, BoosterPackViewModel.CanViewPrize, !!redirectUrl)
      setRiveBooleanProperty(instance, BoosterPackViewModel.ServerResponded, true)
      playRiveIfNeeded(view)
    },
    listen({ onPlay, onViewPrize }) {
      const removers = [
        addRiveTriggerListener(instance, BoosterPackViewModel.PlayClicked, onPlay),
        addRiveTriggerListener(instance, BoosterPackViewModel.ViewPrizeClicked, onViewPrize),
      ]
      return () => removers.forEach(remove => remove?.())
    },
  }
}

/** A pack whose animation has a view model. */
export const BoosterPackRiveDataBinding = (props: BoosterPackRiveProps) => (
  <BoosterPackRive
    {...props}
    artboard={BoosterPackViewModel.Artboard}
    stateMachine={BoosterPackViewModel.StateMachine}
    tellsFreeze
    connect={connect}
  />
)
