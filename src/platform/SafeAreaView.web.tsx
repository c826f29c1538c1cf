import { View, type ViewProps } from 'react-native'
import type { Edges } from 'react-native-safe-area-context'

/** The browser keeps its own bars off the page. */
export const SafeAreaView = ({ edges: _edges, ...rest }: ViewProps & { edges?: Edges }) => <View {...rest} />
