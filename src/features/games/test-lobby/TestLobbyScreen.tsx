export { ComingScreen as TestLobbyScreen } from '@/common/ComingScreen'
