export const boosts = {
  header: 'Mărește-ți câștigurile',
  winsTab: 'Câștiguri',
  lastUpdatedText: 'Ultima actualizare: {{datetime}}',
  winsEmptyStateTitle: 'Încă niciun câștig',
  cancelBoostGoBackButton: 'Înapoi',
  earlyMaxPayoutLabel: 'Plată maximă anticipată',
  maxPayoutRewardLabel: 'Recompensă la plata maximă',
  durationLabel: 'Durată',
  earlyPayoutAlertTitle: 'Plată anticipată posibilă',
  earlyPayoutAlertDescription: 'Acest bonus se plătește imediat ce atingi câștigul maxim de {{maxPayout}}.',
  activateNowButton: 'Activează acum',
  timeLeftToActivateLabel: 'Timp rămas pentru activare:',
  betNowButton: 'Pariază acum',
  playNowButton: 'Joacă acum',
  payoutPending: 'În așteptare',
  activateErrorMessage:
    'Activarea nu a reușit. Încearcă din nou mai târziu sau contactează serviciul clienți dacă problema persistă.',
  payoutAmountLabel: 'Suma plătită',
  activatedLabel: 'Activare',
  paidOutLabel: 'Plată',
  payoutTypeLabel: 'Tip de plată',
  minimumWinAmountLabel: 'Câștig minim',
  winsErrorStateInformationText:
    'A apărut o eroare la încărcarea acestor câștiguri. Încercați din nou mai târziu sau contactați serviciul clienți.',
  caption:
    'Vezi ce {{boostsFeatureName}} urmează, activează ce este disponibil și profită de ce este activ ca să îți mărești câștigurile.',
  boostsIconsExplainedLink: '{{boostFeatureName}}: ce înseamnă pictogramele',
  activeBoostsTitle: '{{boostsFeatureName, capitalize}} în acțiune',
  scheduledBoostsTitle: '{{boostsFeatureName, capitalize}} în curând',
  unclaimedBoostsTitle: 'Activează {{boostsFeatureName}}',
  emptyStateTitle: 'Nu ai {{boostsFeatureName}}',
  emptyStateDescription: 'Revino curând pentru {{boostsFeatureName}} și oferte exclusive.',
  cancelBoostButton: 'Anulează {{boostFeatureName}}',
  cancelBoostAlertTitle: 'Anulează promoția {{boostFeatureName}}',
  cancelBoostAlertMessage:
    'Sigur vrei să continui? Dacă anulezi promoția {{boostFeatureName}}, nu vei primi nicio plată.',
  cancelBoostConfirmButton: 'Anulează {{boostFeatureName}}',
  cancelBoostSuccessMessage: 'Promoția {{boostFeatureName}} a fost anulată.',
  cancelBoostErrorMessage:
    'Promoția {{boostFeatureName}} nu a putut fi anulată. Încearcă din nou sau contactează serviciul clienți.',
  iconsExplanationHeader: 'Pictogramele {{boostFeatureName}}',
  earlyMaxPayoutDescription:
    'Pictograma pentru plată anticipată înseamnă că promoția {{boostFeatureName}} se plătește imediat ce atingi câștigul maxim. Altfel, se plătește după ce se încheie.',
  maxPayoutRewardDescription:
    'Când un card arată pictograma pentru recompensă la plata maximă, promoția {{boostFeatureName}} îți aduce o recompensă în plus după ce atingi câștigul maxim.',
  boostTypeLabel: 'Tip de {{boostFeatureName}}',
  activateGamesBoostSuccessMessage:
    'Promoția {{boostFeatureName}} este activă. Joacă și bucură-te de câștiguri mărite.',
  activateSportsBoostSuccessMessage:
    'Promoția {{boostFeatureName}} este activă. Pariază și bucură-te de câștiguri mărite.',
  errorStateHeader: 'Nu am putut încărca {{boostFeatureName}}',
  errorStateInformationText:
    'A apărut o eroare și nu am putut încărca {{boostFeatureName}}. Încercați din nou mai târziu sau contactați serviciul clienți.',
  winsErrorStateHeader: 'Câștigurile din {{boostsFeatureName}} nu s-au încărcat',
  optInErrorMessage: 'Alegerea ta nu a putut fi salvată. Încearcă din nou sau contactează serviciul clienți.',
  progressionLabel: 'Progres:',
  minimumRankRequiredLabel: 'Rang minim necesar:',
  boostExpiresInLabel: '{{boostFeatureName, capitalize}} expiră în:',
  optInButton: 'Participă',
  optOutButton: 'Renunță',
  boostCompletedNoteTitle: 'Reține:',
  boostCompletedNoteDescription:
    'Ai îndeplinit condițiile promoției. Recompensa se deblochează când se încheie promoția.',
  startsInLabel: 'Începe în:',
  generalInformationTitle: 'Informații generale',
  rateLabel: '{{boostFeatureName, capitalize}}: procent',
  minOddsLabel: 'Cotă minimă',
  maxPayoutLabel: 'Plată maximă',
  minMultiplierLabel: 'Multiplicator minim',
  voucherExpirationLabel: 'Valabilitatea voucherului',
  extraRewardLabel: 'Recompensă în plus',
  rewardLabel: 'Recompensă',
  eligibleGamesLabel: 'Jocuri eligibile',
  seeGamesButton: 'Vezi jocurile',
  eligibleBetsLabel: 'Pariuri eligibile',
  seeBetsButton: 'Vezi pariurile',
  timingTitle: 'Perioadă',
  startsLabel: 'Start',
  startedOnLabel: 'A început la',
  toActivateBeforeLabel: 'Timp rămas pentru activare',
  timeLeftLabel: 'Timp rămas',
  boostsBadRequestType: {
    unknown:
      'A apărut o eroare la activarea promoției {{boostFeatureName}}. Încearcă din nou sau contactează serviciul clienți.',
    activeBoostSameType:
      'Promoția {{boostFeatureName}} nu poate fi activată pentru că ai deja una activă de același tip.',
    nonExpiredSelfActivatedBoostPresent:
      'Promoția {{boostFeatureName}} nu poate fi activată pentru că ai activat deja alta.',
    boostDoesNotExist:
      'Promoția {{boostFeatureName}} pe care ai încercat să o activezi nu a fost găsită. Încearcă din nou sau contactează serviciul clienți.',
    boostDoesNotBelongToUser:
      'Promoția {{boostFeatureName}} pe care ai încercat să o activezi nu aparține contului tău.',
    boostAlreadyActivated: 'Promoția {{boostFeatureName}} a fost deja activată.',
    boostExpired: 'Promoția {{boostFeatureName}} a expirat și nu mai poate fi activată.',
    invalidStateForCancellation:
      'A apărut o eroare neașteptată la activarea promoției {{boostFeatureName}}. Încearcă din nou sau contactează serviciul clienți.',
    invalidAggregationFunction:
      'A apărut o eroare neașteptată la activarea promoției {{boostFeatureName}}. Încearcă din nou sau contactează serviciul clienți.',
  },
  boostNotActivatableReasonType: {
    boostExpired: 'Promoția {{boostFeatureName}} a expirat și nu mai poate fi activată.',
    boostAlreadyActivated: 'Promoția {{boostFeatureName}} a fost deja activată.',
    activeBoostSameType:
      'Promoția {{boostFeatureName}} nu poate fi activată pentru că ai deja una activă de același tip.',
    none: 'Promoția {{boostFeatureName}} nu poate fi activată. Încearcă din nou mai târziu sau contactează serviciul clienți.',
  },
  notAllowed: {
    description:
      'Nu ai acces la această pagină pentru că nu poți primi promoții. Dacă ai întrebări, contactează serviciul clienți.',
    title: 'Promoții indisponibile pentru contul tău',
  },
  cannotParticipateReason: {
    none: 'Momentan nu poți participa la această promoție. Încearcă din nou mai târziu sau contactează serviciul clienți.',
    belowMinimumLoyaltyRank:
      'Rangul tău din {{loyaltyProgramName}} este prea mic. La promoția {{boostFeatureName}} pot participa doar membrii cu rangul „{{minimumLoyaltyRankName}}” sau unul mai mare.',
  },
  boostWinDetails: {
    errorStateHeader: 'Nu am putut încărca {{boostFeatureName}}',
    errorStateInformationText:
      'A apărut o eroare și nu am putut încărca {{boostFeatureName}}. Încercați din nou mai târziu sau contactați serviciul clienți.',
  },
  optInErrors: {
    userNotFound: 'Profilul tău nu a fost găsit. Încearcă din nou mai târziu sau contactează serviciul clienți.',
    userNotOptIn: 'Nu ai activat {{boostsFeatureName}}. Activează funcția ca să continui.',
    individualOptInItemNotFound: 'Promoția {{boostFeatureName}} nu mai este disponibilă.',
    unsupportedIndividualOptInType: 'Acest tip de {{boostFeatureName}} nu este acceptat.',
    individualOptInItemNotActive: 'Promoția {{boostFeatureName}} nu este activă momentan. Revino mai târziu.',
    optInDisabled: 'Momentan nu poți activa {{boostsFeatureName}}. Încearcă din nou mai târziu.',
    userNotAllowedToReceivePromotions: 'Nu poți primi promoții.',
  },
}
