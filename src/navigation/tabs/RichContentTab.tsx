import { RichContentNavigator } from './RichContentNavigator'
import { useTabPage } from './useTabPage'

export const RichContentTab = () => <RichContentNavigator urlIdentifier={useTabPage()} />
