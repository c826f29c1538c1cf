import type { Brand } from '../brands'
import type { Create, Localized } from '../entry'
import { icons, scene } from '../pictures'

type Article = [id: string, title: Localized, text: Localized]

const categories: { path: string; emblem: string; title: Localized; articles: Article[] }[] = [
  {
    path: 'help/account',
    emblem: 'user-circle',
    title: ['My account', 'Mijn account', 'Mi cuenta'],
    articles: [
      [
        'verify',
        ['How do I verify my identity?', 'Hoe verifieer ik mijn identiteit?', '¿Cómo verifico mi identidad?'],
        [
          'Open **Verifications** in your menu and follow the steps.\n\n1. Keep your passport or identity card at hand.\n2. Hold it flat, in good light.\n3. Look into the camera.\n\nMost checks are done within five minutes.',
          'Open **Verificaties** in je menu en volg de stappen.\n\n1. Houd je paspoort of identiteitskaart bij de hand.\n2. Houd die vlak, in goed licht.\n3. Kijk in de camera.\n\nDe meeste controles zijn binnen vijf minuten klaar.',
          'Abre **Verificaciones** en tu menú y sigue los pasos.\n\n1. Ten a mano tu pasaporte o DNI.\n2. Sujétalo plano y con buena luz.\n3. Mira a la cámara.\n\nCasi todo se comprueba en cinco minutos.',
        ],
      ],
      [
        'password',
        ['I forgot my password', 'Ik ben mijn wachtwoord vergeten', 'He olvidado mi contraseña'],
        [
          'Press **Log in**, then **Forgot password**. We send you an e-mail with a link that works for one hour.',
          'Druk op **Inloggen** en dan op **Wachtwoord vergeten**. We sturen je een e-mail met een link die een uur werkt.',
          'Pulsa **Iniciar sesión** y luego **He olvidado mi contraseña**. Te enviamos un enlace válido durante una hora.',
        ],
      ],
      [
        'move',
        ['I have moved', 'Ik ben verhuisd', 'Me he mudado'],
        [
          'Change your address under **Personal information**. We may ask for a letter or bill that shows the new one.',
          'Wijzig je adres bij **Persoonlijke gegevens**. Soms vragen we een brief of rekening waar het nieuwe adres op staat.',
          'Cambia tu dirección en **Datos personales**. Quizá te pidamos una carta o factura con la nueva.',
        ],
      ],
    ],
  },
  {
    path: 'help/payments',
    emblem: 'wallet',
    title: ['Payments', 'Betalingen', 'Pagos'],
    articles: [
      [
        'deposit-missing',
        ['My deposit has not arrived', 'Mijn storting is niet aangekomen', 'Mi ingreso no ha llegado'],
        [
          'Cards and wallets arrive at once, bank transfers within a working day. Still nothing? Send us the receipt and we look for it.\n\n- the date\n- the amount\n- the last four digits of your account',
          'Kaarten en wallets komen meteen aan, overschrijvingen binnen een werkdag. Nog niets? Stuur ons het bewijs en we zoeken het uit.\n\n- de datum\n- het bedrag\n- de laatste vier cijfers van je rekening',
          'Las tarjetas y monederos llegan al momento; las transferencias, en un día laborable. ¿Nada aún? Envíanos el justificante y lo buscamos.\n\n- la fecha\n- el importe\n- las cuatro últimas cifras de tu cuenta',
        ],
      ],
      [
        'withdraw',
        ['How long does a withdrawal take?', 'Hoe lang duurt een opname?', '¿Cuánto tarda una retirada?'],
        [
          'We send your money within one working day. Your bank may need one more.',
          'We versturen je geld binnen één werkdag. Je bank heeft er soms nog één nodig.',
          'Enviamos tu dinero en un día laborable. Tu banco puede necesitar otro.',
        ],
      ],
      [
        'change-account',
        [
          'Can I use another bank account?',
          'Kan ik een andere bankrekening gebruiken?',
          '¿Puedo usar otra cuenta bancaria?',
        ],
        [
          'Yes, if it is in your own name. Add it under **Bank accounts**; we check it before the first withdrawal.',
          'Ja, als die op je eigen naam staat. Voeg hem toe bij **Bankrekeningen**; we controleren hem voor de eerste opname.',
          'Sí, si está a tu nombre. Añádela en **Cuentas bancarias**; la comprobamos antes de la primera retirada.',
        ],
      ],
    ],
  },
  {
    path: 'help/bonuses',
    emblem: 'gift',
    title: ['Bonuses and promotions', 'Bonussen en promoties', 'Bonos y promociones'],
    articles: [
      [
        'bonus-where',
        ['Where do I find my bonus?', 'Waar vind ik mijn bonus?', '¿Dónde está mi bono?'],
        [
          'Everything you can claim is under **Promotions**. A number on the tab tells how many are waiting.',
          'Alles wat je kunt claimen staat bij **Promoties**. Een getal op de tab zegt hoeveel er wachten.',
          'Todo lo que puedes reclamar está en **Promociones**. Un número en la pestaña dice cuántas esperan.',
        ],
      ],
      [
        'bonus-play',
        ['How do I play a bonus through?', 'Hoe speel ik een bonus door?', '¿Cómo libero un bono?'],
        [
          'The card of your bonus shows how much is left to play, and which games count.\n\n> Your own money is always played first.',
          'Op de kaart van je bonus staat hoeveel je nog moet spelen en welke spellen meetellen.\n\n> Je eigen geld wordt altijd eerst gespeeld.',
          'La tarjeta de tu bono muestra cuánto falta por jugar y qué juegos cuentan.\n\n> Tu dinero siempre se juega primero.',
        ],
      ],
      [
        'bonus-none',
        ['Why do I get no bonuses?', 'Waarom krijg ik geen bonussen?', '¿Por qué no recibo bonos?'],
        [
          'Look at **Settings**, **Communication**: perhaps you said no to promotions. During a break and in your first month the law forbids them too.',
          'Kijk bij **Instellingen**, **Communicatie**: misschien zei je nee tegen promoties. Tijdens een pauze en in je eerste maand verbiedt de wet ze ook.',
          'Mira en **Ajustes**, **Comunicación**: quizá rechazaste las promociones. Durante una pausa y el primer mes la ley también las prohíbe.',
        ],
      ],
      [
        'free-spins',
        ['Do free spins expire?', 'Verlopen gratis spins?', '¿Caducan los giros gratis?'],
        [
          'Yes, on the date that their card shows. What you won with them stays.',
          'Ja, op de datum die op de kaart staat. Wat je ermee won, blijft.',
          'Sí, en la fecha de su tarjeta. Lo que ganaste con ellos se queda.',
        ],
      ],
    ],
  },
  {
    path: 'help/safety',
    emblem: 'shield-check',
    title: ['Playing safely', 'Veilig spelen', 'Juego seguro'],
    articles: [
      [
        'limits',
        ['How do limits work?', 'Hoe werken limieten?', '¿Cómo funcionan los límites?'],
        [
          'A lower limit counts at once. A higher one waits a few days, so that you can think it over.\n\n| Limit | Covers |\n| Deposit | what you pay in |\n| Balance | what your account may hold |\n| Time | how long you are logged in |',
          'Een lagere limiet geldt meteen. Een hogere wacht een paar dagen, zodat je erover kunt nadenken.\n\n| Limiet | Gaat over |\n| Storting | wat je inlegt |\n| Saldo | wat op je account mag staan |\n| Tijd | hoe lang je bent ingelogd |',
          'Un límite más bajo vale al momento. Uno más alto espera unos días, para que lo pienses.\n\n| Límite | Cubre |\n| Ingreso | lo que metes |\n| Saldo | lo que puede haber en tu cuenta |\n| Tiempo | cuánto dura tu sesión |',
        ],
      ],
      [
        'break',
        ['I want to take a break', 'Ik wil een pauze nemen', 'Quiero hacer una pausa'],
        [
          'Open **Responsible gaming**, **Playing break** and choose how long. Your money stays yours, and you can still withdraw it.',
          'Open **Verantwoord spelen**, **Speelpauze** en kies hoe lang. Je geld blijft van jou en je kunt het nog opnemen.',
          'Abre **Juego responsable**, **Pausa** y elige cuánto. Tu dinero sigue siendo tuyo y puedes retirarlo.',
        ],
      ],
    ],
  },
]

export function createHelp(create: Create, brand: Brand) {
  const article = ([id, title, json]: Article) => create('HelpAccordion', `help-${id}`, { title, content: { json } })
  const pages = categories.map(({ path, emblem, title, articles }) =>
    create('HelpPage', path, {
      path,
      title,
      ...icons(emblem, brand.theme),
      helpAccordionCollection: articles.map(article),
    }),
  )
  const [account, payments] = pages
  return create('Help', 'help', {
    title: ['Help', 'Hulp', 'Ayuda'],
    banner: scene('Cosmic sky'),
    bannerMobile: scene('Cosmic sky'),
    highlightsCollection: [
      // Also in its category.
      account!.helpAccordionCollection![0]!,
      payments!.helpAccordionCollection![1]!,
      article([
        'opening',
        ['When can I reach you?', 'Wanneer zijn jullie bereikbaar?', '¿Cuándo estáis disponibles?'],
        [
          'By chat and phone every day from 9:00 to 24:00, by e-mail always.',
          'Per chat en telefoon elke dag van 9.00 tot 24.00 uur, per e-mail altijd.',
          'Por chat y teléfono todos los días de 9:00 a 24:00; por correo, siempre.',
        ],
      ]),
    ],
    helpPageCollection: pages,
  })
}
