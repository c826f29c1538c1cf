/** Lets a keyboard press a control, or a text. A phone does so by itself. */
export const keyPress = { control: {}, text: {} }
