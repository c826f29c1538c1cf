import { type FontName, letter } from './lettering'

/** Grounds of a mark, in a square of 256. */
const grounds = {
  disc: 'M128 8A120 120 0 1 1 128 248A120 120 0 1 1 128 8Z',
  tile: 'M64 8H192A56 56 0 0 1 248 64V192A56 56 0 0 1 192 248H64A56 56 0 0 1 8 192V64A56 56 0 0 1 64 8Z',
  leaf: 'M92 8H248V164A84 84 0 0 1 164 248H8V92A84 84 0 0 1 92 8Z',
  drop: 'M128 8H224A24 24 0 0 1 248 32V128A120 120 0 1 1 128 8Z',
  shield: 'M32 12H224A20 20 0 0 1 244 32V124C244 190 196 232 128 250C60 232 12 190 12 124V32A20 20 0 0 1 32 12Z',
  hexagon:
    'M114 10Q128 2 142 10L230 60Q244 68 244 84V172Q244 188 230 196L142 246Q128 254 114 246L26 196Q12 188 12 172V84Q12 68 26 60Z',
}

/** Light letters on a ground of their own: one drawing for both appearances. */
type Badge = { text: string; font?: FontName; ground: keyof typeof grounds; fill: string; ink?: string }

/** Bare letters over a stroke of colour: a second drawing serves the dark appearance. */
type Wordmark = { text: string; font?: FontName; light: string; dark: string; accent: string }

export const badges: Record<string, Badge> = {
  AbnAmro: { text: 'ABN', ground: 'shield', fill: '#00716b', ink: '#ffd23f' },
  Argenta: { text: 'Ar', font: 'soft', ground: 'disc', fill: '#0b8f47' },
  AsnBank: { text: 'asn', font: 'soft', ground: 'leaf', fill: '#3f8f2f' },
  Bankinter: { text: 'bk', ground: 'tile', fill: '#f26a00' },
  BanqueCph: { text: 'CPH', ground: 'hexagon', fill: '#1c4fa1' },
  Belfius: { text: 'Bel', font: 'soft', ground: 'drop', fill: '#b8004e' },
  BnpParibasFortis: { text: 'BNP', ground: 'tile', fill: '#008755' },
  Caixabank: { text: 'cx', font: 'soft', ground: 'disc', fill: '#0a6fa8', ink: '#ffe14d' },
  Crelan: { text: 'cr', font: 'soft', ground: 'leaf', fill: '#5f9800' },
  EurocajaRural: { text: 'ECR', ground: 'disc', fill: '#00684a', ink: '#d6f26b' },
  Europabank: { text: 'EB', ground: 'shield', fill: '#123f91', ink: '#ffd23f' },
  Ibercaja: { text: 'iC', font: 'soft', ground: 'drop', fill: '#0071b9' },
  Ing: { text: 'ING', ground: 'tile', fill: '#f15a00' },
  KeytradeBank: { text: 'key', font: 'soft', ground: 'hexagon', fill: '#0d7d8c' },
  LaboralKutxa: { text: 'LK', ground: 'leaf', fill: '#00899b' },
  NationaleNederlanden: { text: 'NN', ground: 'disc', fill: '#e66a00' },
  Nickel: { text: 'ni', font: 'soft', ground: 'tile', fill: '#ff4f2e', ink: '#231815' },
  Openbank: { text: 'op', font: 'soft', ground: 'disc', fill: '#e4003f' },
  Sabadell: { text: 'Sab', font: 'soft', ground: 'hexagon', fill: '#007fb5' },
  Santander: { text: 'San', font: 'soft', ground: 'drop', fill: '#d80000' },
  Sparkasse: { text: 'SK', ground: 'tile', fill: '#e1001a' },
  Triodos: { text: 'Tri', font: 'soft', ground: 'shield', fill: '#5a3a8f' },
  Unicaja: { text: 'uni', font: 'soft', ground: 'leaf', fill: '#00793a' },
}

