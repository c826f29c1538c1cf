/*
 * Draws the app's flat pictures as SVG markup: round tokens, payment marks, phone screens, camera
 * hints and illustrations. Small helpers return fragments, each set joins them on a canvas of its
 * own size through `picture`, and one record at the end gathers the results under folder and file.
 * Within a string, what comes later covers what came earlier, so the order of the fragments is
 * part of the drawing. Everything is drawn while the module loads, so a constant has to stand
 * above the sets that use it.
 */
import { drawBadge, drawWordmark, services } from '../icons/marks'
import { withIcons } from '../icons/readIcon'
import { emblem, picture, type Ramp } from './artwork'

/** A round token with an emblem, or an icon of the set, on it. */
const token = (ground: Ramp, subject: string) =>
  picture(
    192,
    192,
    `<circle cx="96" cy="96" r="92" fill="url(#accent)"/><circle cx="96" cy="96" r="80" fill="url(#main)"/>${subject}`,
    { main: ground, accent: [ground[0], ground[1], ground[2]] },
  )
/**
 * Draws the icon twice, first in faint black and 5 points lower as a shadow, then in its colour.
 * At .44 an icon of 256 points is about 113 wide, so a shift of 40 puts its middle close to 96,
 * the middle of the token. `fill/…` is no id within the picture, which is why the markup goes
 * through `withIcons`.
 */
const glyph = (icon: string, fill = '#fff') =>
  withIcons(
    `<use href="fill/${icon}" fill="#0003" transform="translate(40 45) scale(.44)"/><use href="fill/${icon}" fill="${fill}" transform="translate(40 40) scale(.44)"/>`,
  )

/**
 * The ramps run from light through a middle tone to dark. A token uses the same ramp for its rim
 * and its face, so a new one should keep this order to match the others.
 */
const violet: Ramp = ['#b48cff', '#6d3be0', '#35128a']
const blue: Ramp = ['#8fd0ff', '#2277d8', '#0b3a85']
const green: Ramp = ['#a6efb8', '#1f9d57', '#075c30']
const red: Ramp = ['#ffb09e', '#e0372f', '#8a0f12']
const amber: Ramp = ['#ffe2a0', '#ef8b12', '#9a4a00']
const night: Ramp = ['#7f8db0', '#33415f', '#121a2d']

/**
 * The keys become file names as they stand: `jackpot` ends up as `notificationIcons/jackpot`, so
 * renaming a key renames the picture.
 */
const notificationIcons = {
  'super-boost': token(violet, emblem('rocket', 98, 88, 0.6)),
  'gaming-spin': token(night, emblem('wheel', 96, 96, 0.66)),
  'gaming-tournament': token(blue, emblem('trophy', 96, 98, 0.6)),
  jackpot: token(red, emblem('crown', 96, 100, 0.6)),
  voucher: token(green, glyph('ticket')),
  'purchased-item': token(violet, emblem('coin', 96, 102, 0.64)),
  'bundle-awarded': token(amber, glyph('gift')),
  'sport-bonuses': token(green, emblem('ball', 96, 96, 0.78)),
  promo: token(red, glyph('seal-percent')),
  important: token(amber, glyph('bell-ringing')),
  information: token(blue, glyph('info')),
}

/**
 * Marks are laid out on a square of 256 and shrunk to the canvas: 256 times .5625 is 144. Changing
 * one of the two numbers without the other crops the mark or leaves a gap.
 */
const mark = (body: string) => picture(144, 144, `<g transform="scale(.5625)">${withIcons(body)}</g>`)
/**
 * Gives two entries for one name, so `skrill` becomes `skrill-light` and `skrill-dark`. The result
 * is an object to be spread into a set.
 */
const bothWays = (name: string, wordmark: Parameters<typeof drawWordmark>[0]) => ({
  [`${name}-light`]: mark(drawWordmark(wordmark, 'light')),
  [`${name}-dark`]: mark(drawWordmark(wordmark, 'dark')),
})
/**
 * A badge has one fill and gives one picture. The wordmarks carry a colour for either appearance
 * and give two each, which makes eight pictures in all.
 */
