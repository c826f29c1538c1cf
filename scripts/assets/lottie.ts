/*
 * Builds Lottie animations as plain objects and packs them into a .lottie archive. Small helpers
 * turn shapes into groups of parts, groups nest in each other, and layers carry them into the
 * finished animation. Callers list parts and layers from back to front, while the format wants the
 * front one first, so the lists are turned round on the way out. Values that may change over time
 * pass through one function, which writes either a fixed value or keyframes.
 */
import { crc32, deflateRawSync } from 'node:zlib'

export const colors = {
  red: '#e5372f',
  amber: '#ffb629',
  gold: '#ffcb3d',
  deepGold: '#c87b06',
  green: '#2fa84f',
  paper: '#f7f9fd',
  slate: '#8796b3',
  ink: '#33415f',
  blue: '#3c74c9',
}

type Part = Record<string, unknown>
type Point = [x: number, y: number]

/** A fixed value, or values for certain frames with a gradual change between them. */
export type Motion<Value> = Value | { over: [frame: number, value: Value][]; ease?: 'soft' | 'even' | 'settle' }

/**
 * Bezier handles between two keyframes: `o` leaves the earlier one and `i` reaches the later one,
 * with x as the share of time and y as the share of the change. `even` lies on the diagonal, so
 * its speed is constant.
 */
const handles = {
  soft: { o: { x: [0.4], y: [0] }, i: { x: [0.6], y: [1] } },
  even: { o: { x: [0.33], y: [0.33] }, i: { x: [0.67], y: [0.67] } },
  settle: { o: { x: [0.3], y: [0.1] }, i: { x: [0.25], y: [1] } },
}

function motion(value: Motion<number | number[]>) {
  if (typeof value === 'number' || Array.isArray(value)) return { a: 0, k: value }
  const { over, ease = 'soft' } = value
  // A keyframe holds a list even for a single number: 25 becomes [25], while [98, 200] stays as it
  // is.
  return { a: 1, k: over.map(([t, s]) => ({ t, s: [s].flat(), ...handles[ease] })) }
}

/**
 * Needs all six digits, as it cuts two for each channel: '#ffb629' gives 1, 0.714 and 0.161.
 */
const rgb = (color: string) =>
  [1, 3, 5].map(start => Number((parseInt(color.slice(start, start + 2), 16) / 255).toFixed(3)))
const fill = (color: string, opacity = 100): Part => ({
  ty: 'fl',
  c: motion([...rgb(color), 1]),
  o: motion(opacity),
  r: 1,
})

type Place = { at?: Motion<number[]>; scale?: Motion<number[]>; turn?: Motion<number>; opacity?: Motion<number> }

/** Parts drawn one over the other, the last on top. */
export function group(parts: Part[], { at = [0, 0], scale = [100, 100], turn = 0, opacity = 100 }: Place = {}): Part {
  // The anchor stays at 0,0, so a group is scaled and turned around its own origin; draw parts
  // around that point.
  const place = { ty: 'tr', p: motion(at), a: motion([0, 0]), s: motion(scale), r: motion(turn), o: motion(opacity) }
  // The transform has to come last in the list. Turning the parts round also puts a fill or stroke
  // behind its shape, which it must follow in order to paint it.
  return { ty: 'gr', it: [...parts.toReversed(), place] }
}

/**
 * Takes the top left corner, while the format places a rectangle by its middle: 16, 84 with a size
 * of 368 by 232 gives 200, 200.
 */
export const box = (x: number, y: number, width: number, height: number, color: string, radius = 0, opacity = 100) =>
  group([
    fill(color, opacity),
    { ty: 'rc', p: motion([x + width / 2, y + height / 2]), s: motion([width, height]), r: motion(radius) },
  ])

export const disc = (x: number, y: number, radius: number, color: string, opacity = 100) =>
  group([fill(color, opacity), { ty: 'el', p: motion([x, y]), s: motion([radius * 2, radius * 2]) }])

/**
 * Handles are relative to their point, so zeros make the sides straight.
 */
const straight = (points: Point[], closed: boolean): Part => ({
  ty: 'sh',
  ks: { a: 0, k: { c: closed, v: points, i: points.map(() => [0, 0]), o: points.map(() => [0, 0]) } },
})

export const polygon = (points: Point[], color: string, opacity = 100) =>
  group([fill(color, opacity), straight(points, true)])

