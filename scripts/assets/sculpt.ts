/*
 * Turns a flat SVG drawing into a raised, lit picture in WebP. The drawing is rendered to dots and
 * its opacity taken as a shape; the distance from the edge gives a height, and the slope of that
 * height gives the light. Rim, ground and drawing are laid into one shared picture of floats, so
 * they must come from back to front. Colours stay in linear light until the last step, which
 * bends, trims and shrinks the result.
 */
import sharp from 'sharp'

/** Dots along a side while a drawing is worked on, and in the finished picture. */
const SIZE = 640
const FINISHED_SIZE = 480
const COUNT = SIZE * SIZE

/**
 * Rows follow each other without gaps, so the neighbours of a dot are 1 and SIZE away. The picture
 * uses this type too, but with four numbers a dot.
 */
type Plane = Float32Array
type Color = readonly [red: number, green: number, blue: number]

function plane(value: (index: number) => number): Plane {
  const result = new Float32Array(COUNT)
  for (let index = 0; index < COUNT; index++) result[index] = value(index)
  return result
}
const clamp = (value: number) => Math.min(1, Math.max(0, value))
const smooth = (from: number, to: number, value: number) => {
  // `from` may be the larger one, and the curve then falls: from 0.95 to 0.2, a value of 0.2 gives
  // 1.
  const share = clamp((value - from) / (to - from))
  return share * share * (3 - 2 * share)
}

/** How far each dot of a shape lies from its edge. */
function depthOf(shape: Plane) {
  // Fully covered dots start out as far away, and the sweeps lower them. Soft edge dots keep their
  // cover as a fraction of a step.
  const depth = plane(index => (shape[index]! >= 0.99 ? SIZE : shape[index]!))
  const sweep = (start: number, step: 1 | -1) => {
    for (let index = start; index > SIZE && index < COUNT - SIZE; index += step) {
      // The neighbouring row that this sweep has already passed: the one above on the way down,
      // the one below on the way up.
      const before = index - step * SIZE
      const near = Math.min(depth[index - step]!, depth[before]!) + 1
      const diagonal = Math.min(depth[before - 1]!, depth[before + 1]!) + Math.SQRT2
      depth[index] = Math.min(depth[index]!, near, diagonal)
    }
  }
  // Both sweeps are needed. Across a bar five dots wide the first leaves 1 2 3 4 5, and the
  // second, coming from the other side, makes it 1 2 3 2 1.
  sweep(SIZE + 1, 1)
  sweep(COUNT - SIZE - 2, -1)
  return depth
}

/** Three box blurs, one way and then the other, come close to a soft lens. */
function blur(source: Plane, radius: number) {
  let current = source
  for (const [step, line] of Array.from({ length: 3 }, () => [[1, SIZE] as const, [SIZE, 1] as const]).flat()) {
    const result = new Float32Array(COUNT)
    for (let row = 0; row < SIZE; row++) {
      const at = (place: number) => current[row * line + Math.min(SIZE - 1, Math.max(0, place)) * step]!
      let sum = 0
      for (let place = -radius; place <= radius; place++) sum += at(place)
      for (let place = 0; place < SIZE; place++) {
        result[row * line + place * step] = sum / (2 * radius + 1)
        // Moves the window on by one dot, adding one and dropping one, so a large radius costs no
        // more than a small one. Places past the border repeat the last dot.
        sum += at(place + radius + 1) - at(place - radius)
      }
    }
    current = result
  }
  return current
}

/** The shape as a cushion that is round up to this distance from its edge. */
const domeOf = (shape: Plane, radius: number) => {
  const depth = depthOf(shape)
  // A quarter circle: with a radius of 60, a depth of 30 gives a height of about 52, and from 60
  // inwards the top is flat.
  return plane(index => radius * Math.sqrt(1 - (1 - Math.min(depth[index]! / radius, 1)) ** 2))
}

/** The shape with its gaps and bays closed, grown by `width`. */
function backingOf(shape: Plane, width: number) {
  const distance = depthOf(plane(index => 1 - shape[index]!))
  const grown = plane(index => clamp(width + 0.5 - distance[index]!))
  const isOutside = new Uint8Array(COUNT)
  // Fills the outside from the top left dot, which the grown shape must therefore leave free. Gaps
  // that the fill can't reach count as part of the shape.
  const open = [0]
  while (open.length) {
    const index = open.pop()!
    if (isOutside[index] || grown[index]! >= 0.5) continue
    isOutside[index] = 1
    for (const next of [index - 1, index + 1, index - SIZE, index + SIZE])
      if (next >= 0 && next < COUNT) open.push(next)
  }
  return plane(index => (isOutside[index] ? grown[index]! : 1))
}

type Finish = { edge: number; body: number; relief: number; gloss: number }

