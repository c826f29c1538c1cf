import type { Brand } from '../brands'
import type { Create, Localized } from '../entry'
import { icon, logo } from '../pictures'
import type { Pages } from './pages'

export function createConfiguration(create: Create, brand: Brand, pages: Pages) {
  const { title, tenant, card, headerVariant = 'default', license, hasMessage, theme, sign } = brand
  const social = (site: string) => `https://${site}.example/${title.toLowerCase()}`
  return create('Configuration', 'configuration', {
    title,
    contactInformation: create('ContactInformation', 'contact', {
      email: `help@${tenant.toLowerCase()}.example`,
      phoneNumber: '+32 2 555 01 42',
      facebook: social('facebook'),
      instagram: social('instagram'),
      twitter: social('twitter'),
      youtube: social('youtube'),
      tiktok: social('tiktok'),
    }),
    indexPage: pages.casino,
    termsAndConditions: pages.terms,
    privacy: pages.privacy,
    boostsInfoPage: pages.boosts,
    jackpotsInfoPage: pages.jackpots,
    responsibleGaming: pages.responsibleGaming,
    bonusesInfoPage: pages.bonuses,
    sportHome: pages.sport,
    sportHistory: pages.sportHistory,
    clubPage: pages.club,
    systemMessage: hasMessage ? createSystemMessage(create) : null,
    header: create('HeaderConfiguration', 'header', {
      logoLight: logo(title, theme.light.color.text.primary, sign),
      logoDark: logo(title, theme.dark.color.text.primary, sign),
    }),
    headerVariant,
    operatorLicenseNumber: license,
    globalSearchCardVariant: card,
    winningsVariant: card === 'classic' ? 'classic' : 'square',
    providersCardsVariant: 'horizontal',
    categoriesCardsVariant: 'horizontal',
    themesCardsVariant: 'square',
    bannerSliderTimer: 6,
  })
}

const createSystemMessage = (create: Create) =>
  create('SystemMessage', 'system-message', {
    title: ['Short pause tonight', 'Korte pauze vannacht', 'Breve pausa esta noche'],
    description: {
      json: [
        'Between 4:00 and 4:15 we update the live tables. All other games stay open.',
        'Tussen 4.00 en 4.15 uur werken we de live tafels bij. Alle andere spellen blijven open.',
        'Entre las 4:00 y las 4:15 actualizamos las mesas en vivo. Los demás juegos siguen abiertos.',
      ],
    },
    messageType: 'info',
    dismissable: true,
  })

export function createClubConfiguration(create: Create) {
  const ranks = ['standard', 'bronze', 'silver', 'gold', 'platinum', 'diamond', 'vip'] as const
  const benefit = (title: Localized, ...values: string[]) =>
    create('Benefit', `benefit-${title[0]}`, {
      title,
      ...Object.fromEntries(ranks.map((rank, index) => [rank, values[index] ?? values.at(-1)])),
    })
  return create('ClubConfiguration', 'club', {
    zentmartSuggestionsFilter: 'spin|boost',
    benefitsCollection: [
      benefit(['Shop with coins', 'Winkelen met munten', 'Tienda con monedas'], 'true'),
      benefit(['Gift each month', 'Elke maand een cadeau', 'Regalo mensual'], 'false', 'true'),
      benefit(
        ['Weekly cashback', 'Wekelijkse cashback', 'Cashback semanal'],
        'false',
        '1%',
        '2%',
        '3%',
        '4%',
        '5%',
        '6%',
      ),
      benefit(['Faster withdrawals', 'Snellere opnames', 'Retiradas más rápidas'], 'false', 'false', 'false', 'true'),
      benefit(
        ['A host of your own', 'Een eigen gastheer', 'Tu propio anfitrión'],
        'false',
        'false',
        'false',
        'false',
        'false',
        'true',
      ),
    ],
  })
}

export const createSportbookBanners = (create: Create) =>
  create('SportbookBannersConfiguration', 'sport-banners', {
    topCenterVariant: 'horizontal',
    belowHighlightsVariant: 'small-horizontal',
    abovejackpotVariant: 'jackpot',
    abovePopularVariant: 'splash-quiz',
  })

export function createWebsiteAssets(create: Create, { theme }: Brand) {
  // One picture serves both themes, so it takes a colour that shows on either.
  const drawing = (name: string, color = theme.dark.color.text.action['active-default']) => icon(name, color, 'duotone')
  return create('WebsiteAssets', 'website-assets', {
    accountError: drawing('user-circle-minus'),
    error: drawing('warning-octagon'),
    voucherIcon: drawing('ticket'),
    depositSuccessMobile: drawing('check-circle', '#1f9d57'),
    depositFailedMobile: drawing('x-circle', '#d6364b'),
    depositInProgressMobile: drawing('hourglass-medium', '#d98a0b'),
    hallMarkerGrandCasino: drawing('crown', '#c9971c'),
    hallMarkerCasino: drawing('poker-chip', '#d6364b'),
    hallMarkerBetShop: drawing('soccer-ball', '#1f9d57'),
    bankAccountVerificationSuccess: drawing('bank', '#1f9d57'),
    bankAccountVerificationFailed: drawing('bank', '#d6364b'),
    noInternet: drawing('wifi-slash'),
  })
}
