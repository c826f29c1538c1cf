export const paymentCredentials = {
  optionsTitle: 'Options',
  currentBadge: 'Actuel',
  expiresOnCaption: 'Expire le {{date}}',
  addPaymentCredentialCardTitle: 'Ajouter : {{credentialType}}',
  addPaymentCredentialCardDescription: 'Suivez les étapes pour confirmer vos données et lier votre {{credentialType}}.',
  addPaymentCredentialButton: 'Ajouter votre {{credentialType}}',
  uploadPaymentCredentialDocumentsCardTitle: 'Envoyer des documents',
  uploadPaymentCredentialDocumentsCardDescription:
    "Pour vérifier votre {{credentialType}}, envoyez les documents nécessaires. Ils confirment l'authenticité de vos coordonnées de paiement et protègent votre profil.",
  uploadPaymentCredentialDocumentsButton: 'Envoyer des documents',
  verifyButton: 'Vérifier',
  addPaymentCredential: {
    cardTitle: 'Ajouter : {{credentialType}}',
    paymentCredentialTypeTextInputLabel: '{{identifierType}}',
    paymentCredentialTypeTextInputPlaceholder: '{{identifierType}} à saisir',
    accountHolderTextInputLabel: 'Titulaire du compte',
    accountHolderTextInputPlaceholder: 'Saisissez vos prénom et nom',
    instructionsStep1: 'Pour ajouter votre {{credentialType}}, complétez les données ci-dessous.',
    instructionsStep2:
      'Les données doivent correspondre à celles de votre {{credentialType}}, pour que nous puissions traiter correctement votre demande.',
    instructionsStep3:
      'Une fois le formulaire envoyé, notre équipe commencera la vérification. Cela se fait dans une étape ultérieure.',
    submitButton: 'Envoyer',
    createPaymentCredentialBadRequestType: {
      validationFailed: "Vos coordonnées de paiement n'ont pas pu être ajoutées. Contactez le service client.",
      unsupportedCredentialType: "Ce type de coordonnées de paiement n'est pas pris en charge.",
      invalidIdentifier: 'Les données saisies ne sont pas valides. Vérifiez-les et réessayez.',
      actionNotAllowed: 'Vous ne pouvez pas ajouter ces coordonnées de paiement. Contactez le service client.',
    },
  },
  archivePaymentCredential: {
    formSheetTitle: 'Archiver votre {{credentialType}}',
    formSheetDescription:
      'Dites-nous pourquoi vous voulez archiver votre {{credentialType}}. Votre avis nous aide à améliorer notre service.',
    reasonTextInputPlaceholder: 'Saisissez la raison',
    archivePaymentCredentialSuccessMessage: 'Nous avons archivé votre {{credentialType}}.',
    paymentCredentialErrorType: {
      invalidModelState: "Vos coordonnées de paiement n'ont pas pu être archivées. Contactez le service client.",
      credentialNotFound: 'Aucune coordonnée de paiement trouvée.',
      mainPaymentCredential:
        "Vous ne pouvez pas archiver ces coordonnées de paiement parce que ce sont les principales. Choisissez-en d'abord d'autres comme principales.",
      paymentCredentialTypeDisabled: 'Ce type de coordonnées de paiement est désactivé pour le moment.',
      paymentCredentialArchived: 'Ces coordonnées de paiement sont déjà archivées.',
    },
  },
  uploadDocuments: {
    cardTitle: 'Envoyer des documents',
    submissionGuidelinesNoteTitle: "Consignes pour l'envoi de documents",
    submissionGuidelinesNoteDescription: {
      bGC: {
        creditCard: '',
        bankAccount:
          "Envoyez un relevé d'identité bancaire (RIB), un document prouvant que le compte bancaire vous appartient ou un extrait de compte.\n\nVotre nom et vos coordonnées bancaires doivent être visibles.",
        skrill:
          "Envoyez une capture d'écran de votre compte Skrill.\n\nVotre nom, l'identifiant du compte et votre adresse e-mail doivent être visibles.",
        neteller:
          "Envoyez une capture d'écran de votre compte Neteller.\n\nVotre nom, l'identifiant du compte et votre adresse e-mail doivent être visibles.",
        payPal:
          "Envoyez une capture d'écran de vos coordonnées PayPal.\n\nVotre adresse e-mail et votre adresse doivent être visibles.",
        paysafeCard: '',
        rapidTransfer: '',
      },
      kSA: {
        creditCard:
          "Envoyez une image de votre carte de crédit.\n\nVotre nom, le numéro de la carte et la date d'expiration doivent être visibles.",
        bankAccount: '',
        skrill:
          "Envoyez une capture d'écran de votre compte Skrill.\n\nVotre nom, l'identifiant du compte et votre adresse e-mail doivent être visibles.",
        neteller:
          "Envoyez une capture d'écran de votre compte Neteller.\n\nVotre nom, l'identifiant du compte et votre adresse e-mail doivent être visibles.",
        payPal:
          "Envoyez une capture d'écran de votre profil PayPal.\n\nVotre adresse e-mail et votre adresse doivent être visibles.",
        paysafeCard: '',
        rapidTransfer: '',
      },
      dGOJ: {
        creditCard:
          "Envoyez une image de votre carte de crédit.\n\nVotre nom, le numéro de la carte et la date d'expiration doivent être visibles.",
        bankAccount:
          'Envoyez un document prouvant que le compte bancaire vous appartient.\n\nVotre nom et le numéro de compte doivent être visibles.',
        skrill:
          "Envoyez une capture d'écran de votre compte Skrill.\n\nVotre nom, l'identifiant du compte et votre adresse e-mail doivent être visibles.",
        neteller:
          "Envoyez une capture d'écran de votre compte Neteller.\n\nVotre nom, l'identifiant du compte et votre adresse e-mail doivent être visibles.",
        payPal:
          "Envoyez une capture d'écran de votre profil PayPal.\n\nVotre adresse e-mail et votre adresse doivent être visibles.",
        paysafeCard: '',
        rapidTransfer: '',
      },
    },
    uploadVerificationDocument: 'Envoyer un document de vérification',
    confirmButton: 'Envoyer les documents',
    reachtedNumberOfAllowedDocumentsNoteTitle: 'Nombre maximum de documents',
    reachtedNumberOfAllowedDocumentsNoteDescription:
      'Vous avez atteint le nombre maximum de documents. Contactez le service client pour trouver une solution.',
    uploadVerificationFileSuccessMessage:
      'Vos documents de paiement ont été envoyés. Patientez pendant que nous les examinons.',
    uploadPaymentCredentialVerificationFileBadRequestType: {
      validationFailed:
        "Un problème s'est produit. Réessayez plus tard ou contactez le service client si le problème persiste.",
      credentialNotFound: 'Ces coordonnées de paiement sont introuvables. Réessayez ou contactez le service client.',
      credentialWrongUser:
        "Ces coordonnées de paiement n'appartiennent pas à votre compte. Réessayez ou contactez le service client.",
      mimeTypeNotAllowed: "Ce format de fichier n'est pas autorisé.",
      unsupportedDocumentType: "Ce type de document n'est pas pris en charge.",
      credentialArchived:
        'Vous ne pouvez pas envoyer de documents parce que ces coordonnées de paiement sont archivées.',
      uploadNotAllowedForStatus:
        'Vous ne pouvez actuellement pas envoyer de documents pour ces coordonnées de paiement. Actualisez cet écran ou contactez le service client.',
      maxDocumentsReached: 'Vous avez atteint le nombre maximum de documents.',
      credentialTypeNotEnabled: "Ce type de coordonnées de paiement n'est pas activé. Contactez le service client.",
    },
  },
  archivePaymentCredentialButton: 'Archiver votre {{credentialType}}',
  setMainPaymentCredential: {
    setDefaultButton: 'Définir par défaut : {{credentialType}}',
    successMessage: 'Vos coordonnées de paiement principales ont été mises à jour.',
    error: {
      validationFailed:
        "Un problème s'est produit. Réessayez plus tard ou contactez le service client si le problème persiste.",
      userNotFound:
        "Vos coordonnées de paiement principales n'ont pas pu être définies. Réessayez ou contactez le service client.",
      credentialNotFound:
        "Vos coordonnées de paiement principales n'ont pas pu être définies. Réessayez ou contactez le service client.",
      credentialWrongUser:
        "Vos coordonnées de paiement principales n'ont pas pu être définies. Réessayez ou contactez le service client.",
      credentialArchived: 'Des coordonnées de paiement archivées ne peuvent pas devenir vos coordonnées principales.',
      actionNotAllowed: "Cette action n'est pas autorisée. Contactez le service client.",
      default:
        "Vos coordonnées de paiement principales n'ont pas pu être définies. Réessayez ou contactez le service client.",
    },
  },
}
