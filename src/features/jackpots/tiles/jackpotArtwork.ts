import type { EOperatorJackpotType } from '@/base/enums'
import { brand } from '@/brands/brand'
import {
  orlendaBronzeBackground,
  orlendaBronzeJackpot,
  orlendaGoldBackground,
  orlendaGoldJackpot,
  orlendaSilverBackground,
  orlendaSilverJackpot,
  pellizoBrasko,
  pellizoGrondel,
  pellizoJackpotBackground,
  pellizoWexalo,
  velmoraBrasko,
  velmoraBraskoBackground,
  velmoraClendro,
  velmoraClendroBackground,
  velmoraFuskalo,
  velmoraFuskaloBackground,
  velmoraVintaro,
  velmoraVintaroBackground,
} from '@/common/assets'

type Artwork = { art?: number; background?: number }
type Artworks = Partial<Record<EOperatorJackpotType, Artwork>>

const velmora: Artworks = {
  bigDrop: { art: velmoraVintaro, background: velmoraVintaroBackground },
  mustDrop: { art: velmoraBrasko, background: velmoraBraskoBackground },
  timeDrop: { art: velmoraClendro, background: velmoraClendroBackground },
}
const velmoraSport: Artworks = {
  ...velmora,
  bigDrop: { art: velmoraFuskalo, background: velmoraFuskaloBackground },
}
const orlenda: Artworks = {
  bigDrop: { art: orlendaGoldJackpot, background: orlendaGoldBackground },
  mustDrop: { art: orlendaSilverJackpot, background: orlendaSilverBackground },
  timeDrop: { art: orlendaBronzeJackpot, background: orlendaBronzeBackground },
}
const pellizo: Partial<Record<EOperatorJackpotType, number>> = {
  bigDrop: pellizoGrondel,
  mustDrop: pellizoWexalo,
  timeDrop: pellizoBrasko,
}

/** The pictures of a jackpot; only some brands have one of its own for a jackpot on sports. */
export function getJackpotArtwork(type: EOperatorJackpotType, isSport: boolean): Artwork {
  if (brand.jackpotArt === 'pellizo') return { art: pellizo[type], background: pellizoJackpotBackground }
  if (brand.jackpotArt === 'orlenda') return orlenda[type] ?? {}
  return (isSport ? velmoraSport : velmora)[type] ?? {}
}
