export const netDepositLimit = {
  netDepositLimitHeader: 'Grænse for nettoindbetaling',
  setLimitTitle: 'Sæt en nettoindbetalingsgrænse',
  requestLimitNoteTitle: 'Vil du anmode om en højere grænse?',
  requestLimitNoteBody:
    'Det kan du, men du skal først vise, at din nettoindkomst er høj nok. Tryk på knappen herunder for at begynde.',
  errorStateHeader: 'Kunne ikke indlæse din nettoindbetalingsgrænse',
  errorStateInformationText:
    'Noget gik galt, da din nettoindbetalingsgrænse skulle indlæses. Prøv igen senere, eller kontakt kundeservice.',
  limitTitle: '{{period}} grænse',
  amountLeftText: '{{amount}} tilbage',
  noActiveLimitForPeriodText: 'Du har ingen aktiv grænse for denne periode',
  updateFinancialVerificationButton: 'Opdater verificering',
  informationText:
    'Din nettoindbetalingsgrænse bestemmer, hvor meget du netto kan indbetale pr. kalendermåned. Hver indbetaling bringer dig tættere på grænsen, men gevinster, du får udbetalt, trækkes fra dine samlede indbetalinger.\n\nLæs <a>mere om nettoindbetalingsgrænsen</a> i vores hjælpecenter.',
}
