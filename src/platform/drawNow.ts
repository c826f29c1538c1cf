/** Makes a change of what is on screen. */
export const drawNow = (change: () => void) => change()
