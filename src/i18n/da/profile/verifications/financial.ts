export const financial = {
  verificationStatusLabel: 'Status for verificering:',
  informationHeader: 'Hvordan henter jeg min årsopgørelse?',
  informationDescription:
    'Upload din endelige årsopgørelse ("Definitieve aanslag") fra de nederlandske skattemyndigheder. Det er det eneste dokument, vi godkender. Den viser dit navn, din indkomst og din skat. Vi behøver ikke at vide, hvor din indkomst kommer fra. Vores medarbejdere gennemgår dit dokument næsten med det samme, og ellers inden for 1 til 2 hverdage.',
  updateButton: 'Send',
  watchVideoButton: 'Se videoen',
  uploadVerificationFileSuccessMessage:
    'Din økonomiske verificering er sendt. Vent, mens vi gennemgår dine dokumenter.',
  uploadTitle: 'Upload økonomiske dokumenter',
  filePickerTitle: 'Økonomisk verificering',
  filePickerCaption: 'Vælg et billede',
  errorStateHeader: 'Kunne ikke indlæse videoen om verificering',
  errorStateInformationText:
    'Noget gik galt, da videoen om verificering skulle indlæses. Prøv igen senere, eller kontakt kundeservice, hvis problemet fortsætter.',
  pageInfo: 'Har du allerede din årsopgørelse? <a>Upload den her</a>.',
  step1: {
    title: 'Trin 1: Log ind på Mijn Belastingdienst',
    item1: 'Gå til hjemmesiden: ',
    item2: 'Log ind med dit DigiD.',
  },
  step2: {
    title: 'Trin 2: Åbn din selvangivelse',
    item1:
      'Vælg ”Belastingzaken” (skat) i menuen øverst og derefter ”Inkomstenbelasting” (indkomstskat). Det er som regel den første mulighed.',
    item2: 'Tryk på det år, hvor der findes en endelig årsopgørelse. Vælg altid den nyeste version.',
  },
  step3: {
    title: 'Trin 3: Download din endelige årsopgørelse',
    item1:
      'Vælg dokumentet ”Definitieve aanslag” (endelig årsopgørelse) for det år med ”Belastingdienst” som afsender.',
    item2:
      'Der åbnes en ny side. Tryk på filnavnet igen, og gem dokumentet. På en telefon skal du dele dokumentet og gemme det i dine filer.',
    item3: 'Upload dokumentet nederst på denne side.',
  },
  noteCannotUploadTitle: 'Du kan ikke uploade',
  cannotUploadUntilErrorMessage:
    'Du kan ikke uploade dokumenter af denne årsag: {{reason}} Prøv igen med et nyt dokument efter {{date}}.',
  cannotUploadErrorMessage: 'Du kan ikke uploade dette dokument af denne årsag: {{reason}}',
  reasonNotAllowedToUpload: {
    none: 'Der opstod en fejl. Prøv igen senere.',
    noUploadNeeded: 'Vi mangler ingen dokumenter i øjeblikket.',
    cooldownNotPassed: 'Ventetiden er ikke slut endnu.',
    verificationTypeNotEnabled: 'Denne type verificering er ikke slået til.',
    userVerificationStatusInvalid: 'Status for din verificering tillader ikke, at du uploader.',
    uploadVerificationFileDataInvalid: 'Filen er ikke gyldig.',
    verificationFileTypeNotAllowed: 'Denne filtype er ikke tilladt.',
    mimeTypeNotAllowed: 'Dette filformat er ikke tilladt.',
    maxAmountOfDocumentsReached: 'Du har nået det maksimale antal dokumenter.',
  },
  noteTitle: 'Bemærk:',
  noteDescription: 'Vi kan ikke godkende en registreret indkomstopgørelse eller en indsendt selvangivelse.',
}
