import { blend, bokeh, disc, glow, many, mist, range, rays, ridge, round, sparks, stars, type Place } from './landscape'

/** The places that pictures show. */
export const scenes = {
  peaks: place =>
    stars(place, 40) +
    glow(place, 260) +
    range(place, { from: 0.62, to: 0.98, rise: 130, step: 70 }) +
    sparks(place, 6),
  hills: place =>
    stars(place, 26) +
    glow(place, 260) +
    disc(place, 118) +
    range(place, { from: 0.66, to: 1, rise: 70, step: 110, isSmooth: true }) +
    sparks(place, 7),
  dunes: place => {
    const { width, height, land, random } = place
    const pyramid = (x: number, size: number) =>
      `<path fill="${blend(land[0], land[1], 0.1)}" d="M${x - size} ${height * 0.72}L${x} ${height * 0.72 - size * 0.95}L${x + size} ${height * 0.72}Z"/><path fill="${blend(land[0], land[1], 0.5)}" d="M${x} ${height * 0.72 - size * 0.95}L${x + size} ${height * 0.72}H${x + size * 0.24}Z"/>`
    return (
      glow(place, 280) +
      disc(place, 108) +
      pyramid(round(width * random(0.08, 0.2)), 120) +
      pyramid(round(width * random(0.8, 0.95)), 160) +
      mist(place, 0.68) +
      range(place, { from: 0.76, to: 1, rise: 46, step: 150, count: 3, isSmooth: true }) +
      sparks(place, 5, '#fff3c0')
    )
  },
  sea: place => {
    const { width, height, x, sky, land, random } = place
    const line = height * 0.6
    const glints = many(46, () => {
      const y = random(line + 6, height)
      const spread = 40 + (y - line) * 0.9
      const length = random(14, 54) * (0.5 + (y - line) / height)
      return `<rect x="${round(x + random(-spread, spread) - length / 2)}" y="${round(y)}" width="${round(length)}" height="${round(1.5 + (y - line) / 60)}" rx="2" fill-opacity="${round(random(0.25, 0.9))}"/>`
    })
    return (
      stars(place, 24) +
      glow(place, 270) +
      disc(place, 112) +
      ridge(place, { at: 0.61, rise: 34, step: 60 }, blend(land[0], sky[2], 0.3)) +
      `<rect y="${line}" width="${width}" height="${height - line}" fill="url(#water)"/><g fill="${sky[2]}">${glints}</g>` +
      ridge(place, { at: 1.02, rise: 40, step: 90, isSmooth: true }, land[1]) +
      sparks(place, 5)
    )
  },
  deep: place => {
    const { width, height, random, sky, land } = place
    const bubbles = many(26, () => {
      const radius = random(2, 9)
      return `<circle cx="${round(random(0, width))}" cy="${round(random(0, height))}" r="${round(radius)}" fill="#fff" fill-opacity=".12" stroke="#fff" stroke-opacity=".5" stroke-width="1.4"/>`
    })
    const weed = many(Math.round(width / 22), () => {
      const foot = random(0, width)
      const size = random(50, 130)
      return `<path d="M${round(foot)} ${height}q${round(random(-26, 26))} ${round(-size / 2)} ${round(random(-12, 12))} ${round(-size)}" stroke-width="${round(random(5, 11))}"/>`
    })
    return (
      `<g transform="translate(0 ${-height * 0.3})">${rays(place, 18, 0.12)}</g>` +
      glow(place, 250, 0.9) +
      range(place, { from: 0.8, to: 1, rise: 60, step: 80, count: 3, isSmooth: true }) +
      `<g fill="none" stroke-linecap="round" stroke="${blend(land[1], sky[1], 0.35)}">${weed}</g>${bubbles}`
    )
  },
  jungle: place => {
    const { width, height, land, random } = place
    const leaf = (x: number, y: number, turn: number, size: number, color: string) =>
      `<g transform="translate(${round(x)} ${round(y)}) rotate(${round(turn)}) scale(${round(size)})"><path fill="${color}" d="M0 0C30-34 96-40 150 0 96 40 30 34 0 0Z"/><path d="M6 0H140" stroke="#fff" stroke-opacity=".16" stroke-width="2"/></g>`
    const frame = (share: number, count: number) =>
      many(count, index => {
        const isLeft = index % 2 === 0
        const y = random(-0.05, 1) * height
        return leaf(
          isLeft ? -24 : width + 24,
          y,
          (isLeft ? 0 : 180) + random(-50, 50),
          random(0.6, 1.1),
          blend(land[0], land[1], share),
        )
      })
    return (
      rays(place, 16, 0.1) +
      glow(place, 260) +
      range(place, { from: 0.7, to: 0.98, rise: 60, step: 50, count: 3, isSmooth: true }) +
      frame(0.35, 10) +
      frame(0.8, 8) +
      sparks(place, 8, '#f6ffc0')
    )
  },
  city: place => {
    const { width, height, land, sky, random } = place
    const row = (at: number, share: number, size: number) => {
      let towers = ''
      let windows = ''
      for (let x = -10; x < width;) {
        const wide = round(random(size * 0.6, size * 1.3))
        const top = round(height * at - random(0.2, 1) * height * 0.26)
        towers += `M${round(x)} ${height}V${top}h${wide}V${height}Z`
        for (let row = top + 8; row < height * 0.8; row += 11)
          for (let column = x + 6; column < x + wide - 7; column += 9)
            if (random() > 0.62) windows += `M${round(column)} ${round(row)}h4v5h-4Z`
        x += wide + random(1, 5)
      }
      return `<path fill="${blend(land[0], land[1], share)}" d="${towers}"/><path fill="${blend(sky[2], '#fff2b0', 0.5)}" fill-opacity="${0.35 + share / 3}" d="${windows}"/>`
    }
    return (
      stars(place, 30) +
      glow(place, 270) +
      row(0.62, 0.15, 34) +
      mist(place, 0.62) +
      row(0.76, 0.6, 48) +
      mist(place, 0.86) +
      row(0.98, 1, 70) +
      sparks(place, 5)
    )
  },
  lanterns: place => {
    const { width, height, random } = place
    const lamps = many(Math.round(width / 15), () => {
      const size = round(random(0.3, 1.25))
      return `<g transform="translate(${round(random(0, width))} ${round(random(0, height * 0.72))}) scale(${size})" fill-opacity="${round(0.45 + size * 0.4)}"><circle r="30" fill="url(#lamp)"/><path d="M-8-10Q0-15 8-10L10 8Q0 12-10 8Z" fill="#ffd27a"/><path d="M-10 8Q0 12 10 8L9 11Q0 14-9 11Z" fill="#ff7a2a"/></g>`
    })
    return (
      stars(place, 30) + glow(place, 250) + range(place, { from: 0.7, to: 1, rise: 90, step: 80, count: 3 }) + lamps
    )
  },
  cave: place => {
    const { width, height, land, sky, random } = place
    const crystals = (share: number, size: number, foot: number) =>
      many(Math.round(width / 26), () => {
        const x = random(-10, width + 10)
        const tall = random(0.4, 1) * size
        const wide = tall * random(0.14, 0.22)
        const color = blend(sky[1], land[1], share)
        return `<g transform="translate(${round(x)} ${round(foot)}) rotate(${round(random(-26, 26))})"><path fill="${color}" d="M${round(-wide)} 12V${round(-tall * 0.8)}L0 ${round(-tall)}V12Z"/><path fill="${blend(color, sky[2], 0.45)}" d="M0 12V${round(-tall)}L${round(wide)} ${round(-tall * 0.78)}V12Z"/></g>`
      })
    const roof = ridge({ ...place, random }, { at: 0.2, rise: 90, step: 34 }, blend(land[0], land[1], 0.75))
    return (
      glow(place, 290) +
      rays(place, 12, 0.07) +
      crystals(0.1, 190, height * 0.84) +
      mist(place, 0.78) +
      crystals(0.5, 130, height * 0.96) +
      `<g transform="translate(0 ${round(height * 0.24)}) scale(1 -1) translate(0 ${-height * 0.02})"><g transform="translate(0 ${-height * 0.02})">${roof.replace(`V${height}`, `V${height * 0.4}`)}</g></g>` +
      sparks(place, 12)
    )
  },
  clouds: place => {
    const { width, height, sky, random } = place
    const bank = (at: number, share: number, size: number) =>
      `<g fill="${blend('#ffffff', sky[1], share)}">${many(Math.round(width / size) + 3, index => `<circle cx="${round((index - 0.5) * size + random(-14, 14))}" cy="${round(height * at + random(-20, 20))}" r="${round(random(0.75, 1.2) * size)}"/>`)}<rect y="${round(height * at)}" width="${width}" height="${height}"/></g>`
    return (
      rays(place, 16, 0.13) +
      glow(place, 280) +
      bank(0.72, 0.55, 44) +
      bank(0.86, 0.35, 60) +
      bank(1.04, 0.15, 78) +
      sparks(place, 8)
    )
  },
  space: place => {
    const { width, height, random, sky } = place
    const nebula = many(9, index => {
      const radius = random(90, 210)
      return `<circle cx="${round(random(0, width))}" cy="${round(random(0, height))}" r="${round(radius)}" fill="url(#${index % 2 ? 'glow' : 'cloud'})" fill-opacity="${round(random(0.25, 0.6))}"/>`
    })
    const planet = (x: number, y: number, radius: number) =>
      `<g transform="translate(${round(x)} ${round(y)})"><circle r="${radius}" fill="${blend(sky[1], sky[2], 0.5)}"/><path fill="${sky[0]}" fill-opacity=".55" d="M${round(radius * 0.5)} ${round(-radius * 0.87)}A${radius} ${radius} 0 1 1 ${round(-radius * 0.87)} ${round(radius * 0.5)} ${round(radius * 1.15)} ${round(radius * 1.15)} 0 0 0 ${round(radius * 0.5)} ${round(-radius * 0.87)}Z"/></g>`
    return (
      nebula +
      stars(place, 90) +
      stars({ ...place, height: height * 1.7 }, 50) +
      planet(width * random(0.05, 0.2), height * random(0.08, 0.2), 34) +
      planet(width * 0.94, height * random(0.62, 0.75), 74) +
      glow(place, 230) +
      sparks(place, 9)
    )
  },
  stage: place => {
    const { width, height, land, sky, random } = place
    const beam = (x: number, turn: number) =>
      `<path d="M${round(x)} -20L${round(x + turn - 60)} ${round(height * 0.86)}H${round(x + turn + 60)}Z" fill="url(#beam)"/>`
    const folds = (side: 0 | 1) =>
      many(5, index => {
        const x = side ? width - index * 17 : index * 17
        const turn = side ? -1 : 1
        return `<path d="M${x} 0h${17 * turn}q${6 * turn} ${height * 0.4} ${-4 * turn - index * 2 * turn} ${height * 0.84}h${-15 * turn}Z" fill="${blend(sky[1], land[1], index % 2 ? 0.75 : 0.4)}"/>`
      })
    return (
      bokeh(place, Math.round(width / 14), [0.05, 0.62]) +
      many(3, index => beam((width * (index + 1)) / 4, random(-70, 70))) +
      glow(place, 260) +
      `<ellipse cx="${place.x}" cy="${round(height * 0.86)}" rx="${round(width * 0.62)}" ry="${round(height * 0.1)}" fill="${blend(land[0], land[1], 0.35)}"/><ellipse cx="${place.x}" cy="${round(height * 0.845)}" rx="${round(width * 0.56)}" ry="${round(height * 0.08)}" fill="${blend(land[0], sky[2], 0.35)}"/>` +
      folds(0) +
      folds(1) +
      sparks(place, 8)
    )
  },
  table: place => {
    const { width, height, land, sky } = place
    const arc = (grow: number, more: string) =>
      `<ellipse cx="${width / 2}" cy="${round(height * 1.12)}" rx="${round(width * (0.85 + grow))}" ry="${round(height * (0.5 + grow))}" ${more}/>`
    return (
      bokeh(place, Math.round(width / 10), [0, 0.55]) +
      glow(place, 280) +
      arc(0.06, `fill="${blend('#7a4a1e', land[1], 0.4)}"`) +
      arc(0.035, 'fill="#d9a441"') +
      arc(0.02, `fill="${blend(land[0], land[1], 0.25)}"`) +
      arc(-0.06, `fill="none" stroke="${sky[2]}" stroke-opacity=".5" stroke-width="2.5"`) +
      arc(-0.13, `fill="none" stroke="${sky[2]}" stroke-opacity=".3" stroke-width="2"`) +
      sparks(place, 6)
    )
  },
  burst: place => rays(place, 22, 0.16) + glow(place, 290) + bokeh(place, 18, [0, 1]) + sparks(place, 12),
  volcano: place => {
    const { width, height, x, land, sky, random } = place
    const top = height * 0.4
    const embers = many(
      46,
      () =>
        `<circle cx="${round(random(0, width))}" cy="${round(random(0, height))}" r="${round(random(1, 3.6))}" fill-opacity="${round(random(0.4, 1))}"/>`,
    )
    return (
      glow(place, 300) +
      range(place, { from: 0.66, to: 0.7, rise: 80, step: 60, count: 2 }) +
      `<path fill="${blend(land[0], land[1], 0.55)}" d="M${round(x - 56)} ${top}Q${x} ${top + 22} ${round(x + 56)} ${top}L${round(x + 270)} ${height}H${round(x - 270)}Z"/>
<path fill="${sky[2]}" d="M${round(x - 44)} ${top + 5}Q${x} ${top + 24} ${round(x + 44)} ${top + 5}L${round(x + 30)} ${top + 90} ${round(x + 50)} ${height * 0.9}H${round(x + 14)}L${round(x + 4)} ${top + 110} ${round(x - 24)} ${height * 0.86}H${round(x - 60)}L${round(x - 26)} ${top + 80}Z" fill-opacity=".85"/>` +
      mist(place, 0.86) +
      ridge(place, { at: 1.02, rise: 70, step: 60 }, land[1]) +
      `<g fill="#ffd27a">${embers}</g>`
    )
  },
  sweets: place => {
    const { width, height, random } = place
    const colors = ['#ff8fc8', '#8fe8ff', '#ffe27a', '#c9a0ff']
    const tree = (index: number) => {
      const size = random(16, 34)
      const x = round(((index + random(0.2, 0.8)) * width) / 6)
      const y = round(height * random(0.6, 0.74))
      return `<path d="M${x} ${y}v${round(size * 3)}" stroke="#fff" stroke-width="5"/><circle cx="${x}" cy="${y}" r="${round(size)}" fill="${colors[index % 4]}"/><path d="M${x} ${y}m${round(-size * 0.6)} 0a${round(size * 0.6)} ${round(size * 0.6)} 0 1 1 ${round(size * 0.6)} ${round(size * 0.6)}" fill="none" stroke="#fff" stroke-width="${round(size / 6)}" stroke-linecap="round"/>`
    }
    return (
      rays(place, 18, 0.14) +
      glow(place, 260) +
      many(6, tree) +
      range(place, { from: 0.78, to: 1, rise: 50, step: 100, count: 3, isSmooth: true }) +
      sparks(place, 10)
    )
  },
} satisfies Record<string, (place: Place) => string>
export type SceneName = keyof typeof scenes
