/** The browser's animations have buttons of their own. */
export const assistedPress = (_label: string | undefined, _onPress: () => void) => ({})
