import type { SliderConfig } from './SliderProps'

/** The column keeps as much between its entries. */
const GAP = 8

const hasBackground = (entry: SliderConfig | undefined) =>
  entry?.__typename === 'GamesSlider' && !!entry.backgroundImageMobile

/** Rows of games on a picture meet edge to edge, with each other and with the ends of the column. */
export function getSliderMargins(entries: readonly SliderConfig[], index: number) {
  const entry = entries[index]
  if (entry?.__typename !== 'GamesSlider' || !entry.backgroundImageMobile?.url) return undefined
  return {
    marginTop: index === 0 || hasBackground(entries[index - 1]) ? -GAP : GAP,
    marginBottom: index === entries.length - 1 ? -GAP : GAP,
  }
}
