import { drawFigure } from './figures'
import { drawIconPath } from './icons'
import { lights } from './landscape'
import { fit, outline, widthOf } from './lettering'
import { getMotif } from './motifs'
import { drawRays, drawScenery, drawSparks } from './scenery'
import { drawTitle, splitTitle } from './titles'

type Frame = { width: number; height: number }

const svg = ({ width, height }: Frame, body: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" width="${width}" height="${height}"><defs><radialGradient id="shade"><stop offset=".7" stop-opacity=".3"/><stop offset="1" stop-opacity="0"/></radialGradient></defs>${body}</svg>`

/** A dark veil that text can be read on: from clear to dark along the line. */
const veil = ({ width, height }: Frame, line: string, color: string, strength = 0.9) =>
  `<defs><linearGradient id="veil" ${line}><stop stop-color="${color}" stop-opacity="0"/><stop offset="1" stop-color="${color}" stop-opacity="${strength}"/></linearGradient></defs><rect width="${width}" height="${height}" fill="url(#veil)"/>`
const TO_FOOT = 'x2="0" y1=".5" y2="1"'
const TO_LEFT = 'x1=".62" x2="0" y2="0"'

const words = (text: string, x: number, y: number, size: number, more = 'fill="#fff"') =>
  `<path d="${outline('round', text, size)}" transform="translate(${x} ${y})" ${more}/>`

/** A game's poster, 340 by 460. With a jackpot it keeps its foot free for the amount. */
export function drawGame(name: string, { studio = '', jackpot }: { studio?: string; jackpot?: string }) {
  const frame = { width: 340, height: 460 }
  const look = getMotif(name)
  const rows = splitTitle(name).length
  const bottom = jackpot ? 384 : 410
  const y = bottom - (rows > 2 ? 262 : 250)
  return svg(
    frame,
    drawScenery(look, { name, ...frame, x: 170, y }) +
      drawFigure(look, { x: 170, y, size: rows > 2 ? 262 : 284 }) +
      veil(frame, TO_FOOT, lights[look.light].land[1]) +
      drawTitle(name, look.font, { x: 170, bottom, width: 296, highest: rows > 2 ? 58 : 80 }) +
      (jackpot
        ? ''
        : `<path d="${outline('deco', studio.toUpperCase(), 15)}" transform="translate(170 444)" fill="#fff" fill-opacity=".75"/>`),
  )
}

/** A game without a word, 600 by 400, for cards of any shape: all that matters is in the middle. */
export function drawArt(name: string) {
  const frame = { width: 600, height: 400 }
  const look = getMotif(name)
  return svg(
    frame,
    drawScenery(look, { name, ...frame, x: 300, y: 196 }) + drawFigure(look, { x: 300, y: 200, size: 300 }),
  )
}

/** The same with its name, for cards that print none. */
export function drawCard(name: string) {
  const frame = { width: 600, height: 400 }
  const look = getMotif(name)
  return svg(
    frame,
    drawScenery(look, { name, ...frame, x: 300, y: 140 }) +
      drawFigure(look, { x: 300, y: 142, size: 230 }) +
      veil(frame, TO_FOOT, lights[look.light].land[1]) +
      drawTitle(name, look.font, { x: 300, bottom: 360, width: 320, highest: splitTitle(name).length > 1 ? 64 : 84 }),
  )
}

/** A group of games, with its name in white at the foot; `drawnAs` chooses the picture. */
export function drawGroup(title: string, { drawnAs = title, width = '600' }: { drawnAs?: string; width?: string }) {
  const frame = { width: Number(width), height: 375 }
  const look = getMotif(drawnAs)
  const x = frame.width / 2
  return svg(
    frame,
    drawScenery(look, { name: drawnAs, ...frame, x, y: 150 }) +
      drawFigure(look, { x, y: 152, size: 232 }) +
      veil(frame, 'x2="0" y1=".35" y2=".95"', '#05020f') +
      words(title, x, 340, fit('round', title, frame.width - 60, 50)),
  )
}

/** A studio's mark and name on its own colour, 600 by 375. */
export function drawStudio(name: string, { mark = 'star' }: { mark?: string }) {
  const frame = { width: 600, height: 375 }
  const { sky } = lights[getMotif(name).light]
  const size = fit('deco', name, 330, 62)
  return svg(
    frame,
    `<defs><linearGradient id="sky" x2="1" y2="1"><stop stop-color="${sky[1]}"/><stop offset="1" stop-color="${sky[0]}"/></linearGradient></defs><rect width="600" height="375" fill="url(#sky)"/>
<g fill="#fff"><g fill-opacity=".07" transform="translate(330 -30) scale(1.9)">${drawIconPath(mark, 'fill')}</g><g transform="translate(252 76) scale(.375)">${drawIconPath(mark, 'fill')}</g><path d="${outline('deco', name, size)}" transform="translate(300 260)"/></g>`,
  )
}

/** A banner, 360 high: the title and perhaps a line below it on the left, its figure on the right. */
export function drawBanner(title: string, { line = '', width: asked = '840' }: { line?: string; width?: string }) {
  const frame = { width: Number(asked), height: 360 }
  const look = getMotif(title)
  // Tablets cut off the ends of a wide one.
  const margin = Math.max(frame.width - 1030, 0) / 2 + 40
  const size = Math.min(320, frame.width * 0.4)
  const x = frame.width - margin - size * 0.55
  const textWidth = x - size * 0.64 - margin - 12
  const textX = margin + 6 + textWidth / 2
  const rows = splitTitle(title).length
  const highest = Math.min(line ? 104 : 124, 230 / rows)
  const bottom = 180 + rows * highest * 0.4 - (line ? 22 : 0)
  return svg(
    frame,
    drawScenery(look, { name: title, ...frame, x, y: 170 }) +
      veil(frame, TO_LEFT, lights[look.light].sky[0]) +
      drawFigure(look, { x, y: 178, size }) +
      drawTitle(title, look.font, { x: textX, bottom, width: textWidth, highest }) +
      (line && words(line, textX, bottom + 50, fit('round', line, textWidth, 29))),
  )
}

/** A small wide tile, 540 by 200; `drawnAs` chooses its figure. */
export function drawTile(title: string, { words: drawnAs = title }: { words?: string }) {
  const frame = { width: 540, height: 200 }
  const look = getMotif(drawnAs)
  return svg(
    frame,
    drawScenery(look, { name: drawnAs, ...frame, x: 430, y: 96 }) +
      veil(frame, TO_LEFT, lights[look.light].sky[0]) +
      drawFigure(look, { x: 430, y: 102, size: 172 }) +
      words(title, 170, 118, fit('round', title, 280, 54)),
  )
}

/** A game's name alone, 600 wide, to lie on its scenery. */
export function drawName(name: string) {
  const rows = splitTitle(name).length
  const highest = 124 - rows * 8
  const height = Math.round(rows * highest * 0.86 + 44)
  return svg(
    { width: 600, height },
    drawTitle(name, getMotif(name).font, { x: 300, bottom: height - 26, width: 540, highest }),
  )
}

/** A landscape with its figure but without a word, 900 by 600. */
export function drawScene(name: string) {
  const frame = { width: 900, height: 600 }
  const look = getMotif(name)
  return svg(
    frame,
    drawScenery(look, { name, ...frame, x: 450, y: 270 }) + drawFigure(look, { x: 450, y: 285, size: 400 }),
  )
}

/** The landscape alone, 900 by 600, to lie behind other things. */
export function drawBackdrop(name: string) {
  const frame = { width: 900, height: 600 }
  return svg(frame, drawScenery(getMotif(name), { name: `${name}.`, ...frame, x: 450, y: 210 }))
}

/** Light and sparks without a ground, 900 by 300, to lie on any colour. */
export function drawPattern(name: string) {
  const frame = { width: 900, height: 300 }
  return svg(
    frame,
    `${drawRays({ ...frame, x: 760, y: -40 }, 20, 0.07)}<g opacity=".4">${drawSparks({ ...frame, height: 400 }, name, 12)}</g>`,
  )
}

const LOGO_SIZE = 62
const SIGN_WIDTH = 84
export const getLogoWidth = (name: string, mark?: string) =>
  Math.round(widthOf('deco', name, LOGO_SIZE)) + (mark ? SIGN_WIDTH : 0)

/** A word mark, 80 high and as wide as its name; its sign stands before it, on a ground of its own if it has one. */
export function drawLogo(
  name: string,
  { color = '#fff', mark, ground, ink = color }: Partial<Record<'color' | 'mark' | 'ground' | 'ink', string>>,
) {
  const width = getLogoWidth(name, mark)
  const start = mark ? SIGN_WIDTH : 0
  const sign = mark && drawSign(mark, { ground, ink })
  return svg(
    { width, height: 80 },
    `${sign ? `<g transform="translate(0 6) scale(.68)">${sign}</g>` : ''}<path d="${outline('deco', name, LOGO_SIZE)}" transform="translate(${(start + width) / 2} 62)" fill="${color}"/>`,
  )
}

/** A brand's sign, 100 by 100. */
const drawSign = (mark: string, { ground, ink }: { ground?: string; ink: string }) =>
  `${ground ? `<rect width="100" height="100" rx="27" fill="${ground}"/>` : ''}<g fill="${ink}" transform="${ground ? 'translate(17 17) scale(.258)' : 'scale(.39)'}">${drawIconPath(mark, 'fill')}</g>`

/** The sign alone, for the tab of a browser. */
export const drawTabIcon = (mark: string, { ground, ink = '#fff' }: Partial<Record<'ground' | 'ink', string>>) =>
  svg({ width: 100, height: 100 }, drawSign(mark, { ground, ink }))
