import { RichTextNavigator } from './RichTextNavigator'
import { useTabPage } from './useTabPage'

export const RichTextTab = () => <RichTextNavigator urlIdentifier={useTabPage()} />
