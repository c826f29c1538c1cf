import { ComingScreen } from '@/common/ComingScreen'

type VaultWebviewProps = { skin?: string; goBack: () => void }

export const VaultWebview = (_props: VaultWebviewProps) => <ComingScreen />
