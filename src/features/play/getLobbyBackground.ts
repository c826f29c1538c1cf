/** The colours of the studios' own lobbies, by what their names hold. */
const backgrounds = [
  [/evolution/i, 'rgb(29, 29, 39)'],
  [/playtech/i, 'rgb(24, 26, 40)'],
  [/stakelogic/i, 'rgb(26, 27, 27)'],
] as const

export const getLobbyBackground = (lobbyUrlName: string) =>
  backgrounds.find(([name]) => name.test(lobbyUrlName))?.[1] ?? 'rgb(0, 0, 0)'
