import { addRiveEventListener, getLanguageIndex, setRiveInput, triggerRiveInput } from '@/common/rive'
import type { RiveHandle } from '@/platform/RiveView.types'
import { BoosterPackRive, type BoosterPackRiveProps, type PackAnimation } from './BoosterPackRive'

/** The nested artboard that owns all inputs. */
const ARTBOARD = 'ChildArtboard'

const connect = (view: RiveHandle): PackAnimation => ({
  describe({ language, canPlay }) {
    setRiveInput(view, 'langIndex', getLanguageIndex(language), ARTBOARD)
    setRiveInput(view, 'AllowedToPlay', canPlay, ARTBOARD)
  },
  start: () => triggerRiveInput(view, 'StartPlay', ARTBOARD),
  showResult({ index, redirectUrl }) {
    if (index >= 0) setRiveInput(view, 'ResultIndex', index, ARTBOARD)
    setRiveInput(view, 'ReceivedServerResponse', true, ARTBOARD)
    if (redirectUrl) setRiveInput(view, 'redirectAvailable', true, ARTBOARD)
  },
  listen: ({ onPlay, onViewPrize }) =>
    addRiveEventListener(view, ({ name }) => {
      if (name === 'ParentSpinClick') onPlay()
      else if (name === 'ParentRedirectClick') onViewPrize()
    }),
})

/** A pack whose animation has inputs and events. */
export const BoosterPackRiveWrapper = ({
  stateMachineName,
  ...props
}: BoosterPackRiveProps & { stateMachineName: string }) => (
  <BoosterPackRive {...props} stateMachine={stateMachineName} tellsFreeze={false} connect={connect} />
)
