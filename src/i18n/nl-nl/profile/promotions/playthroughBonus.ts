export const playthroughBonus = {
  header: 'Mijn actieve bonussen',
  caption: 'Claim je bonussen en krijg extra krediet om te spelen en te winnen.',
  bonusesTab: 'Bonussen',
  historyTab: 'Geschiedenis',
  activeBonusStamp: 'Actieve bonus',
  inQueueStamp: 'In de wachtrij',
  activeBonusesTitle: 'Actief',
  bonusesEmptyStateTitle: 'Geen bonussen',
  bonusesEmptyStateDescription: 'Kom later terug om te zien of er een bonus voor je klaarstaat.',
  availableBonusesTitle: 'Beschikbaar',
  playNowButton: 'Nu spelen',
  activateNowButton: 'Nu activeren',
  cancelBonusButton: 'Deze bonus annuleren',
  activatePlaythroughBonusSuccessMessage: 'Je bonus is actief.',
  activatePlaythroughBonusErrorMessage:
    'Er is iets misgegaan tijdens het activeren van je bonus. Probeer het opnieuw of neem contact op met de klantenservice.',
  cancelBonusAlertTitle: 'Bonus annuleren',
  cancelBonusAlertDescription: 'Weet je het zeker? Als je deze bonus annuleert, verlies je het geld dat er nog in zit.',
  cancelButton: 'Bonus annuleren',
  goBackButton: 'Terug',
  cancelPlaythroughBonusSuccessMessage: 'Je bonus is geannuleerd.',
  cancelPlaythroughBonusErrorMessage:
    'Er is iets misgegaan tijdens het annuleren van je bonus. Probeer het opnieuw of neem contact op met de klantenservice.',
  errorStateHeader: 'Het laden van je bonussen is mislukt',
  errorStateInformationText:
    'Er is iets misgegaan tijdens het laden van je bonussen. Probeer het later nog eens of neem contact op met de klantenservice.',
  historyEmptyStateTitle: 'Nog geen bonussen',
  progressionLabel: 'Voortgang van rondspelen:',
  achievedLabel: 'Bereikt: <b>{{currentPlaythroughAmount}}</b>',
  requiredLabel: 'Vereist: <b>{{targetPlaythroughAmount}}</b>',
  requiredPlaythroughLabel: 'Rond te spelen: {{targetPlaythroughAmount}}',
  bonusExpiresInLabel: 'Je bonus verloopt over:',
  generalInformationTitle: 'Algemene informatie',
  payoutLabel: 'Bonusbedrag',
  maxPayoutLabel: 'Maximale uitbetaling',
  playthroughRequirementLabel: 'Rondspeelvoorwaarde',
  eligibleGamesLabel: 'Deelnemende spellen',
  seeGamesButton: 'Spellen bekijken',
  timingTitle: 'Timing',
  startedOnLabel: 'Begonnen op',
  expiresInLabel: 'Verloopt over',
  timeLeftLabel: 'Resterende tijd',
  notAllowed: {
    title: 'Promoties niet beschikbaar voor je account',
    description:
      'Deze pagina is niet beschikbaar voor jou omdat je geen promoties mag ontvangen. Neem gerust contact op met de klantenservice als je vragen hebt.',
  },
  cannotActivateReason: {
    bonusIsNotTheFirstAvailable: { description: 'Gebruik of annuleer eerst je eerdere bonussen.' },
    none: {
      description:
        'Deze bonus kan niet worden geactiveerd. Probeer het later nog eens of neem contact op met de klantenservice.',
    },
    userNotAllowedToReceivePromotion: {
      description: 'Je mag deze promotie niet ontvangen. Neem contact op met de klantenservice als je vragen hebt.',
    },
  },
  errors: {
    eAnotherPlaythroughBonusAlreadyActive:
      'Deze bonus kon niet worden geactiveerd omdat er al een andere bonus actief is.',
    eBonusNotFound: 'Deze bonus kon niet worden geactiveerd omdat hij niet is gevonden.',
    eInvalidStatus:
      'Deze bonus kon door een fout niet worden geactiveerd. Probeer het opnieuw of neem contact op met de klantenservice.',
    eBonusExpired: 'Deze bonus kon niet worden geactiveerd omdat hij is verlopen.',
    eBonusIsNotTheFirstAvailable:
      'Deze bonus kon niet worden geactiveerd omdat je eerst een andere bonus moet gebruiken.',
    eUserNotAllowedToReceivePromotion:
      'Deze bonus kon niet worden geactiveerd omdat je deze promotie niet mag ontvangen.',
  },
  status: {
    activated: { stampLabel: 'Geactiveerd' },
    available: { stampLabel: 'Beschikbaar' },
    expired: { stampLabel: 'Verlopen' },
    revoked: { stampLabel: 'Ingetrokken' },
    depleted: { stampLabel: 'Opgebruikt' },
    refused: { stampLabel: 'Geweigerd' },
    unknown: { stampLabel: 'Onbekend' },
    completed: { stampLabel: 'Voltooid' },
    queued: { stampLabel: 'In de wachtrij' },
  },
}
