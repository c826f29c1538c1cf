import type { Translation } from '@/store/records/common'
import { thumbHash } from '../thumbHash'

export const MINUTE = 60
export const HOUR = 60 * MINUTE
export const DAY = 24 * HOUR
export const inSeconds = (seconds: number) => Math.floor(Date.now() / 1000) + seconds

export const texts = (EN: string, NL = EN): Translation[] => [
  { language: 'EN', content: EN },
  { language: 'NL', content: NL },
]

/** A photo without words; those of the name choose what it shows. */
export const picture = (name: string) => ({
  imageSourcePath: `https://cdn.casinos.example/art/${encodeURIComponent(name)}`,
  thumbHash: thumbHash(name.length),
})
export const images = (name: string) => ({ imageItems: [picture(name)] })
