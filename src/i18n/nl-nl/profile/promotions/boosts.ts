export const boosts = {
  header: 'Verhoog je winst',
  winsTab: 'Winsten',
  lastUpdatedText: 'Laatst bijgewerkt: {{datetime}}',
  winsEmptyStateTitle: 'Nog geen winsten',
  cancelBoostGoBackButton: 'Terug',
  earlyMaxPayoutLabel: 'Vervroegde maximale uitbetaling',
  maxPayoutRewardLabel: 'Beloning bij maximale uitbetaling',
  durationLabel: 'Duur',
  earlyPayoutAlertTitle: 'Vervroegde uitbetaling mogelijk',
  earlyPayoutAlertDescription: 'Deze bonus wordt uitbetaald zodra je de maximale winst van {{maxPayout}} bereikt.',
  activateNowButton: 'Nu activeren',
  timeLeftToActivateLabel: 'Te activeren binnen:',
  betNowButton: 'Nu wedden',
  playNowButton: 'Nu spelen',
  payoutPending: 'In behandeling',
  activateErrorMessage:
    'Het activeren is mislukt. Probeer het later nog eens of neem contact op met de klantenservice als het probleem zich blijft voordoen.',
  payoutAmountLabel: 'Uitbetaald bedrag',
  activatedLabel: 'Geactiveerd',
  paidOutLabel: 'Uitbetaald',
  payoutTypeLabel: 'Type uitbetaling',
  minimumWinAmountLabel: 'Minimale winst',
  winsErrorStateInformationText:
    'Er is iets misgegaan tijdens het laden van je winsten uit boosts. Probeer het later nog eens of neem contact op met de klantenservice.',
  caption:
    'Bekijk welke {{boostsFeatureName}} eraan komen, activeer wat beschikbaar is en verhoog je winst met wat al actief is.',
  boostsIconsExplainedLink: 'Uitleg over de iconen van {{boostFeatureName}}',
  activeBoostsTitle: '{{boostsFeatureName, capitalize}} in actie',
  scheduledBoostsTitle: '{{boostsFeatureName, capitalize}} op komst',
  unclaimedBoostsTitle: 'Activeer je {{boostsFeatureName}}',
  emptyStateTitle: 'Geen {{boostsFeatureName}}',
  emptyStateDescription: 'Kom binnenkort terug voor de nieuwste {{boostsFeatureName}} en exclusieve aanbiedingen.',
  cancelBoostButton: 'Annuleer {{boostFeatureName}}',
  cancelBoostAlertTitle: 'Je {{boostFeatureName}} annuleren',
  cancelBoostAlertMessage: 'Weet je het zeker? Als je je {{boostFeatureName}} annuleert, wordt er niets uitbetaald.',
  cancelBoostConfirmButton: 'Annuleer {{boostFeatureName}}',
  cancelBoostSuccessMessage: 'Je {{boostFeatureName}} is geannuleerd.',
  cancelBoostErrorMessage:
    'Je {{boostFeatureName}} kon niet worden geannuleerd. Probeer het opnieuw of neem contact op met de klantenservice.',
  iconsExplanationHeader: 'Uitleg over de iconen van {{boostFeatureName}}',
  earlyMaxPayoutDescription:
    'Het icoon voor vervroegde uitbetaling betekent dat je {{boostFeatureName}} wordt uitbetaald zodra je de maximale winst bereikt. Anders volgt de uitbetaling na afloop.',
  maxPayoutRewardDescription:
    'Staat op een kaart het icoon voor een beloning bij maximale uitbetaling? Dan geeft je {{boostFeatureName}} je een extra beloning zodra je de maximale winst bereikt.',
  boostTypeLabel: 'Type {{boostFeatureName}}',
  activateGamesBoostSuccessMessage:
    'Je {{boostFeatureName}} is actief. Speel enkele spellen en geniet van de verhoogde winst.',
  activateSportsBoostSuccessMessage:
    'Je {{boostFeatureName}} is actief. Plaats enkele weddenschappen en geniet van de verhoogde winst.',
  errorStateHeader: 'Het laden van je {{boostFeatureName}} is mislukt',
  errorStateInformationText:
    'Er is iets misgegaan tijdens het laden van je {{boostFeatureName}}. Probeer het later nog eens of neem contact op met de klantenservice.',
  winsErrorStateHeader: 'Het laden van de winsten uit je {{boostsFeatureName}} is mislukt',
  optInErrorMessage:
    'Je keuze kon niet worden opgeslagen. Probeer het opnieuw of neem contact op met de klantenservice.',
  progressionLabel: 'Voortgang:',
  minimumRankRequiredLabel: 'Minimaal vereiste rang:',
  boostExpiresInLabel: '{{boostFeatureName, capitalize}} nog actief:',
  optInButton: 'Deelnemen',
  optOutButton: 'Niet meer deelnemen',
  boostCompletedNoteTitle: 'Let op:',
  boostCompletedNoteDescription: 'Je hebt de boost voltooid. Je beloning komt vrij zodra de promotie afloopt.',
  startsInLabel: 'Begint over:',
  generalInformationTitle: 'Algemene informatie',
  rateLabel: '{{boostFeatureName, capitalize}}-percentage',
  minOddsLabel: 'Minimale quotering',
  maxPayoutLabel: 'Maximale uitbetaling',
  minMultiplierLabel: 'Minimale multiplier',
  voucherExpirationLabel: 'Geldigheid van voucher',
  extraRewardLabel: 'Extra beloning',
  rewardLabel: 'Beloning',
  eligibleGamesLabel: 'Deelnemende spellen',
  seeGamesButton: 'Spellen bekijken',
  eligibleBetsLabel: 'Deelnemende weddenschappen',
  seeBetsButton: 'Naar weddenschappen',
  timingTitle: 'Timing',
  startsLabel: 'Start',
  startedOnLabel: 'Begonnen op',
  toActivateBeforeLabel: 'Te activeren binnen',
  timeLeftLabel: 'Resterende tijd',
  boostsBadRequestType: {
    unknown:
      'Er is iets misgegaan tijdens het activeren van je {{boostFeatureName}}. Probeer het opnieuw of neem contact op met de klantenservice.',
    activeBoostSameType: 'Je kunt je {{boostFeatureName}} niet activeren omdat er al een van hetzelfde type actief is.',
    nonExpiredSelfActivatedBoostPresent:
      'Je kunt je {{boostFeatureName}} niet activeren omdat je er al een hebt geactiveerd.',
    boostDoesNotExist:
      'Je {{boostFeatureName}} is niet gevonden. Probeer het opnieuw of neem contact op met de klantenservice.',
    boostDoesNotBelongToUser: 'Je kunt geen {{boostFeatureName}} van een ander account activeren.',
    boostAlreadyActivated: 'Je hebt je {{boostFeatureName}} al geactiveerd.',
    boostExpired: 'De tijd om je {{boostFeatureName}} te activeren is voorbij.',
    invalidStateForCancellation:
      'Er is een onverwachte fout opgetreden tijdens het activeren van je {{boostFeatureName}}. Probeer het opnieuw of neem contact op met de klantenservice.',
    invalidAggregationFunction:
      'Er is een onverwachte fout opgetreden tijdens het activeren van je {{boostFeatureName}}. Probeer het opnieuw of neem contact op met de klantenservice.',
  },
  boostNotActivatableReasonType: {
    boostExpired: 'De tijd om je {{boostFeatureName}} te activeren is voorbij.',
    boostAlreadyActivated: 'Je hebt je {{boostFeatureName}} al geactiveerd.',
    activeBoostSameType: 'Je kunt je {{boostFeatureName}} niet activeren omdat er al een van hetzelfde type actief is.',
    none: 'Je kunt je {{boostFeatureName}} niet activeren. Probeer het later nog eens of neem contact op met de klantenservice.',
  },
  notAllowed: {
    description:
      'Deze pagina is niet beschikbaar voor jou omdat je geen promoties mag ontvangen. Neem gerust contact op met de klantenservice als je vragen hebt.',
    title: 'Promoties niet beschikbaar voor je account',
  },
  cannotParticipateReason: {
    none: 'Je kunt nu niet deelnemen aan deze boost. Probeer het later nog eens of neem contact op met de klantenservice.',
    belowMinimumLoyaltyRank:
      'Je rang in {{loyaltyProgramName}} is te laag. Alleen leden met de rang {{minimumLoyaltyRankName}} of hoger komen in aanmerking voor {{boostFeatureName}}.',
  },
  boostWinDetails: {
    errorStateHeader: 'Het laden van je {{boostFeatureName}} is mislukt',
    errorStateInformationText:
      'Er is iets misgegaan tijdens het laden van je {{boostFeatureName}}. Probeer het later nog eens of neem contact op met de klantenservice.',
  },
  optInErrors: {
    userNotFound: 'Je profiel is niet gevonden. Probeer het later nog eens of neem contact op met de klantenservice.',
    userNotOptIn: 'Je neemt niet deel aan {{boostsFeatureName}}. Schakel de functie in om verder te gaan.',
    individualOptInItemNotFound: 'Je {{boostFeatureName}} is niet meer beschikbaar.',
    unsupportedIndividualOptInType: 'Dit type {{boostFeatureName}} wordt niet ondersteund.',
    individualOptInItemNotActive: 'Je {{boostFeatureName}} is momenteel niet actief. Kom later terug.',
    optInDisabled: 'Deelnemen aan {{boostsFeatureName}} is momenteel uitgeschakeld. Probeer het later nog eens.',
    userNotAllowedToReceivePromotions: 'Je mag geen promoties ontvangen.',
  },
}