const payment = {
  paypal: mark(drawBadge({ text: 'pay', font: 'soft', ground: 'tile', fill: '#1b3f92' })),
  paysafecard: mark(drawBadge({ text: 'safe', font: 'soft', ground: 'tile', fill: '#0a77b8' })),
  ...bothWays('neteller', { text: 'NET', light: '#3f6f1d', dark: '#c9f08f', accent: '#83ba3b' }),
  ...bothWays('skrill', { text: 'Skrill', font: 'soft', light: '#7a1f5c', dark: '#f3b5dc', accent: '#b0368a' }),
  ...bothWays('rapid-transfer', { text: 'Rapid', font: 'soft', light: '#14345f', dark: '#ffffff', accent: '#f08a1d' }),
}

/**
 * One colour for each role on the drawn screen, so that both appearances share a single drawing.
 * `strong` is for the heading bars and the first tab, `line` for the lesser text and the other
 * tabs, and `bar` for the picture areas.
 */
type Tones = { root: string; card: string; bar: string; line: string; strong: string }
const day: Tones = { root: '#f0f2f7', card: '#ffffff', bar: '#d9deea', line: '#c3cad9', strong: '#2b3244' }
const dusk: Tones = { root: '#101621', card: '#232832', bar: '#3a4252', line: '#4d5669', strong: '#eef1f7' }

/** A small phone screen: header, a wide card, tiles and the tab bar. */
const screen = ({ root, card, bar, line, strong }: Tones) =>
  `<rect width="404" height="712" fill="${root}"/><rect x="28" y="36" width="120" height="24" rx="12" fill="${strong}"/><circle cx="352" cy="48" r="20" fill="${bar}"/>
<rect x="28" y="88" width="348" height="164" rx="20" fill="${card}"/><rect x="52" y="164" width="150" height="18" rx="9" fill="${strong}"/><rect x="52" y="196" width="210" height="14" rx="7" fill="${line}"/><circle cx="318" cy="148" r="34" fill="${bar}"/>
${[0, 1, 2, 3].map(index => `<g transform="translate(${28 + (index % 2) * 180} ${276 + Math.floor(index / 2) * 172})"><rect width="168" height="156" rx="20" fill="${card}"/><rect x="16" y="16" width="136" height="80" rx="12" fill="${bar}"/><rect x="16" y="114" width="90" height="14" rx="7" fill="${line}"/></g>`).join('')}
<rect y="628" width="404" height="84" fill="${card}"/>${[60, 154, 250, 344].map((x, index) => `<circle cx="${x}" cy="670" r="15" fill="${index ? line : strong}"/>`).join('')}`
/**
 * The border is 6 wide and its path lies 3 inside the canvas, so it covers exactly the outer 6
 * points. Its radius of 33 plus half the stroke gives 36, the radius of the clip; change them
 * together or the corners of the screen show past the border. The border comes last to cover the
 * clipped edge.
 */
const phone = (body: string) =>
  picture(
    404,
    712,
    `<clipPath id="phone"><rect width="404" height="712" rx="36"/></clipPath><g clip-path="url(#phone)">${body}</g><rect x="3" y="3" width="398" height="706" rx="33" fill="none" stroke="#8d97ad" stroke-width="6"/>`,
  )
/**
 * The `system` picture holds both screens: the day one in full, and over it the dusk one, clipped
 * to the triangle at the lower right. The cut runs from the top right corner to the bottom left
 * one.
 */
const theme = {
  light: phone(screen(day)),
  dark: phone(screen(dusk)),
  system: phone(
    `${screen(day)}<clipPath id="half"><path d="M404 0V712H0Z"/></clipPath><g clip-path="url(#half)">${screen(dusk)}</g>`,
  ),
}

