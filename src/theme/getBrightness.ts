/** How light the eye takes a colour of a palette to be, from 0 to 255; how much shines through makes no difference. */
export function getBrightness(color: string) {
  const channels = color.startsWith('#')
    ? color.match(/[\da-f]{2}/gi)?.map(channel => Number.parseInt(channel, 16))
    : color.match(/[\d.]+/g)?.map(Number)
  const [red = 0, green = 0, blue = 0] = channels ?? []
  return (299 * red + 587 * green + 114 * blue) / 1000
}
