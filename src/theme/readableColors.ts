// For themes and components only. In a browser, style sheets can't use these functions, as they know the theme's
// colours only by name.

/** Red, green and blue of a colour of a palette, from 0 to 255; how much shines through makes no difference. */
function getChannels(color: string) {
  const channels = color.startsWith('#')
    ? color.match(/[\da-f]{2}/gi)?.map(channel => Number.parseInt(channel, 16))
    : color.match(/[\d.]+/g)?.map(Number)
  const [red = 0, green = 0, blue = 0] = channels ?? []
  return [red, green, blue] as const
}

/** How light the eye takes a colour of a palette to be, from 0 to 255. */
export function getBrightness(color: string) {
  const [red, green, blue] = getChannels(color)
  return (299 * red + 587 * green + 114 * blue) / 1000
}

export const isLightColor = (color: string) => getBrightness(color) >= 128

/** Black or white, as all palettes have them: for text on a strong colour. */
export const getInk = (ground: string) => (isLightColor(ground) ? '#030312' : '#ffffff')

function getLuminance(color: string) {
  const [red, green, blue] = getChannels(color).map(channel => {
    const value = channel / 255
    return value <= 0.04045 ? value / 12.92 : ((value + 0.055) / 1.055) ** 2.4
  })
  return 0.2126 * red! + 0.7152 * green! + 0.0722 * blue!
}

/** From 1 for equal colours to 21 for black on white. */
export function getContrast(color: string, ground: string) {
  const [darker, lighter] = [getLuminance(color), getLuminance(ground)].sort((one, other) => one - other)
  return (lighter! + 0.05) / (darker! + 0.05)
}

function mix(color: string, other: string, share: number) {
  const channels = getChannels(other)
  const mixed = getChannels(color).map((channel, index) => channel * (1 - share) + channels[index]! * share)
  return `#${mixed.map(channel => Math.round(channel).toString(16).padStart(2, '0')).join('')}`
}

const getShare = (color: string) => Number(/, ([\d.]+)\)$/.exec(color)?.[1] ?? 1)

/** The colour that results when a colour covers `share` of the ground; by default this is its own opacity. */
export const blend = (color: string, ground: string, share = getShare(color)) => mix(ground, color, share)

/** The colour itself, or its nearest shade that stands out from the other one. For drawings a contrast of 3 is enough. */
export function toReadable(color: string, other: string, contrast = 4.5) {
  let shade = color
  for (let share = 0.02; share <= 1 && getContrast(shade, other) < contrast; share += 0.02)
    shade = mix(color, getInk(other), share)
  return shade
}
