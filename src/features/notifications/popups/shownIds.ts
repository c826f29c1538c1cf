/** Every header looks for popups, and marking them as read may fail; each is offered only once while the app runs. */
export const shownIds = new Set<string>()
