import type { FontName } from '../icons/lettering'
import { emblem, type Look, metals, picture, type Ramp, rays, title } from './artwork'

type Jackpot = { name: string; emblem: string; font: FontName; ground: Ramp; look?: Look }

const jackpots: Record<string, Jackpot> = {
  'pellizo/grondel': { name: 'GRONDEL', emblem: 'crown', font: 'block', ground: ['#ff8000', '#c23a00', '#4a1500'] },
  'pellizo/wexalo': { name: 'WEXALO', emblem: 'chest', font: 'block', ground: ['#ff8000', '#c23a00', '#4a1500'] },
  'pellizo/brasko': { name: 'BRASKO', emblem: 'bolt', font: 'block', ground: ['#ff8000', '#c23a00', '#4a1500'] },
  'orlenda/gold': { name: 'GOLD', emblem: 'crown', font: 'serif', ground: ['#a8832a', '#6d4d12', '#2b1c05'] },
  'orlenda/silver': {
    name: 'SILVER',
    emblem: 'trophy',
    font: 'serif',
    ground: ['#7f8fa3', '#4b5a6d', '#1c2530'],
    look: { metal: metals.silver },
  },
  'orlenda/bronze': {
    name: 'BRONZE',
    emblem: 'coin',
    font: 'serif',
    ground: ['#a8643a', '#6b3719', '#2a1206'],
    look: { metal: metals.bronze },
  },
  'velmora/vintaro': { name: 'VINTARO', emblem: 'gem', font: 'deco', ground: ['#8e2de2', '#5412a8', '#1f0547'] },
  'velmora/fuskalo': { name: 'FUSKALO', emblem: 'ball', font: 'deco', ground: ['#22a558', '#0d6b3a', '#032b17'] },
  'velmora/brasko': { name: 'BRASKO', emblem: 'chest', font: 'deco', ground: ['#e0342b', '#98120f', '#3a0303'] },
  'velmora/clendro': { name: 'CLENDRO', emblem: 'bomb', font: 'deco', ground: ['#1c8fd6', '#0b559a', '#031f40'] },
}

/** Emblem and name for the left half of a tile. Its first eighth may be cut off, so it stays empty. */
const drawArt = ({ name, font, ground, look, ...jackpot }: Jackpot) =>
  picture(
    720,
    188,
    `${emblem(jackpot.emblem, 182, 94, 0.82)}${title(font, name, { x: 292, y: 44, width: 410, height: 100 }, ground[2])}`,
    look,
  )

/** Seen as a strip of five to one, or nearly square when the tile is open: the middle always shows. */
const drawBackground = ([light, middle, deep]: Ramp) =>
  picture(
    960,
    640,
    `<rect width="960" height="640" fill="${middle}"/>${rays(700, 320, 14, light)}
<circle cx="700" cy="320" r="250" fill="${deep}" opacity=".35"/><circle cx="700" cy="320" r="165" fill="${deep}" opacity=".45"/>
<path fill="${deep}" opacity=".55" d="M0 0H400L140 640H0Z"/><path fill="${deep}" opacity=".45" d="M0 0H250L0 620Z"/>`,
  )

export const jackpotPictures = Object.fromEntries(
  Object.entries(jackpots).flatMap(([file, jackpot]): [string, string][] => {
    const isMetal = file.startsWith('orlenda')
    const art: [string, string] = [isMetal ? `${file}-jackpot` : file, drawArt(jackpot)]
    if (file.startsWith('pellizo')) return [art]
    return [art, [`${file}-background`, drawBackground(jackpot.ground)]]
  }),
)
jackpotPictures['pellizo/jackpot-background'] = drawBackground(['#ff7a00', '#d64300', '#3d1503'])
