import { addRiveEventListener, getLanguageIndex, setRiveInput, triggerRiveInput } from '@/common/media/rive'
import type { RiveHandle } from '@/platform/RiveView.types'
import { BoosterPackRive, type BoosterPackRiveProps, type PackAnimation } from './BoosterPackRive'

/** What the animation's file calls its inputs and events. */
export const RiveConstants = {
  /** The nested artboard that owns all inputs. */
  ChildArtBoard: 'ChildArtboard',
  LangIndex: 'langIndex',
  AllowedToPlay: 'AllowedToPlay',
  StartPlay: 'StartPlay',
  ResultIndex: 'ResultIndex',
  ReceivedServerResponse: 'ReceivedServerResponse',
  RedirectAvailable: 'redirectAvailable',
  ParentSpinClick: 'ParentSpinClick',
  ParentRedirectClick: 'ParentRedirectClick',
} as const
const ARTBOARD = RiveConstants.ChildArtBoard

const connect = (view: RiveHandle): PackAnimation => ({
  describe({ language, canPlay }) {
    setRiveInput(view, RiveConstants.LangIndex, getLanguageIndex(language), ARTBOARD)
    setRiveInput(view, RiveConstants.AllowedToPlay, canPlay, ARTBOARD)
  },
  start: () => triggerRiveInput(view, RiveConstants.StartPlay, ARTBOARD),
  showResult({ index, redirectUrl }) {
    if (index >= 0) setRiveInput(view, RiveConstants.ResultIndex, index, ARTBOARD)
    setRiveInput(view, RiveConstants.ReceivedServerResponse, true, ARTBOARD)
    if (redirectUrl) setRiveInput(view, RiveConstants.RedirectAvailable, true, ARTBOARD)
  },
  listen: ({ onPlay, onViewPrize }) =>
    addRiveEventListener(view, ({ name }) => {
      if (name === RiveConstants.ParentSpinClick) onPlay()
      else if (name === RiveConstants.ParentRedirectClick) onViewPrize()
    }),
})

/** A pack whose animation has inputs and events. */
export const BoosterPackRiveWrapper = ({
  stateMachineName,
  ...props
}: BoosterPackRiveProps & { stateMachineName: string }) => (
  <BoosterPackRive {...props} stateMachine={stateMachineName} tellsFreeze={false} connect={connect} />
)