/** An identity card, 300 by 190, around its middle. */
const idCard = `<g transform="translate(-150 -95)"><rect width="300" height="190" rx="16" fill="#dfeaf7"/><path d="M0 16A16 16 0 0 1 16 0H284A16 16 0 0 1 300 16V44H0Z" fill="#3c74c9"/><rect x="20" y="16" width="110" height="12" rx="6" fill="#fff"/>
<rect x="20" y="62" width="82" height="104" rx="8" fill="#a9c3e6"/><circle cx="61" cy="102" r="19" fill="#4a658f"/><path d="M29 166Q31 128 61 128 91 128 93 166Z" fill="#4a658f"/>
<g fill="#6d87ad"><rect x="122" y="66" width="150" height="12" rx="6"/><rect x="122" y="92" width="112" height="12" rx="6"/><rect x="122" y="118" width="132" height="12" rx="6"/></g><rect x="122" y="148" width="64" height="16" rx="5" fill="#f0a63a"/></g>`
/**
 * Four rounded brackets around 0,0, like the card, so both can sit in one group and scale
 * together. They reach 178 to the sides and 122 up and down, which leaves 28 and 27 points around
 * a card of 300 by 190.
 */
const corners = (color: string) =>
  `<path d="M-178-78V-110A12 12 0 0 1-166-122H-134M134-122H166A12 12 0 0 1 178-110V-78M178 78V110A12 12 0 0 1 166 122H134M-134 122H-166A12 12 0 0 1-178 110V78" fill="none" stroke="${color}" stroke-width="9" stroke-linecap="round"/>`
const desk = (color: string) => `<rect width="640" height="360" fill="${color}"/>`
/**
 * A star with four points and hollow sides, 60 across at a scale of 1, with x and y as its middle.
 */
const sparkle = (x: number, y: number, scale: number) =>
  `<path d="M0-30Q4-4 30 0 4 4 0 30-4 4-30 0-4-4 0-30Z" fill="#fff" transform="translate(${x} ${y}) scale(${scale})"/>`

/**
 * Hints on a canvas of 640 by 360, with card and brackets moved to its middle at 320, 180. The
 * brackets come after the card, and in `help-blur` they stand outside the blurred group, so they
 * stay sharp. There the card is drawn a second time at half strength, 16 to the right and 8 down,
 * as a double image. `url(#blur)` is not defined in these strings and relies on `picture`.
 */
const microblink = {
  'help-camera-lens': picture(
    640,
    360,
    `${desk('#2d6f8f')}<g transform="rotate(-8 320 180)"><rect x="200" y="40" width="240" height="460" rx="38" fill="#1b2333"/><rect x="206" y="46" width="228" height="448" rx="33" fill="#2c3850"/><rect x="226" y="66" width="120" height="212" rx="34" fill="#151c2a"/>
${[118, 226].map(y => `<circle cx="286" cy="${y}" r="42" fill="#3c4a66"/><circle cx="286" cy="${y}" r="33" fill="#0b101b"/><circle cx="286" cy="${y}" r="19" fill="#2c63b8"/><circle cx="277" cy="${y - 10}" r="8" fill="#cfe6ff"/>`).join('')}<circle cx="386" cy="100" r="14" fill="#ffe9a8"/></g>
<path d="M640 250 470 170Q440 158 424 182 410 204 434 220L560 360H640Z" fill="#f2c3a0"/><path d="M392 150 520 122 560 236 420 262Z" fill="#eaf6ff"/><path d="M392 150 520 122 532 156 398 186Z" fill="#c4e2f5"/>
${sparkle(190, 92, 1)}${sparkle(232, 48, 0.55)}${sparkle(166, 250, 0.7)}`,
  ),
  'help-occlusion': picture(
    640,
    360,
    `${desk('#7a5a49')}<g transform="translate(320 180) scale(1.12)">${idCard}${corners('#fff')}</g>
<path d="M640 150 496 166Q400 172 372 214 362 246 400 252L470 248Q430 288 470 306L640 330Z" fill="#f0bf9b"/><path d="M372 214Q362 246 400 252L470 248" fill="none" stroke="#c98d66" stroke-width="5" stroke-linecap="round"/><path d="M376 218Q388 196 420 190L426 214Q400 222 384 238 372 232 376 218Z" fill="#fbdcc6"/>`,
  ),
  'help-lighting': picture(
    640,
    360,
    `${desk('#1d212c')}<g transform="translate(320 180) scale(.92)">${idCard}<rect x="-150" y="-95" width="300" height="190" rx="16" fill="#0b0e16" opacity=".66"/>${corners('#8d97ad')}</g>
<path d="M250 0H330L420 360H190Z" fill="#fff3c4" opacity=".13"/><ellipse cx="292" cy="168" rx="62" ry="44" fill="#fffbe8" filter="url(#blur)"/>`,
  ),
  'help-blur': picture(
    640,
    360,
    `${desk('#4d6a5d')}<g transform="translate(320 180) scale(.92)"><g filter="url(#blur)">${idCard}<g opacity=".5" transform="translate(16 8)">${idCard}</g></g>${corners('#fff')}</g>`,
  ),
}

