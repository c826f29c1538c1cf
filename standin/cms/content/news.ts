import type { Create, Entry, Localized } from '../entry'
import { scene } from '../pictures'

const DAY = 86_400_000
type Topic = 'games' | 'people' | 'live'
const topics: Record<Topic, Localized> = {
  games: ['Games', 'Spellen', 'Juegos'],
  people: ['People', 'Mensen', 'Personas'],
  live: ['Live casino', 'Live casino', 'Casino en vivo'],
}

type Post = { picture: string; topics: Topic[]; title: Localized; summary: Localized; text: Localized }

const posts: Record<string, Post> = {
  phoenix: {
    picture: 'Ember phoenix',
    topics: ['games'],
    title: ['The bird that took two years', 'De vogel die twee jaar duurde', 'El pájaro que tardó dos años'],
    summary: [
      'Ember Phoenix is out. Its makers tell how a sketch on a beer mat became our game of the week.',
      'Ember Phoenix is er. De makers vertellen hoe een schets op een viltje ons spel van de week werd.',
      'Ya está aquí Ember Phoenix. Sus creadores cuentan cómo un boceto en un posavasos llegó a juego de la semana.',
    ],
    text: [
      'It began with **one feather**. “We had drawn the fire first,” says the lead artist, “and nobody believed a bird would fit in.”\n\n## Forty versions\n\nThe team tried forty wings before one felt right on a small screen. The rule was simple: you must see it fly from the other side of the room.\n\n{asset scene-Ember phoenix}\n\n> If your thumb covers the best part, it isn’t the best part.\n\n## What to look for\n\n- Three feathers start the flight.\n- Every flight ends somewhere else.\n- The nest pays most, and it is rare.\n\n{entry post-phoenix-play}',
      'Het begon met **één veer**. “We hadden het vuur eerst getekend,” zegt de hoofdtekenaar, “en niemand geloofde dat er nog een vogel bij paste.”\n\n## Veertig versies\n\nHet team probeerde veertig vleugels voor er één goed voelde op een klein scherm. De regel was simpel: je moet hem van de andere kant van de kamer zien vliegen.\n\n{asset scene-Ember phoenix}\n\n> Als je duim het mooiste deel bedekt, is het niet het mooiste deel.\n\n## Waar je op let\n\n- Drie veren beginnen de vlucht.\n- Elke vlucht eindigt ergens anders.\n- Het nest betaalt het meest, en het is zeldzaam.\n\n{entry post-phoenix-play}',
      'Empezó con **una pluma**. «Dibujamos primero el fuego», dice la artista principal, «y nadie creía que cupiera un pájaro».\n\n## Cuarenta versiones\n\nEl equipo probó cuarenta alas hasta dar con una que funcionara en una pantalla pequeña. La regla era simple: hay que verlo volar desde el otro lado de la sala.\n\n{asset scene-Ember phoenix}\n\n> Si tu pulgar tapa la mejor parte, no es la mejor parte.\n\n## En qué fijarse\n\n- Tres plumas inician el vuelo.\n- Cada vuelo acaba en otro lugar.\n- El nido es lo que más paga, y es raro.\n\n{entry post-phoenix-play}',
    ],
  },
  dealer: {
    picture: 'Royal roulette',
    topics: ['live', 'people'],
    title: ['A night at table four', 'Een nacht aan tafel vier', 'Una noche en la mesa cuatro'],
    summary: [
      'Ines has dealt cards for eleven years. We followed her from the first shuffle to the last goodnight.',
      'Ines deelt al elf jaar kaarten. We volgden haar van de eerste keer schudden tot het laatste welterusten.',
      'Inés reparte cartas desde hace once años. La seguimos desde la primera baraja hasta el último buenas noches.',
    ],
    text: [
      'At half past seven the studio smells of coffee and new felt. Ines checks the wheel, the light and her watch.\n\n## “People talk to me”\n\n“They tell me about their dog, their exam, the rain. I can’t see them, but I know their names.”\n\n1. Nine hours, five breaks.\n2. Two hundred spins.\n3. One song in her head all night.',
      'Om half acht ruikt de studio naar koffie en nieuw vilt. Ines controleert het wiel, het licht en haar horloge.\n\n## “Mensen praten met me”\n\n“Ze vertellen over hun hond, hun examen, de regen. Ik zie ze niet, maar ik ken hun namen.”\n\n1. Negen uur, vijf pauzes.\n2. Tweehonderd spins.\n3. De hele nacht één liedje in haar hoofd.',
      'A las siete y media el estudio huele a café y a fieltro nuevo. Inés revisa la ruleta, la luz y su reloj.\n\n## «La gente me habla»\n\n«Me cuentan de su perro, de su examen, de la lluvia. No los veo, pero sé sus nombres».\n\n1. Nueve horas, cinco descansos.\n2. Doscientos giros.\n3. Una canción en la cabeza toda la noche.',
    ],
  },
  words: {
    picture: 'Lucky garden',
    topics: ['games'],
    title: [
      'Seven words every player should know',
      'Zeven woorden die elke speler moet kennen',
      'Siete palabras que todo jugador debe conocer',
    ],
    summary: [
      'Volatility, return, payline: what they mean, without a formula.',
      'Volatiliteit, uitbetaling, winlijn: wat ze betekenen, zonder formule.',
      'Volatilidad, retorno, línea de pago: qué significan, sin fórmulas.',
    ],
    text: [
      'You see them on every game card. Here they are in plain words.\n\n| Word | Meaning |\n| Volatility | how rare and how big wins are |\n| Return | what a game pays back over years |\n| Payline | where equal pictures must lie |\n| Multiplier | how often your bet comes back |',
      'Je ziet ze op elke spelkaart. Hier zijn ze in gewone woorden.\n\n| Woord | Betekenis |\n| Volatiliteit | hoe zeldzaam en groot winsten zijn |\n| Uitbetaling | wat een spel over jaren terugbetaalt |\n| Winlijn | waar gelijke plaatjes moeten liggen |\n| Vermenigvuldiger | hoe vaak je inzet terugkomt |',
      'Las ves en cada tarjeta. Aquí están en palabras sencillas.\n\n| Palabra | Significado |\n| Volatilidad | lo raros y grandes que son los premios |\n| Retorno | lo que un juego devuelve en años |\n| Línea de pago | dónde deben caer las figuras iguales |\n| Multiplicador | cuántas veces vuelve tu apuesta |',
    ],
  },
  galleon: {
    picture: 'Storm galleon',
    topics: ['games', 'people'],
    title: ['How to draw a storm', 'Hoe teken je een storm', 'Cómo dibujar una tormenta'],
    summary: [
      'Blue Kiln’s studio lies above a bakery. That is where the waves of Storm Galleon come from.',
      'De studio van Blue Kiln ligt boven een bakkerij. Daar komen de golven van Storm Galleon vandaan.',
      'El estudio de Blue Kiln está sobre una panadería. De ahí vienen las olas de Storm Galleon.',
    ],
    text: [
      '“Look at dough when it rises,” says the animator. “That’s a wave, only slower.” The team filmed bread for a week and played it backwards.',
      '“Kijk naar deeg dat rijst,” zegt de animator. “Dat is een golf, alleen trager.” Het team filmde een week lang brood en speelde het achterstevoren af.',
      '«Mira la masa cuando sube», dice la animadora. «Es una ola, pero más lenta». El equipo grabó pan una semana y lo puso al revés.',
    ],
  },
}

/** Newest first, a few days apart. */
export function createNews(create: Create, createElsewhere: Create): Entry<'NewsContentType'>[] {
  const play = create('CallToAction', 'post-phoenix-play', {
    buttonText: ['All games', 'Alle spellen', 'Todos los juegos'],
    variant: 'outlined',
    link: create('LinkItem', 'post-phoenix-search', { linkType: 'games-search' }),
  })
  const post = (id: string, daysAgo: number, make = create) => {
    const { picture, topics: own, title, summary, text } = posts[id]!
    // A post's address ends with a hyphen and the id, which therefore holds none.
    return make('NewsContentType', `post_${id}`, {
      title,
      summary,
      date: new Date(Date.now() - daysAgo * DAY).toISOString(),
      image: scene(picture),
      teaserImage: scene(picture),
      tagsCollection: own.map(code => make('NewsContentTag', `topic-${code}`, { code, label: topics[code] })),
      content: { json: text, links: { entries: { block: [play] }, assets: { block: [scene(picture)] } } },
    })
  }
  return [post('phoenix', 2), post('dealer', 6), post('words', 13), post('galleon', 4, createElsewhere)]
}
