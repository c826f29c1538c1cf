import { useRoute } from '@react-navigation/native'
import type { AppParamList } from './AppStack'

/** What the screen was opened with. A screen names its own route. */
export const useParams = <Name extends keyof AppParamList>(_name: Name) => useRoute().params as AppParamList[Name]
