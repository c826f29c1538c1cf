import type { Words } from './packDesigns'

type MissionStop = {
  name: Words
  figure: string
  /** Done by buying something from the shop. */
  isShop?: boolean
}

export type MissionDesign = {
  title: Words
  figure: string
  /** Light and dark shade of its world. */
  colors: readonly [light: string, dark: string]
  /** In the order of the mission's criteria. */
  stops: readonly MissionStop[]
}

export const missionDesigns = {
  voyage: {
    title: ['Seven seas voyage', 'Voyage des sept mers', 'Reis over zeven zeeën'],
    figure: 'ship',
    colors: ['#3fb6c9', '#0a2a52'],
    stops: [
      { name: ['Harbour', 'Le port', 'De haven'], figure: 'lantern' },
      { name: ['Parrot island', "L'île aux perroquets", 'Papegaaieneiland'], figure: 'parrot' },
      { name: ['Pearl bay', 'La baie aux perles', 'Parelbaai'], figure: 'pearl' },
      { name: ['Trading post', 'Le comptoir', 'Handelspost'], figure: 'chips', isShop: true },
      { name: ['Kraken deep', 'Le kraken', 'Diepte van de kraken'], figure: 'octopus' },
    ],
  },
  expedition: {
    title: ["Pharaoh's three keys", 'Les trois clés du pharaon', 'Drie sleutels van de farao'],
    figure: 'pharaoh',
    colors: ['#f2a950', '#4a1c40'],
    stops: [
      { name: ['Desert gate', 'La porte du désert', 'Woestijnpoort'], figure: 'sun' },
      { name: ['Hall of scarabs', 'La salle des scarabées', 'Scarabeeënzaal'], figure: 'scarab' },
      { name: ['Golden chamber', "La chambre d'or", 'Gouden kamer'], figure: 'mask' },
    ],
  },
  summit: {
    title: ['Dragon summit', 'Le sommet du dragon', 'Drakentop'],
    figure: 'dragon',
    colors: ['#e8574f', '#2a1040'],
    stops: [{ name: ['Reach the nest', 'Atteindre le nid', 'Bereik het nest'], figure: 'flame' }],
  },
} satisfies Record<string, MissionDesign>
