/** Screens look up the tab bar by this name, to hear its presses or to learn that they lie inside it. */
export const TABS_NAVIGATOR_ID = 'TabsNavigator'
