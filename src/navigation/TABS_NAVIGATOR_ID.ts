/** Screens of the frame look up the tab bar by this name, to learn that they lie inside it. */
export const TABS_NAVIGATOR_ID = 'TabsNavigator'
