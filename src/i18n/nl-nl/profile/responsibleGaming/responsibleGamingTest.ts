export const responsibleGamingTest = {
  responsibleGamingTestHeader: 'Test verantwoord spelen',
  responsibleGamingTestDescription:
    'Deze test laat zien hoe verantwoord je speelt en of je gedrag tekenen van een gokverslaving kan vertonen. De test is gepubliceerd als bijlage I bij de resolutie van 16 november 2011 van het Spaanse directoraat-generaal voor de regulering van kansspelen.',
  question1:
    'Denk je vaak aan eerdere spellen of weddenschappen, plan je de volgende keer dat je gaat gokken of bedenk je manieren om aan geld te komen om te gokken?',
  question2: 'Heb je meer geld uitgegeven aan gokken dan je eerst van plan was?',
  question3: 'Probeer je je gokken weleens onder controle te houden, te onderbreken of te stoppen?',
  question4: 'Word je onrustig of prikkelbaar als je probeert het gokken te onderbreken of te stoppen?',
  question5: 'Gok je om aan problemen te ontsnappen?',
  question6: 'Als je geld hebt verloren met gokken, speel je dan weleens opnieuw om het terug te winnen?',
  question7: 'Denk je dat je een gokprobleem hebt?',
  question8: 'Betaal je het gokken met geld van familie, leningen, vervalsing, fraude of diefstal?',
  question9: 'Heb je door het gokken weleens werk of lessen gemist?',
  question10: 'Heb je iemand weleens om hulp gevraagd voor geldproblemen door het gokken?',
  submitButton: 'Versturen',
  questionValidationMessage: 'Beantwoord deze vraag.',
  yesOptionLabel: 'Ja',
  noOptionLabel: 'Nee',
  responsibleGamingTestSubmitErrorType: {
    invalidResponses: 'Je antwoorden zijn niet geldig. Controleer of je alle vragen hebt beantwoord.',
    userNotFound: 'Er is een fout opgetreden tijdens het versturen van je test: je profiel is niet gevonden.',
    awaitingCooldownPeriod: 'Wacht tot de afkoelingsperiode voorbij is voordat je een nieuwe test verstuurt.',
    unknown: 'Er is een onbekende fout opgetreden tijdens het versturen van je test.',
  },
}