/**
 * Drawn around 0,0 with a radius of 50, so the scale gives the size directly: 1.5 makes it 150
 * across. The green disc is 8 smaller in radius, which leaves a white ring.
 */
const tick = (x: number, y: number, scale: number) =>
  `<g transform="translate(${x} ${y}) scale(${scale})"><circle r="50" fill="#fff"/><circle r="42" fill="url(#green)"/><path d="M-19 1-6 15 20-14" fill="none" stroke="#fff" stroke-width="11" stroke-linecap="round" stroke-linejoin="round"/></g>`
/**
 * The dark disc lies 4 points lower and shows as the coin's thickness. The coin resolves its own
 * icon, so callers can put the result straight into their markup. An icon of 256 at .25 is 64
 * wide, hence the shift by -32.
 */
const coin = (x: number, y: number, scale: number) =>
  withIcons(
    `<g transform="translate(${x} ${y}) scale(${scale})"><circle r="50" cy="4" fill="#a85c00"/><circle r="50" fill="url(#gold)"/><circle r="38" fill="none" stroke="#a85c00" stroke-opacity=".5" stroke-width="4"/><use href="bold/currency-eur" fill="#8a4a00" transform="translate(-32 -32) scale(.25)"/></g>`,
  )

/**
 * The canvases differ in size, so positions can't be carried from one drawing to another. Drawings
 * that use `url(#main)` pass their own ramp for it. In `deposit-limit` the right half of the
 * shield is painted again in thin black, which makes it look folded along the middle.
 */
