import { ComingScreen } from '@/common/ComingScreen'

type BoosterPackWebviewProps = { skinType?: string; goBack: () => void }

export const BoosterPackWebview = (_props: BoosterPackWebviewProps) => <ComingScreen />
