import type { Changes } from '../adapt'

export const promoCalendar: Changes<'promoCalendar'> = {
  finishedSectionTitle: 'Afgelopen',
  playNowButton: 'Speel nu',
}