/** A line that can draw itself: `drawn` is the part of it that shows, in percent. */
export const line = (points: Point[], color: string, width: number, drawn: Motion<number> = 100) =>
  group([
    { ty: 'st', c: motion([...rgb(color), 1]), o: motion(100), w: motion(width), lc: 2, lj: 2 },
    { ty: 'tm', s: motion(0), e: motion(drawn), o: motion(0) },
    straight(points, false),
  ])

/**
 * Starts at the top and goes clockwise, outer and inner points in turn: 5, 24, 11 gives ten
 * points, beginning with [0, -24] and [6.5, -8.9].
 */
export const star = (points: number, outer: number, inner: number): Point[] =>
  Array.from({ length: points * 2 }, (_, index) => {
    const radius = index % 2 ? inner : outer
    const turn = (index * Math.PI) / points
    return [Number((radius * Math.sin(turn)).toFixed(1)), Number((-radius * Math.cos(turn)).toFixed(1))]
  })

/** What a layer shows of its parts: everything, or a window. */
type Layer = { parts: Part[]; window?: [x: number, y: number, width: number, height: number] }

/** An animation of 400 by 400, 60 frames a second. */
export function animation(frames: number, layers: Layer[]) {
  const drawn = layers.map(({ parts, window }, index) => ({
    ty: 4,
    ind: index + 1,
    ip: 0,
    op: frames,
    st: 0,
    ks: { p: motion([0, 0, 0]), a: motion([0, 0, 0]), s: motion([100, 100, 100]), r: motion(0), o: motion(100) },
    shapes: parts.toReversed(),
    ...(window && { hasMask: true, masksProperties: [mask(window)] }),
  }))
  return { v: '5.7.0', fr: 60, ip: 0, op: frames, w: 400, h: 400, ddd: 0, assets: [], layers: drawn.toReversed() }
}

const mask = ([x, y, width, height]: NonNullable<Layer['window']>) => {
  const points: Point[] = [
    [x, y],
    [x + width, y],
    [x + width, y + height],
    [x, y + height],
  ]
  return { mode: 'a', inv: false, o: motion(100), x: motion(0), pt: straight(points, true).ks }
}

/** The animation as a .lottie file: a zip archive with a manifest. */
export function pack(name: string, content: object) {
  const manifest = {
    version: '1.0',
    generator: 'scripts/assets',
    author: '',
    animations: [{ id: name, loop: true, autoplay: true, speed: 1 }],
  }
  // The path repeats the `id` in the manifest, by which a player finds the animation.
  const files = { 'manifest.json': manifest, [`animations/${name}.json`]: content }
  const bodies: Buffer[] = []
  const directory: Buffer[] = []
  let offset = 0
  for (const [path, value] of Object.entries(files)) {
    const text = Buffer.from(JSON.stringify(value))
    const data = deflateRawSync(text, { level: 9 })
    // Version 2.0, deflated, 1 January 1980, so that the same drawing always gives the same file.
    const head = Buffer.alloc(26)
    // These 26 bytes are the same in the header before the data and in the directory, so they are
    // built once. The date 33 is month 1 times 32 plus day 1, with year 0 for 1980.
    head.writeUInt16LE(20, 0)
    head.writeUInt16LE(8, 4)
    head.writeUInt16LE(33, 8)
    head.writeUInt32LE(crc32(text), 10)
    head.writeUInt32LE(data.length, 14)
    head.writeUInt32LE(text.length, 18)
    head.writeUInt16LE(path.length, 22)
    const entry = Buffer.alloc(14)
    // Where this file's own header starts, so `offset` may only grow after the entry is written.
    entry.writeUInt32LE(offset, 10)
    directory.push(Buffer.from('PK\x01\x02\x14\x00', 'latin1'), head, entry, Buffer.from(path))
    const body = Buffer.concat([Buffer.from('PK\x03\x04', 'latin1'), head, Buffer.from(path), data])
    bodies.push(body)
    offset += body.length
  }
  const size = directory.reduce((sum, part) => sum + part.length, 0)
  const end = Buffer.alloc(22)
  end.write('PK\x05\x06', 'latin1')
  // Both counts are the number of entries in `files` and must change with it. By now `offset` is
  // the length of all bodies, which is where the directory starts.
  end.writeUInt16LE(2, 8)
  end.writeUInt16LE(2, 10)
  end.writeUInt32LE(size, 12)
  end.writeUInt32LE(offset, 16)
  return Buffer.concat([...bodies, ...directory, end])
}
