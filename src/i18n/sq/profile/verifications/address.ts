export const address = {
  verificationStatusLabel: 'Statusi i verifikimit:',
  addressLabel: 'Adresa',
  verificationEmptyStateTitle: 'Për momentin nuk duhen dokumente',
  informationText:
    'Mund të përdorni një faturë shërbimi (gaz, ujë ose energji elektrike), një pasqyrë të kartës së kreditit ose një ekstrakt bankar. Duhet të duken të gjitha këto:\n• Data e lëshimit (jo më shumë se 3 muaj më parë)\n• Emri dhe mbiemri\n• Adresa e banimit\nSigurohuni që në foto të duken të gjitha këndet e dokumentit, që të shohim se është autentik.',
  filePickerTitle: 'Vërtetim banimi',
  filePickerCaption: 'Zgjidh një imazh',
  updateButton: 'Dërgo',
  uploadVerificationFileSuccessMessage: 'Verifikimi i adresës u dërgua. Prisni derisa të shqyrtojmë dokumentet.',
  itsmeCardTitle: 'Itsme',
  instantlyVerifiedText: 'Verifikim i menjëhershëm',
  easyToUseText: 'I lehtë në përdorim',
  extraSecureText: 'Edhe më i sigurt',
  verifyWithItsmeButton: 'Verifiko me itsme®',
  textDivider: 'ose',
  showOtherOptionsButton: 'Shfaq mënyra të tjera verifikimi',
  idin: {
    title: 'Verifikimi i adresës',
    description:
      'Adresën tuaj e verifikojmë automatikisht. Bëjmë më parë disa kontrolle dhe, nëse duhet, ju kalojmë te iDIN.',
    currentAddressTitle: 'Adresa aktuale',
    verifiedNoteTitle: 'Adresa u verifikua',
    verifiedNoteBody: 'Adresa juaj është verifikuar tashmë. Nuk keni nevojë të bëni asgjë tjetër.',
    verifyNowButton: 'Verifiko tani',
    error: {
      unknown: 'Ndodhi një gabim i panjohur gjatë lidhjes me iDIN.',
      invalidRegulator: 'iDIN nuk është në dispozicion në shtetin tuaj. Kontaktoni shërbimin e klientit.',
      invalidRequestBody: 'Kërkesa nuk ishte e vlefshme. Provoni përsëri ose kontaktoni shërbimin e klientit.',
      tooManyAttempts: 'Keni provuar shumë herë. Provoni përsëri më vonë ose kontaktoni shërbimin e klientit.',
      noVerificationFoundOnRetry: 'Verifikimi juaj nuk u gjet. Provoni përsëri ose kontaktoni shërbimin e klientit.',
      invalidStateVerification:
        'Statusi i verifikimit tuaj nuk është i vlefshëm. Provoni përsëri më vonë ose kontaktoni shërbimin e klientit.',
      userIsDeceased:
        'Nuk na lejohet të verifikojmë të dhënat që keni dhënë. Për ndihmë kontaktoni shërbimin e klientit.',
      userIsCuratele: 'Sipas ligjit, një person me këto të dhëna nuk lejohet të hapë llogari.',
    },
    errorToastMessage:
      'Ndodhi një gabim gjatë verifikimit të adresës. Provoni përsëri ose kontaktoni shërbimin e klientit.',
    mismatchNoteTitle: 'Vini re:',
    mismatchNoteBody:
      'Adresa juaj nuk u verifikua dot, sepse të dhënat tona dhe ato të iDIN nuk përputhen. Kontrolloni nëse emri dhe adresa janë të sakta. Adresën mund ta përditësoni <a>këtu</a>.',
  },
}
