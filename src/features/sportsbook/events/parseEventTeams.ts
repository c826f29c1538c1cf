/** The two sides of a match, where its name tells them apart. */
export function parseEventTeams(name: string): [string, string] | undefined {
  const [home, away, ...more] = name
    .split(/\s+vs?\.?\s+/i)
    .map(side => side.trim())
    .filter(Boolean)
  return home && away && !more.length ? [home, away] : undefined
}
