import { SectionType } from '@/core/contentful/contentKinds'
import type { Brand } from '../brands'
import type { Create } from '../entry'
import { icon, scene } from '../pictures'
import type { Links } from './links'
import type { Pages } from './pages'

const photo = (path: string) => ({ ...scene(path), url: `https://images.cms.example/${path}` })
const nothing = { entries: { block: [] }, assets: { block: [] } }

/** A page with a block of every kind that editors can choose. */
export function createDiscover(create: Create, brand: Brand, pages: Pages, links: Links) {
  const faq = create('HelpAccordion', 'discover-faq', {
    title: [
      'Do I need an account to look around?',
      'Heb ik een account nodig om rond te kijken?',
      '¿Necesito una cuenta para mirar?',
    ],
    content: {
      json: [
        'No. Most games open for free; you only log in to play for money.',
        'Nee. De meeste spellen openen gratis; je logt pas in om voor geld te spelen.',
        'No. Casi todos los juegos se abren gratis; solo inicias sesión para jugar con dinero.',
      ],
    },
  })
  const intro = create('CustomRichText', 'discover-intro', {
    title: 'Intro',
    content: {
      json: [
        `# Welcome to ${brand.title}\n\nSixty games, eight studios and a sportsbook. **Begin where you like**; here are three ideas.`,
        `# Welkom bij ${brand.title}\n\nZestig spellen, acht studio’s en een sportboek. **Begin waar je wilt**; hier zijn drie ideeën.`,
        `# Te damos la bienvenida a ${brand.title}\n\nSesenta juegos, ocho estudios y apuestas deportivas. **Empieza por donde quieras**; aquí tienes tres ideas.`,
      ],
      links: nothing,
    },
  })
  const content = create('RichContent', 'discover-content', {
    title: ['Discover', 'Ontdek', 'Descubre'],
    itemsCollection: [
      create('AssetReference', 'discover-picture', { asset: scene('Cosmic meridian') }),
      intro,
      create('ItemTextPair', 'discover-live', {
        title: ['A seat at the table', 'Een plek aan tafel', 'Un sitio en la mesa'],
        displayMobile: 'item-top-text-bottom',
        itemMobile: create('AssetReference', 'discover-live-picture', { asset: scene('Royal roulette') }),
        content: {
          json: [
            'Real dealers, day and night. Say hello in the chat; they answer.',
            'Echte dealers, dag en nacht. Zeg hallo in de chat; ze antwoorden.',
            'Crupieres de verdad, día y noche. Saluda en el chat; te responden.',
          ],
          links: nothing,
        },
      }),
      create('CallToAction', 'discover-live-button', {
        buttonText: ['To the live tables', 'Naar de live tafels', 'A las mesas en vivo'],
        variant: 'contained',
        link: links.toPage(pages.live),
      }),
      create('ItemTextPair', 'discover-jackpot', {
        displayMobile: 'item-bottom-text-top',
        itemMobile: create('SectionItem', 'discover-brasko', {
          type: SectionType.BraskoJackpot,
          label: 'Brasko',
          configId: 1,
        }),
        content: {
          json: [
            'Brasko falls every day. You take part with any bet.',
            'Brasko valt elke dag. Met elke inzet doe je mee.',
            'Brasko cae cada día. Participas con cualquier apuesta.',
          ],
          links: nothing,
        },
      }),
      create('GamesSlider', 'discover-games', {
        name: ['Good first games', 'Goede eerste spellen', 'Buenos juegos para empezar'],
        volatility: ['1', '2'],
        sorting: 'Popularity',
        template: [brand.card],
      }),
      create('Columns', 'discover-columns', {
        leftCollection: [
          create('PromotionFeatureInfoItem', 'discover-club', {
            title: 'Club',
            description: [
              'Play, rise, and choose your gifts.',
              'Speel, stijg en kies je cadeaus.',
              'Juega, sube y elige tus regalos.',
            ],
            backgroundFull: photo('backdrop/Ember%20volcano'),
            backgroundCompact: photo('backdrop/Ember%20volcano'),
            icon: photo('figure/crown'),
            hasDivider: true,
            detailsItemsCollection: (
              [
                ['Seven ranks', 'Zeven rangen', 'Siete niveles'],
                ['A gift each month', 'Elke maand een cadeau', 'Un regalo al mes'],
              ] as const
            ).map(label =>
              create('PromotionFeatureDetail', `discover-club-${label[0]}`, { label, icon: icon('check', '#1b1b1f') }),
            ),
          }),
        ],
        rightCollection: [faq],
      }),
      create('AssetReference', 'discover-greeting', {
        iframeUrl: 'https://pages.casinos.example/greeting?name={nickname}&language={language}',
        aspectRatioMobile: 2,
      }),
      create('LimitsSection', 'discover-limits', {}),
      create('SportbookWidget', 'discover-sport', {}),
    ],
  })
  pages.discover.content = content
  return content
}
