/** Whether the eye takes a colour of a palette for light; how much shines through makes no difference. */
export function isLightColor(color: string) {
  const channels = color.startsWith('#')
    ? color.match(/[\da-f]{2}/gi)?.map(channel => Number.parseInt(channel, 16))
    : color.match(/[\d.]+/g)?.map(Number)
  const [red = 0, green = 0, blue = 0] = channels ?? []
  return (299 * red + 587 * green + 114 * blue) / 1000 >= 128
}
