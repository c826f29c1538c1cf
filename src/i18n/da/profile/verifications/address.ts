export const address = {
  verificationStatusLabel: 'Status for verificering:',
  addressLabel: 'Adresse',
  verificationEmptyStateTitle: 'Vi mangler ingen dokumenter i øjeblikket',
  informationText:
    'Du kan bruge en forbrugsregning (gas, vand eller el), et kreditkortudtog eller et kontoudtog. Alt dette skal kunne ses:\n• Udstedelsesdato (højst 3 måneder gammel)\n• For- og efternavn\n• Hjemmeadresse\nSørg for, at alle dokumentets hjørner er med på billedet, så vi kan se, at det er ægte.',
  filePickerTitle: 'Adressedokumentation',
  filePickerCaption: 'Vælg et billede',
  updateButton: 'Send',
  uploadVerificationFileSuccessMessage: 'Din adresseverificering er sendt. Vent, mens vi gennemgår dine dokumenter.',
  itsmeCardTitle: 'Itsme',
  instantlyVerifiedText: 'Verificeret med det samme',
  easyToUseText: 'Nemt at bruge',
  extraSecureText: 'Ekstra sikkert',
  verifyWithItsmeButton: 'Verificer med itsme®',
  textDivider: 'eller',
  showOtherOptionsButton: 'Vis andre muligheder',
  idin: {
    title: 'Adresseverificering',
    description:
      'Vi verificerer din adresse automatisk. Først tjekker vi nogle oplysninger, og om nødvendigt sender vi dig videre til iDIN.',
    currentAddressTitle: 'Nuværende adresse',
    verifiedNoteTitle: 'Adressen er verificeret',
    verifiedNoteBody: 'Din adresse er allerede verificeret. Du skal ikke gøre mere.',
    verifyNowButton: 'Verificer nu',
    error: {
      unknown: 'Der opstod en ukendt fejl under forbindelsen til iDIN.',
      invalidRegulator: 'iDIN er ikke tilgængeligt i dit land. Kontakt kundeservice.',
      invalidRequestBody: 'Anmodningen var ikke gyldig. Prøv igen, eller kontakt kundeservice.',
      tooManyAttempts: 'Du har prøvet for mange gange. Prøv igen senere, eller kontakt kundeservice.',
      noVerificationFoundOnRetry: 'Vi kunne ikke finde din verificering. Prøv igen, eller kontakt kundeservice.',
      invalidStateVerification:
        'Din verificering har ikke en gyldig status. Prøv igen senere, eller kontakt kundeservice.',
      userIsDeceased: 'Vi må ikke verificere de oplysninger, du har givet. Kontakt kundeservice for at få hjælp.',
      userIsCuratele: 'Ifølge loven må en person med disse oplysninger ikke oprette en konto.',
    },
    errorToastMessage: 'Noget gik galt, da din adresse skulle verificeres. Prøv igen, eller kontakt kundeservice.',
    mismatchNoteTitle: 'Bemærk:',
    mismatchNoteBody:
      'Vi kunne ikke verificere din adresse, fordi vores oplysninger og oplysningerne fra iDIN ikke stemmer overens. Tjek, at dit navn og din adresse er rigtige. Du kan opdatere din adresse <a>her</a>.',
  },
}