export const wordmarks: Record<string, Wordmark> = {
  Abanca: { text: 'ab', font: 'soft', light: '#2f5bb7', dark: '#a9c4ff', accent: '#3f8cff' },
  Bbva: { text: 'BBVA', light: '#0a2a66', dark: '#ffffff', accent: '#14a5c8' },
  Beobank: { text: 'beo', font: 'soft', light: '#1b4a9c', dark: '#bcd4ff', accent: '#f08a1d' },
  Bunq: { text: 'bunq', font: 'soft', light: '#17191f', dark: '#ffffff', accent: '#33b36b' },
  CajaRural: { text: 'CR', font: 'soft', light: '#00604a', dark: '#a6ecd2', accent: '#8fc31f' },
  Cajamar: { text: 'cm', font: 'soft', light: '#00636b', dark: '#9fe8ec', accent: '#f2a900' },
  Kbc: { text: 'KBC', light: '#06356b', dark: '#ffffff', accent: '#0aa5dc' },
  Knab: { text: 'knab', font: 'soft', light: '#14263d', dark: '#ffffff', accent: '#ff5a4f' },
  Kutxabank: { text: 'kutxa', font: 'soft', light: '#3c3c3b', dark: '#ffffff', accent: '#e2001a' },
  N26: { text: 'N26', light: '#1c1f24', dark: '#ffffff', accent: '#36a18b' },
  Nagelmackers: { text: 'N', font: 'serif', light: '#4b2a63', dark: '#e6cdf7', accent: '#b98b2f' },
  Rabobank: { text: 'Rabo', font: 'soft', light: '#14148c', dark: '#ffffff', accent: '#fd6400' },
  Revolut: { text: 'Rev', font: 'soft', light: '#15171c', dark: '#ffffff', accent: '#4c6fff' },
  TradeRepublic: { text: 'TR', light: '#17191f', dark: '#ffffff', accent: '#8a8f98' },
  VdkBank: { text: 'vdk', font: 'soft', light: '#0b5a3c', dark: '#b6f0cf', accent: '#e5352b' },
  Wise: { text: 'wise', font: 'soft', light: '#163f12', dark: '#a8ee7a', accent: '#6ccf3a' },
}

export const drawBadge = ({ text, font = 'plain', ground, fill, ink = '#fff' }: Badge) => {
  const width = text.length > 2 ? 184 : 150
  const frame = { x: 128 - width / 2, y: ground === 'shield' ? 58 : 68, width, height: 120 }
  return `<path fill="${fill}" d="${grounds[ground]}"/><path fill="${ink}" d="${letter(font, text, frame)}"/>`
}

export const drawWordmark = ({ text, font = 'plain', accent, ...inks }: Wordmark, appearance: 'light' | 'dark') =>
  `<path fill="${inks[appearance]}" d="${letter(font, text, { x: 6, y: 44, width: 244, height: 130 })}"/>
<path fill="none" stroke="${accent}" stroke-width="22" d="M20 214H236"/>`

const itsme = '#ff4612'
const twoLines = (ink: string, { x, width }: { x: number; width: number }) =>
  `<path fill="${ink}" d="${letter('soft', 'its', { x, y: x + 4, width, height: width * 0.46 })}${letter('soft', 'me', { x, y: x + width * 0.54, width, height: width * 0.46 })}"/>`

/** Marks of identity services. */
export const services = {
  Idin: drawBadge({ text: 'iDIN', ground: 'tile', fill: '#007b9e' }),
  Itsme: `<path fill="${itsme}" d="${grounds.tile}"/>${twoLines('#fff', { x: 54, width: 148 })}`,
  ItsmeApp: `<path fill="${itsme}" d="${grounds.tile}"/>${twoLines('#fff', { x: 62, width: 132 })}`,
  ItsmeCheckbox: `<use href="fill/check-square" fill="${itsme}"/>`,
  ItsmeWhite: twoLines('#fff', { x: 28, width: 200 }),
}

/** A large numeral that stands out from any picture; 10 is wider than the others. */
export function drawNumeral(value: number) {
  const outline = letter(
    'heavy',
    String(value),
    { x: 16, y: 24, width: value === 10 ? 275 : 200, height: 208 },
    value === 10 ? -0.1 : 0,
  )
  return `<path fill="none" stroke="#0b0d14" stroke-width="30" d="${outline}"/><path fill="#fff" d="${outline}"/>`
}