/** Lays a shape over the picture, raised and lit from above on the left, with a cool light from below on the right. */
function addLayer(
  picture: Plane,
  shape: Plane,
  colorAt: (index: number) => Color,
  { edge, body, relief, gloss }: Finish,
) {
  const sharpEdge = blur(domeOf(shape, edge), 1)
  const softBody = blur(domeOf(shape, body), 7)
  const height = plane(index => sharpEdge[index]! * 0.8 + softBody[index]! * relief)
  for (let index = SIZE; index < COUNT - SIZE; index++) {
    const cover = shape[index]!
    // Besides saving work, this keeps the division by `cover + below` away from zero.
    if (!cover) continue
    const slopeX = (height[index + 1]! - height[index - 1]!) / 2
    const slopeY = (height[index + SIZE]! - height[index - SIZE]!) / 2
    const z = 1 / Math.hypot(slopeX, slopeY, 1)
    // The direction the surface faces; a flat dot gives 0, 0 and z = 1, and so a daylight of 0.77.
    // Negative y faces up.
    const [x, y] = [-slopeX * z, -slopeY * z]
    const daylight = clamp(0.15 - x * 0.45 - y * 0.7 + z * 0.62)
    const highlight = Math.exp(-((x + 0.34) ** 2 + (y + 0.52) ** 2 + (z - 0.78) ** 2) * 38) * 0.9
    const sky = smooth(0.35, 0.95, -y) * smooth(0.95, 0.2, Math.abs(x)) * 0.14
    const counter = clamp(x * 0.7 + y * 0.55) ** 2 * 0.25
    const color = colorAt(index)
    const at = index * 4
    const below = picture[at + 3]! * (1 - cover)
    for (const channel of [0, 1, 2] as const) {
      // Light adds up correctly only in linear values, so the colour is converted here and back at
      // the very end.
      const own = (color[channel] / 255) ** 2.2
      const light =
        own * (0.32 + 1.15 * daylight) +
        gloss * (highlight + sky * (0.3 + own)) +
        counter * [0.25, 0.45, 1][channel]! * (0.25 + own)
      picture[at + channel] = (light * cover + picture[at + channel]! * below) / (cover + below)
    }
    picture[at + 3] = cover + below
  }
}

const gold: Color[] = [
  [255, 246, 200],
  [255, 205, 60],
  [224, 134, 0],
]
function goldAt(index: number): Color {
  // Runs from 0 at the top to 2 at the bottom; a quarter of the way down it is 0.5, halfway
  // between the first two tones.
  const place = (index / COUNT) * 2
  const [from, to] = place < 1 ? [gold[0]!, gold[1]!] : [gold[1]!, gold[2]!]
  return [0, 1, 2].map(channel => from[channel]! + (to[channel]! - from[channel]!) * (place % 1)) as unknown as Color
}

/** Makes a flat drawing, 260 points wide around 0,0, a glossy figure on a dark ground with a rim of gold. */
export async function sculpt(drawing: string) {
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="-160 -160 320 320" width="${SIZE}" height="${SIZE}">${drawing}</svg>`
  const dots = await sharp(Buffer.from(svg)).ensureAlpha().raw().toBuffer()
  const shape = plane(index => dots[index * 4 + 3]! / 255)
  const drawnAt = (index: number) => dots.subarray(index * 4, index * 4 + 3) as unknown as Color

  // Colours are weighted by cover, so the sums give the mean colour of what is visible. The
  // drawing needs at least one visible dot, as the total cover is the divisor.
  const total = [0, 0, 0, 0]
  for (let index = 0; index < COUNT * 4; index++)
    total[index % 4]! += dots[index]! * (index % 4 === 3 ? 1 : shape[index >> 2]!)
  const ground = [0, 1, 2].map(
    channel => (total[channel]! / total[3]!) * 255 * 0.24 + [10, 2, 18][channel]!,
  ) as unknown as Color

  const depth = blur(depthOf(backingOf(shape, 22)), 2)
  const picture = new Float32Array(COUNT * 4)
  // The backing drawn in by `width` dots from its edge. Cuts of 4 and 10 leave a gold rim 6 dots
  // wide.
  const cut = (width: number) => plane(index => clamp(depth[index]! - width))
  addLayer(picture, cut(4), goldAt, { edge: 5, body: 10, relief: 0.3, gloss: 1.2 })
  addLayer(picture, cut(10), () => ground, { edge: 6, body: 30, relief: 0.3, gloss: 0.25 })
  // The shadow falls 9 rows lower, so the loop starts at row 9. It has to be applied before the
  // drawing is laid on, or it would darken that as well.
  const shadow = blur(shape, 6)
  for (let index = SIZE * 9; index < COUNT; index++)
    for (const channel of [0, 1, 2]) picture[index * 4 + channel]! *= 1 - 0.6 * shadow[index - SIZE * 9]!
  addLayer(picture, shape, drawnAt, { edge: 9, body: 60, relief: 0.5, gloss: 1 })

  const finished = Buffer.from(
    picture.map((value, index) => {
      if (index % 4 === 3) return value * 255
      // Highlights bend towards white instead of being cut.
      const bent = value < 0.75 ? value : 0.75 + 0.25 * (1 - Math.exp((0.75 - value) / 0.4))
      // A value of 1.15 is bent to about 0.91 and ends near 244.
      return 255 * clamp(bent) ** (1 / 2.2)
    }),
  )
  // Trimming before the resize lets the figure fill the square whatever margin the drawing had.
  const trimmed = await sharp(finished, { raw: { width: SIZE, height: SIZE, channels: 4 } })
    .trim({ threshold: 0 })
    .png()
    .toBuffer()
  return sharp(trimmed)
    .resize(FINISHED_SIZE, FINISHED_SIZE, { fit: 'contain', background: '#0000' })
    .webp({ quality: 82, alphaQuality: 85, effort: 6 })
    .toBuffer()
}
