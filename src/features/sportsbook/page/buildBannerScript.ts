import { toScriptValue } from '@/base/pageValues'
import type { BannerStyles, BannerVariants } from '../sportbookBanners'
import { JACKPOT_BANNER_OPEN_HEIGHT } from './pageElements'

/** Gives the widget's banners their size. Only those that can change it later are remembered. */
export const buildBannerScript = (variants: BannerVariants, bannerStyles: BannerStyles) => `
const variants = new Map(${toScriptValue(variants)})
let bannerStyles = new Map(${toScriptValue(bannerStyles)})
const bannerRefs = new Map()

function styleBanner(id, element) {
  const style = bannerStyles.get(variants.get(id))
  if (!style) return
  element.style.height = style.height
  element.style.aspectRatio = style.aspectRatio
}

function setBannerStyles(styles) {
  bannerStyles = new Map(styles)
  bannerRefs.forEach((element, id) => styleBanner(id, element))
}

function onBannerLoad({ id, ref }) {
  ref.style.width = '100%'
  styleBanner(id, ref)
  if (!['jackpot', 'splash-quiz'].includes(variants.get(id))) return
  bannerRefs.set(id, ref)
  ref.style.transitionTimingFunction = 'cubic-bezier(.4, 0, .1, 1)'
  ref.style.transitionDuration = '.3s'
  ref.style.transitionProperty = 'all'
}

function toggleJackpot({ collection, open }) {
  const element = bannerRefs.get(collection)
  if (element) element.style.height = open ? '${JACKPOT_BANNER_OPEN_HEIGHT}' : bannerStyles.get('jackpot').height
}
`
