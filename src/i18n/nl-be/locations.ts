import type { Changes } from '../adapt'

export const locations: Changes<'locations'> = {
  overview: {
    errorStateInformationText:
      'Er ging iets mis tijdens het laden van de locaties. Probeer het later opnieuw of neem contact op met de klantendienst als het probleem zich blijft voordoen.',
  },
  details: {
    openingHoursTitle: 'Openingsuren',
    errorStateInformationText:
      'Er ging iets mis tijdens het laden van deze locatie. Probeer het later opnieuw of neem contact op met de klantendienst als het probleem zich blijft voordoen.',
  },
}
