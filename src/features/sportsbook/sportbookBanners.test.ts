import { type BannerSituation, getBanners, getBannerStyles, getBannerVariants } from './sportbookBanners'

const everythingOpen = { hasRefusedJackpots: false, hasRefusedSplash: false, isNotAllowedToReceivePromotions: false }
const variants = getBannerVariants({ abovejackpotVariant: 'jackpot', abovePopularVariant: 'splash-quiz' })

const isMobile = (id: string, situation: BannerSituation) =>
  getBanners(variants, situation, 'EN', 'dark')
    .find(banner => banner.id === id)!
    .url.includes('isMobile=true')

test.each([
  { windowWidth: 767, jackpot: ['22vw', 'auto', true], quiz: ['auto', '385 / 61', true] },
  { windowWidth: 768, jackpot: ['auto', '1', false], quiz: ['auto', '385 / 61', true] },
  { windowWidth: 1278, jackpot: ['auto', '1', false], quiz: ['auto', '385 / 61', true] },
  { windowWidth: 1279, jackpot: ['auto', '1', false], quiz: ['auto', '1', false] },
])('jackpot and quiz on a window of $windowWidth', ({ windowWidth, jackpot, quiz }) => {
  const situation = { ...everythingOpen, windowWidth }
  const styles = new Map(getBannerStyles(situation))
  const describe = (variant: string, id: string) => {
    const { height, aspectRatio } = styles.get(variant)!
    return [height, aspectRatio, isMobile(id, situation)]
  }
  expect(describe('jackpot', 'abovejackpot')).toEqual(jackpot)
  expect(describe('splash-quiz', 'abovePopular')).toEqual(quiz)
})

test('a player who has refused jackpots gets a taller banner that says so; other banners stay as they are', () => {
  const situation = { ...everythingOpen, windowWidth: 390, hasRefusedJackpots: true }
  expect(new Map(getBannerStyles(situation)).get('jackpot')!.height).toBe('320px')
  const locked = getBanners(variants, situation, 'EN', 'dark').filter(({ url }) => url.includes('isFeatureLocked=true'))
  expect(locked.map(({ id }) => id)).toEqual(['abovejackpot'])
  expect(locked[0]!.url).toMatch(
    /^https:\/\/[^/]+\/en\/altenar-banner\/abovejackpotCollection\?isMobile=true&isFeatureLocked=true&isNotAllowedToReceivePromotions=false&theme=dark$/,
  )
})
