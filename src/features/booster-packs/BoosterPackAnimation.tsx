import type { BoosterPackEntry } from '@/store/booster-pack-client/operations'
import type { BoosterPackRiveProps } from './BoosterPackRive'
import { BoosterPackRiveDataBinding } from './BoosterPackRiveDataBinding'
import { BoosterPackRiveWrapper } from './BoosterPackRiveWrapper'

type BoosterPackAnimationProps = BoosterPackRiveProps & {
  renderMode?: BoosterPackEntry['renderMode']
  /** For files without a view model. */
  stateMachineName?: string
}

/** The animation of a pack, by the kind of its file. */
export const BoosterPackAnimation = ({
  renderMode,
  stateMachineName = 'StateMachine',
  ...props
}: BoosterPackAnimationProps) =>
  renderMode === 'RiveWithDataBinding' ? (
    <BoosterPackRiveDataBinding {...props} />
  ) : (
    <BoosterPackRiveWrapper {...props} stateMachineName={stateMachineName} />
  )
