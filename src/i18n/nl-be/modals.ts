import type { Changes } from '../adapt'

export const modals: Changes<'modals'> = {
  accountClosed: {
    informationText:
      'Je kunt je niet meer aanmelden met dit account. Neem contact op met de klantendienst als je vragen hebt.',
  },
  accountInactive: {
    informationText:
      'Je hebt je account lange tijd niet gebruikt. Neem contact op met de klantendienst om het weer te activeren.',
  },
  bankAcountVerificationWithBankStatus: {
    truelayerErrorBody:
      'Er ging iets mis tijdens het verifiëren van je bankrekening. Probeer het later opnieuw of neem contact op met de klantendienst als het probleem zich blijft voordoen.',
    verificationFailedErrorBody:
      'Je bank heeft de verificatie niet bevestigd. Probeer het opnieuw of neem contact op met de klantendienst.',
  },
  depositStatus: {
    error: {
      informationText:
        'Je storting is niet voltooid. Probeer het opnieuw of neem contact op met de klantendienst als het probleem zich blijft voordoen.',
    },
  },
  ipBlocked: {
    informationText:
      'Je kunt deze app niet gebruiken vanaf je huidige IP-adres. Neem contact op met de klantendienst als je denkt dat dit niet klopt.',
  },
  linkClashingUser: {
    description:
      'We hebben een bestaand account met dezelfde gegevens gevonden:\n\nE-mail: {{email}}\nTelefoonnummer: {{phoneNumber}}\nRijksregisternummer: {{nationalNumber}}\n\nWil je je aanmeldmethode aan dit account koppelen?',
  },
  needsConsent: {
    serviceContract: {
      errorStateInformationText:
        'Er ging iets mis tijdens het laden van het contract. Probeer het later opnieuw of neem contact op met de klantendienst.',
    },
  },
  tooManyRequests: {
    informationText: 'Je toestel heeft in korte tijd te veel verzoeken verstuurd. Wacht even voordat je verdergaat.',
  },
  unsubscribeEmail: {
    unsubscribeFromNotificationResult: {
      unknownError: 'Het uitschrijven is mislukt. Probeer het later opnieuw of neem contact op met de klantendienst.',
    },
  },
}
