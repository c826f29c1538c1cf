/** How itsme wants its buttons to look, whatever the look of the app. */
export const itsmeBrand = { color: 'rgb(255, 70, 18)', onColor: 'white', radius: 12 }
