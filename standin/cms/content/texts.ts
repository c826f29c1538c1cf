import type { Create, Text } from '../entry'
import { scene } from '../pictures'
import type { Links } from './links'
import type { Pages } from './pages'

const terms: Text = [
  `# Terms and conditions

These terms hold between you and us from the moment you open an account. We keep them short, and we tell you two weeks ahead when something changes.

## Your account

1. You are at least as old as the law asks, and you play for yourself.
2. You have one account. Its name, address and bank account are yours.
3. Keep your password to yourself; nobody of our team will ever ask for it.

## Money

You deposit with a method in your own name and withdraw to the same place. We pay out within one working day once your identity is known to us.

| Method | Deposit | Withdrawal |
| Bank transfer | 1 day | 1 day |
| Card | at once | 2 days |
| Wallet | at once | at once |

## Complaints

Write to us first. If we can't agree, the regulator's mediator decides, at no cost to you.`,
  `# Algemene voorwaarden

Deze voorwaarden gelden tussen jou en ons vanaf het moment dat je een account opent. We houden ze kort en laten het twee weken vooraf weten als er iets verandert.

## Je account

1. Je hebt de wettelijke leeftijd en je speelt voor jezelf.
2. Je hebt één account. De naam, het adres en de bankrekening zijn van jou.
3. Houd je wachtwoord voor jezelf; niemand van ons team vraagt er ooit naar.

## Geld

Je stort met een methode op je eigen naam en neemt op naar dezelfde plek. We betalen binnen één werkdag uit zodra we je identiteit kennen.

| Methode | Storten | Opnemen |
| Overschrijving | 1 dag | 1 dag |
| Kaart | meteen | 2 dagen |
| Wallet | meteen | meteen |

## Klachten

Schrijf ons eerst. Komen we er niet uit, dan beslist de bemiddelaar van de toezichthouder, zonder kosten voor jou.`,
  `# Términos y condiciones

Estos términos rigen entre tú y nosotros desde que abres una cuenta. Son breves, y te avisamos dos semanas antes de cualquier cambio.

## Tu cuenta

1. Tienes la edad que exige la ley y juegas para ti.
2. Tienes una sola cuenta. El nombre, la dirección y la cuenta bancaria son tuyos.
3. Guarda tu contraseña; nadie de nuestro equipo te la pedirá nunca.

## Dinero

Ingresas con un método a tu nombre y retiras al mismo sitio. Pagamos en un día laborable una vez verificada tu identidad.

| Método | Ingreso | Retirada |
| Transferencia | 1 día | 1 día |
| Tarjeta | al momento | 2 días |
| Monedero | al momento | al momento |

## Reclamaciones

Escríbenos primero. Si no llegamos a un acuerdo, decide el mediador del regulador, sin coste para ti.`,
]

const privacy: Text = [
  `# Privacy

We know what you tell us, what you play and which phone you use. We need it to run your account, to follow the law and to notice when play stops being fun.

- We sell nothing to anybody.
- You can ask for a copy of everything we hold.
- Two years after you leave we delete what the law lets us delete.

Questions? [Read more on our site](https://www.casinos.example/privacy) or write to our privacy officer.`,
  `# Privacy

We weten wat je ons vertelt, wat je speelt en welke telefoon je gebruikt. Dat hebben we nodig voor je account, voor de wet en om te merken wanneer spelen niet leuk meer is.

- We verkopen niets aan niemand.
- Je kunt een kopie vragen van alles wat we bewaren.
- Twee jaar na je vertrek wissen we wat de wet ons laat wissen.

Vragen? [Lees meer op onze site](https://www.casinos.example/privacy) of schrijf onze privacyfunctionaris.`,
  `# Privacidad

Sabemos lo que nos cuentas, a qué juegas y qué teléfono usas. Lo necesitamos para tu cuenta, para cumplir la ley y para notar cuándo jugar deja de ser divertido.

- No vendemos nada a nadie.
- Puedes pedir una copia de todo lo que guardamos.
- Dos años después de tu marcha borramos lo que la ley permite borrar.

¿Preguntas? [Lee más en nuestra web](https://www.casinos.example/privacy) o escribe a nuestro responsable de privacidad.`,
]

const responsibleGaming: Text = [
  `# Play responsibly

Playing is fun as long as **you** decide. Set your limits before you start: it takes a minute.

{asset scene-Lucky garden}

## Ask yourself

- Do I play with money that I need for something else?
- Do I play to win back what I lost?
- Do I hide how much I play?

If you said yes once, take a break. You choose how long, and nobody can end it early.

{entry limits-button}

---

> Talk to somebody. The helpline is free, day and night, and needs no name.

[Find help near you](https://www.casinos.example/help-lines)`,
  `# Speel bewust

Spelen is leuk zolang **jij** beslist. Stel je limieten in voordat je begint: het kost een minuut.

{asset scene-Lucky garden}

## Vraag jezelf af

- Speel ik met geld dat ik ergens anders voor nodig heb?
- Speel ik om terug te winnen wat ik verloor?
- Verberg ik hoeveel ik speel?

Zei je één keer ja, neem dan een pauze. Jij kiest hoe lang, en niemand kan hem eerder beëindigen.

{entry limits-button}

---

> Praat met iemand. De hulplijn is gratis, dag en nacht, en vraagt geen naam.

[Vind hulp in de buurt](https://www.casinos.example/help-lines)`,
  `# Juego responsable

Jugar es divertido mientras decides **tú**. Pon tus límites antes de empezar: es un minuto.

{asset scene-Lucky garden}

## Pregúntate

- ¿Juego con dinero que necesito para otra cosa?
- ¿Juego para recuperar lo perdido?
- ¿Escondo cuánto juego?

Si has dicho que sí una vez, descansa. Tú eliges cuánto, y nadie puede acortarlo.

{entry limits-button}

---

> Habla con alguien. La línea de ayuda es gratuita, día y noche, y no pide nombre.

[Busca ayuda cerca de ti](https://www.casinos.example/help-lines)`,
]

