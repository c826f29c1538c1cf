/** Words that break layouts made for English ones. */
export const long = {
  de: 'Einzahlungslimitänderungsbestätigung',
  bg: 'Потвърждаване на самоограничението',
  title: 'Verantwoordelijkheidsverklaring voor spelers',
  sentence: 'Ihre Einzahlungslimitänderung wird nach einer Bedenkzeit von vierundzwanzig Stunden wirksam.',
  sentenceBg: 'Промяната на вашия депозитен лимит влиза в сила след двадесет и четири часа.',
} as const

const HOUR_MS = 3_600_000

/** Ends for countdowns, counted from the opening of the page. */
const openedAt = Date.now()
export const inHours = (hours: number) => openedAt + hours * HOUR_MS
