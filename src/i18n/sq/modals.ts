export const modals = {
  accountClosed: {
    title: 'Llogaria juaj është mbyllur',
    informationText: 'Nuk mund të hyni më me këtë llogari. Nëse keni pyetje, kontaktoni shërbimin e klientit.',
  },
  accountInactive: {
    title: 'Llogaria juaj është joaktive',
    informationText:
      'Për një kohë të gjatë nuk e keni përdorur llogarinë. Për ta aktivizuar përsëri, kontaktoni shërbimin e klientit.',
  },
  bankAcountVerificationWithBankStatus: {
    successTitle: 'Llogaria bankare u verifikua',
    successBody: 'Llogaria juaj bankare u verifikua. Tani mund ta përdorni për tërheqje.',
    errorTitle: 'Llogaria bankare nuk u verifikua',
    truelayerErrorBody:
      'Ndodhi një gabim gjatë verifikimit të llogarisë bankare. Provoni përsëri më vonë ose kontaktoni shërbimin e klientit nëse problemi vazhdon.',
    verificationFailedErrorBody:
      'Banka juaj nuk e konfirmoi verifikimin. Provoni përsëri ose kontaktoni shërbimin e klientit.',
    notBegunErrorBody: 'Nuk ka asnjë verifikim me bankën tuaj në vazhdim. Mund të nisni një nga llogaria juaj.',
  },
  depositStatus: {
    success: {
      title: 'Depozita u krye',
      informationText: 'Paratë u shtuan në bilancin tuaj.',
      earlierInformationText:
        'Kjo është depozita juaj e mëparshme. E reja nuk u krye dhe për të nuk u përdor asnjë bonus.',
      continuePlaying: 'Vazhdo lojën',
    },
    error: {
      title: 'Depozita dështoi',
      informationText:
        'Depozita juaj nuk u përfundua. Provoni përsëri ose kontaktoni shërbimin e klientit nëse problemi vazhdon.',
      tryAgainButton: 'Provo përsëri',
    },
    pending: {
      title: 'Depozita në pritje',
      informationText: 'Depozita juaj është në përpunim. Paratë do të shtohen në bilanc sapo të përfundojë.',
    },
  },
  geoBlocked: {
    title: 'Nuk ofrohet në shtetin tuaj',
    informationText:
      'Nuk mund ta përdorni këtë aplikacion nga vendi ku ndodheni.\n\nShteti: {{currentCountry}}\nAdresa IP: {{ip}}',
  },
  ipBlocked: {
    title: 'Hyrja është bllokuar',
    informationText:
      'Nuk mund ta përdorni këtë aplikacion nga adresa juaj aktuale IP. Nëse mendoni se është gabim, kontaktoni shërbimin e klientit.',
  },
  linkClashingUser: {
    header: 'Keni tashmë një llogari',
    description:
      'Gjetëm një llogari ekzistuese me të njëjtat të dhëna:\n\nE-maili: {{email}}\nNumri i telefonit: {{phoneNumber}}\nNumri personal: {{nationalNumber}}\n\nDoni ta lidhni hyrjen tuaj me këtë llogari?',
    confirmButton: 'Lidh llogaritë',
    cancelButton: 'Anulo',
  },
  maintenance: {
    title: 'Kthehemi menjëherë',
    informationText: 'Po punojmë për aplikacionin. Kontrolloni përsëri pas pak.',
  },
  needsConsent: {
    title: 'Na duhet pëlqimi juaj',
    informationText: 'Para se të vazhdoni te {{tenantName}}, na duhet përgjigjja juaj për pikat më poshtë.',
    preferencesTitle: 'Parapëlqimet tuaja',
    preferencesDescription: "Zgjidhni si mund t'ju kontaktojmë.",
    serviceContractsTitle: 'Kushtet dhe kontratat',
    serviceContractsDescription: 'Lexoni këto dokumente dhe pranojini për të vazhduar.',
    acceptText: 'E kam lexuar dhe e pranoj: <a>{{contractName}}</a>',
    submitButton: 'Konfirmo',
    cancelButton: 'Anulo',
    needsApprovalErrorMessage: 'Për të vazhduar, pranoni të gjitha pikat e detyrueshme.',
    addPhoneNumberAlertTitle: 'Shto numrin e telefonit',
    addPhoneNumberAlertMessage: 'Doni të merrni SMS, por ende nuk e kemi numrin tuaj të telefonit.',
    addPhoneNumberAlertConfirmButton: 'Shto numrin',
    addPhoneNumberAlertCancelButton: 'Jo tani',
    preferenceName: {
      allSms: 'Dua të marr SMS promocionale',
      bonusMail: 'Dua të marr me e-mail promocionet dhe ofertat e fundit',
      newsLetterMail: 'Dua të marr lajme me e-mail',
      unknown: 'Dua të marr mesazhe të tjera',
    },
    serviceContract: {
      errorStateHeader: 'Kontrata nuk u ngarkua',
      errorStateInformationText:
        'Ndodhi një gabim gjatë ngarkimit të kontratës. Provoni përsëri më vonë ose kontaktoni shërbimin e klientit.',
    },
  },
  notAllowedToPlay: {
    title: 'Nuk ju lejohet të luani',
    informationText: 'Nuk mund të luani, sepse {{reason}}.',
    closeButton: 'Mbyll',
  },
  popupNotifications: {
    nextButton: 'Tjetra',
    closeButton: 'Mbyll',
    depositButton: 'Depozito',
    verifyUserIdentityButton: 'Verifiko identitetin',
  },
  tooManyRequests: {
    title: 'Shumë kërkesa',
    informationText: 'Pajisja juaj ka dërguar shumë kërkesa në pak kohë. Prisni pak para se të vazhdoni.',
    resumeButton: 'Vazhdo',
    cooldownTitle: 'Vazhdo pas {{count}} s',
  },
  unsubscribeEmail: {
    title: 'Çregjistrohu nga e\u2011mailet tona',
    emailTextInputLabel: 'Adresa e e-mailit',
    emailTextInputPlaceholder: 'Shkruani adresën e e-mailit',
    unsubscribeButton: 'Çregjistrohu',
    cancelButton: 'Anulo',
    unsubscribeEmailSuccessMessage: 'U çregjistruat.',
    unsubscribeFromNotificationResult: {
      unknownError: 'Nuk u çregjistruat dot. Provoni përsëri më vonë ose kontaktoni shërbimin e klientit.',
      wrongCodeError: 'Kjo lidhje çregjistrimi nuk është e vlefshme. Përdorni lidhjen në e-mailin tuaj më të fundit.',
      wrongEmailError: 'Kjo nuk është adresa e e-mailit ku u dërgua mesazhi.',
    },
  },
}