const boosts: Text = [
  `# About boosts

A boost raises what one spin pays. You find yours under _Promotions_; each works on the games named on its card.

1. Activate the boost.
2. Open one of its games.
3. Your next win is multiplied, up to the amount on the card.

{entry boosts-faq}`,
  `# Over boosts

Een boost verhoogt wat één spin uitbetaalt. Je vindt ze onder _Promoties_; elke boost werkt op de spellen die op de kaart staan.

1. Activeer de boost.
2. Open een van de spellen.
3. Je volgende winst wordt vermenigvuldigd, tot het bedrag op de kaart.

{entry boosts-faq}`,
  `# Sobre los boosts

Un boost aumenta lo que paga un giro. Están en _Promociones_; cada uno vale en los juegos de su tarjeta.

1. Activa el boost.
2. Abre uno de sus juegos.
3. Tu próximo premio se multiplica, hasta el importe de la tarjeta.

{entry boosts-faq}`,
]

const jackpots: Text = [
  `# About jackpots

Our jackpots grow with every bet on the games that belong to them. A drawing decides who wins, not how much you bet.

| Jackpot | Falls | Starts at |
| Brasko | before €5,000 | €500 |
| Vintaro | at any moment | €100,000 |
| Clendro | before its time is up | €250 |

You take part when you have said yes to jackpots in your settings.`,
  `# Over jackpots

Onze jackpots groeien met elke inzet op de spellen die erbij horen. Een trekking bepaalt wie wint, niet hoeveel je inzet.

| Jackpot | Valt | Begint op |
| Brasko | voor € 5.000 | € 500 |
| Vintaro | op elk moment | € 100.000 |
| Clendro | voor de tijd om is | € 250 |

Je doet mee als je in je instellingen ja hebt gezegd tegen jackpots.`,
  `# Sobre los botes

Nuestros botes crecen con cada apuesta en sus juegos. Un sorteo decide quién gana, no cuánto apuestas.

| Bote | Cae | Empieza en |
| Brasko | antes de 5.000 € | 500 € |
| Vintaro | en cualquier momento | 100.000 € |
| Clendro | antes de que acabe el tiempo | 250 € |

Participas si has aceptado los botes en tus ajustes.`,
]

const bonuses: Text = [
  `# About bonuses

A bonus is money to play with, not money to withdraw. It turns into cash once you have played it through.

- Every game counts for a share; live tables count for a tenth.
- Your own money goes first. What you win with it is always yours.
- Withdraw before the end and the bonus is gone, never your cash.

[See all promotions](/promotions)`,
  `# Over bonussen

Een bonus is geld om mee te spelen, niet om op te nemen. Het wordt echt geld als je het hebt doorgespeeld.

- Elk spel telt voor een deel mee; live tafels voor een tiende.
- Je eigen geld gaat eerst. Wat je daarmee wint, is altijd van jou.
- Neem je eerder op, dan vervalt de bonus, nooit je eigen geld.

[Bekijk alle promoties](/promotions)`,
  `# Sobre los bonos

Un bono es dinero para jugar, no para retirar. Se convierte en efectivo cuando lo has jugado entero.

- Cada juego cuenta en parte; las mesas en vivo, una décima.
- Primero se usa tu dinero. Lo que ganes con él es siempre tuyo.
- Si retiras antes, pierdes el bono, nunca tu efectivo.

[Ver todas las promociones](/promotions)`,
]

export function fillTextPages(create: Create, pages: Pages, links: Links) {
  const block = [
    create('CallToAction', 'limits-button', {
      buttonText: ['Set my limits', 'Stel mijn limieten in', 'Poner mis límites'],
      variant: 'contained',
      link: links.to('responsible-gaming'),
    }),
    create('HelpAccordion', 'boosts-faq', {
      title: ['Why is my boost gone?', 'Waarom is mijn boost weg?', '¿Por qué ha desaparecido mi boost?'],
      content: {
        json: [
          'Boosts last for the time on their card, often a day. One that was used moves to your history.',
          'Boosts gelden zolang als op de kaart staat, vaak een dag. Een gebruikte boost staat in je geschiedenis.',
          'Los boosts duran lo que dice su tarjeta, a menudo un día. Los usados pasan a tu historial.',
        ],
      },
    }),
  ]
  const texts = { terms, privacy, responsibleGaming, boosts, jackpots, bonuses }
  for (const [name, json] of Object.entries(texts)) {
    pages[name as keyof typeof texts].richText = {
      json,
      links: { entries: { block }, assets: { block: [scene('Lucky garden')] } },
    }
  }
}
