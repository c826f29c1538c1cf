export const responsibleGamingTest = {
  responsibleGamingTestHeader: 'Test de jeu responsable',
  responsibleGamingTestDescription:
    "Ce test montre où vous en êtes en matière de jeu responsable et si votre comportement peut présenter des signes de dépendance au jeu. Il a été publié à l'annexe I de la résolution du 16 novembre 2011 de la Direction générale espagnole de régulation des jeux.",
  question1:
    "Pensez-vous souvent à des parties ou à des paris passés, planifiez-vous la prochaine fois que vous jouerez ou cherchez-vous des moyens d'obtenir de l'argent pour jouer ?",
  question2: "Avez-vous dépensé au jeu plus d'argent que prévu ?",
  question3: "Essayez-vous parfois de contrôler, d'interrompre ou d'arrêter le jeu ?",
  question4: "Êtes-vous agité ou irritable lorsque vous essayez d'interrompre ou d'arrêter le jeu ?",
  question5: 'Jouez-vous pour échapper à des problèmes ?',
  question6: "Après avoir perdu de l'argent au jeu, vous arrive-t-il de rejouer pour le regagner ?",
  question7: 'Pensez-vous avoir un problème de jeu ?',
  question8:
    "Financez-vous le jeu avec l'argent de votre famille, des emprunts, des falsifications, des fraudes ou des vols ?",
  question9: 'Avez-vous déjà manqué le travail ou les cours à cause du jeu ?',
  question10: "Avez-vous déjà demandé de l'aide à quelqu'un pour des problèmes d'argent causés par le jeu ?",
  submitButton: 'Envoyer',
  questionValidationMessage: 'Répondez à cette question.',
  yesOptionLabel: 'Oui',
  noOptionLabel: 'Non',
  responsibleGamingTestSubmitErrorType: {
    invalidResponses: 'Vos réponses ne sont pas valides. Vérifiez que vous avez répondu à toutes les questions.',
    userNotFound: "Une erreur s'est produite lors de l'envoi de votre test : votre profil est introuvable.",
    awaitingCooldownPeriod: "Attendez la fin de la période d'attente avant d'envoyer un nouveau test.",
    unknown: "Une erreur inconnue s'est produite lors de l'envoi de votre test.",
  },
}
