export const address = {
  verificationStatusLabel: 'Status van de verificatie:',
  addressLabel: 'Adres',
  verificationEmptyStateTitle: 'Er zijn momenteel geen documenten nodig',
  informationText:
    'Je kunt een energierekening of waterrekening, een creditcardafschrift of een bankafschrift gebruiken. Dit moet allemaal zichtbaar zijn:\n• Datum van afgifte (maximaal 3 maanden geleden)\n• Voor- en achternaam\n• Thuisadres\nZorg dat alle hoeken van het document op de foto staan, zodat we kunnen zien dat het echt is.',
  filePickerTitle: 'Adresbewijs',
  filePickerCaption: 'Kies een afbeelding',
  updateButton: 'Versturen',
  uploadVerificationFileSuccessMessage:
    'Je adresverificatie is verstuurd. Wacht even terwijl we je documenten beoordelen.',
  itsmeCardTitle: 'Itsme',
  instantlyVerifiedText: 'Meteen geverifieerd',
  easyToUseText: 'Eenvoudig in gebruik',
  extraSecureText: 'Extra veilig',
  verifyWithItsmeButton: 'Verifiëren met itsme®',
  textDivider: 'of',
  showOtherOptionsButton: 'Andere verificatieopties tonen',
  idin: {
    title: 'Adresverificatie',
    description:
      'We verifiëren je adres automatisch. We doen eerst enkele controles en sturen je zo nodig door naar iDIN.',
    currentAddressTitle: 'Huidig adres',
    verifiedNoteTitle: 'Adres geverifieerd',
    verifiedNoteBody: 'Je adres is al geverifieerd. Je hoeft verder niets te doen.',
    verifyNowButton: 'Nu verifiëren',
    error: {
      unknown: 'Er is een onbekende fout opgetreden tijdens het verbinden met iDIN.',
      invalidRegulator: 'iDIN is niet beschikbaar in je land. Neem contact op met de klantenservice.',
      invalidRequestBody: 'De aanvraag was niet geldig. Probeer het opnieuw of neem contact op met de klantenservice.',
      tooManyAttempts:
        'Je hebt het te vaak geprobeerd. Probeer het later nog eens of neem contact op met de klantenservice.',
      noVerificationFoundOnRetry:
        'We hebben je verificatie niet gevonden. Probeer het opnieuw of neem contact op met de klantenservice.',
      invalidStateVerification:
        'De status van je verificatie is niet geldig. Probeer het later nog eens of neem contact op met de klantenservice.',
      userIsDeceased:
        'We mogen de opgegeven gegevens niet verifiëren. Neem contact op met de klantenservice voor hulp.',
      userIsCuratele: 'Volgens de wet mag een persoon met deze gegevens geen account openen.',
    },
    errorToastMessage:
      'Er is iets misgegaan tijdens het verifiëren van je adres. Probeer het opnieuw of neem contact op met de klantenservice.',
    mismatchNoteTitle: 'Let op:',
    mismatchNoteBody:
      'We konden je adres niet verifiëren omdat onze gegevens en die van iDIN niet overeenkomen. Controleer of je naam en adres juist zijn. Je kunt je adres <a>hier</a> bijwerken.',
  },
}