const illustrations = {
  'bank-verification': picture(
    615,
    606,
    `<circle cx="308" cy="310" r="270" fill="#3f86e0" opacity=".16"/><rect x="166" y="50" width="284" height="512" rx="44" fill="#1b2740"/><rect x="182" y="66" width="252" height="480" rx="30" fill="#f4f8ff"/><rect x="268" y="80" width="80" height="14" rx="7" fill="#1b2740"/>
${withIcons('<use href="fill/bank" fill="#2c63b8" transform="translate(212 126) scale(.75)"/>')}
<g fill="#c6d6ee"><rect x="212" y="356" width="192" height="22" rx="11"/><rect x="212" y="394" width="132" height="22" rx="11"/></g><rect x="212" y="454" width="192" height="56" rx="20" fill="#2c63b8"/><rect x="262" y="475" width="92" height="14" rx="7" fill="#fff"/>
${tick(454, 330, 1.5)}${coin(132, 420, 1.05)}${coin(92, 216, 0.62)}`,
  ),
  'deposit-limit': picture(
    240,
    240,
    `<path d="M120 12 212 42V116C212 172 176 210 120 230 64 210 28 172 28 116V42Z" fill="url(#main)"/><path d="M120 12 212 42V116C212 172 176 210 120 230Z" fill="#000" opacity=".12"/>${coin(120, 116, 1.15)}`,
    { main: ['#8fd0ff', '#2277d8', '#0b3a85'] },
  ),
  'playing-break': picture(
    240,
    240,
    `<g fill="none" stroke="#9fb2d0" stroke-width="11" stroke-linecap="round"><path d="M82 70Q66 50 82 32T82 10"/><path d="M122 70Q106 50 122 32T122 10"/></g><path d="M168 108H186A32 32 0 0 1 186 172H160" fill="none" stroke="url(#main)" stroke-width="18"/>
<path d="M30 86H174V152A50 50 0 0 1 124 202H80A50 50 0 0 1 30 152Z" fill="url(#main)"/><path d="M30 86H174V102H30Z" fill="#fff" opacity=".35"/><rect x="78" y="122" width="17" height="48" rx="7" fill="#fff"/><rect x="109" y="122" width="17" height="48" rx="7" fill="#fff"/><rect x="16" y="212" width="172" height="16" rx="8" fill="#7d8fae"/>`,
    { main: ['#ffc48a', '#f0782a', '#a83e06'] },
  ),
  'itsme-identity': picture(
    480,
    480,
    `<circle cx="240" cy="240" r="226" fill="#ff4612" opacity=".14"/><g transform="translate(212 262) rotate(-8) scale(1.12)">${idCard}</g><g transform="translate(262 60) scale(.62)"><rect x="-6" y="-6" width="268" height="268" rx="64" fill="#fff"/>${services.ItsmeApp}</g>${tick(372, 356, 1.1)}`,
  ),
  // Half transparent, so that the card takes the tone of the screen and text of either appearance stays readable on it.
  'payment-credential-background': picture(
    800,
    500,
    `<rect width="800" height="500" fill="#7d8fb5" opacity=".24"/><path d="M0 330C190 230 300 420 520 330S740 170 800 190V500H0Z" fill="#7d8fb5" opacity=".14"/><path d="M0 420C220 330 360 500 560 410S760 300 800 300V500H0Z" fill="#7d8fb5" opacity=".14"/>
<g fill="none" stroke="#7d8fb5" stroke-opacity=".3" stroke-width="3"><circle cx="700" cy="80" r="60"/><circle cx="700" cy="80" r="110"/><circle cx="700" cy="80" r="160"/></g>`,
  ),
}

/** The brand's star: five facets, each half in the shade. */
const star = () => {
  // An angle of 0 points up and grows clockwise, as y runs downwards. The centre is at 136 and not
  // 128, because the star reaches 122 up but only about 99 down; this brings the space above and
  // below closer together.
  const point = (turn: number, radius: number) =>
    `${(128 + radius * Math.sin(turn)).toFixed(1)} ${(136 - radius * Math.cos(turn)).toFixed(1)}`
  const fifth = (2 * Math.PI) / 5
  const facets = Array.from({ length: 5 }, (_, index) => {
    const turn = index * fifth
    // A triangle from the centre to the tip and on to the notch beside it, half a fifth or 36
    // degrees away. `side` picks the notch: -1 before the tip, 1 after it.
    const half = (side: number, fill: string) =>
      `<path fill="${fill}" d="M128 136L${point(turn, 122)}L${point(turn + (side * fifth) / 2, 54)}Z"/>`
    return half(-1, '#ffe27a') + half(1, '#f09a0c')
  })
  // The stroke is set on the group, so the ten triangles inherit it and their shared sides show as
  // ridges.
  return picture(256, 256, `<g stroke="#9a4b00" stroke-width="5" stroke-linejoin="round">${facets.join('')}</g>`)
}

/**
 * The folder in the key keeps sets apart that would otherwise clash when they are spread into one
 * object, where a later key replaces an equal earlier one.
 */
const inFolder = (folder: string, files: Record<string, string>) =>
  Object.fromEntries(Object.entries(files).map(([file, svg]) => [`${folder}/${file}`, svg]))

export const pictures = {
  ...inFolder('notificationIcons', notificationIcons),
  ...inFolder('payment', payment),
  ...inFolder('theme', theme),
  ...inFolder('microblink', microblink),
  ...inFolder('illustrations', illustrations),
  'velmora/star': star(),
}
