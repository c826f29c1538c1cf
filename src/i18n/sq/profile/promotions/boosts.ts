export const boosts = {
  header: 'Rrit fitimet',
  winsTab: 'Fitimet',
  lastUpdatedText: 'Përditësimi i fundit: {{datetime}}',
  winsEmptyStateTitle: 'Ende nuk ka fitime',
  cancelBoostGoBackButton: 'Kthehu',
  earlyMaxPayoutLabel: 'Pagesë maksimale e parakohshme',
  maxPayoutRewardLabel: 'Shpërblim për pagesën maksimale',
  durationLabel: 'Kohëzgjatja',
  earlyPayoutAlertTitle: 'Pagesë e parakohshme e mundshme',
  earlyPayoutAlertDescription: 'Ky bonus paguhet sapo të arrini fitimin maksimal prej {{maxPayout}}.',
  activateNowButton: 'Aktivizo tani',
  timeLeftToActivateLabel: 'Koha për ta aktivizuar:',
  betNowButton: 'Basto tani',
  playNowButton: 'Luaj tani',
  payoutPending: 'Në pritje',
  activateErrorMessage:
    'Aktivizimi dështoi. Provoni përsëri më vonë ose kontaktoni shërbimin e klientit nëse problemi vazhdon.',
  payoutAmountLabel: 'Shuma e pagesës',
  activatedLabel: 'Aktivizuar',
  paidOutLabel: 'Paguar',
  payoutTypeLabel: 'Lloji i pagesës',
  minimumWinAmountLabel: 'Fitimi minimal',
  winsErrorStateInformationText:
    'Ndodhi një gabim gjatë ngarkimit të fitimeve. Provoni përsëri më vonë ose kontaktoni shërbimin e klientit.',
  caption:
    'Shihni {{boostsFeatureName}} që vijnë së shpejti, aktivizoni promocionet në dispozicion dhe shfrytëzoni ato aktive për të rritur fitimet.',
  boostsIconsExplainedLink: 'Shpjegimi i ikonave {{boostFeatureName}}',
  activeBoostsTitle: '{{boostsFeatureName, capitalize}} në veprim',
  scheduledBoostsTitle: '{{boostsFeatureName, capitalize}} së shpejti',
  unclaimedBoostsTitle: 'Aktivizo {{boostsFeatureName}}',
  emptyStateTitle: 'Nuk ka {{boostsFeatureName}}',
  emptyStateDescription: 'Kontrolloni së shpejti për {{boostsFeatureName}} dhe oferta ekskluzive.',
  cancelBoostButton: 'Anulo {{boostFeatureName}}',
  cancelBoostAlertTitle: 'Anulo {{boostFeatureName}}',
  cancelBoostAlertMessage: 'Doni të vazhdoni? Nëse anuloni promocionin {{boostFeatureName}}, nuk do të paguhet asgjë.',
  cancelBoostConfirmButton: 'Anulo {{boostFeatureName}}',
  cancelBoostSuccessMessage: 'Promocioni {{boostFeatureName}} u anulua.',
  cancelBoostErrorMessage:
    'Promocioni {{boostFeatureName}} nuk u anulua dot. Provoni përsëri ose kontaktoni shërbimin e klientit.',
  iconsExplanationHeader: 'Shpjegimi i ikonave {{boostFeatureName}}',
  earlyMaxPayoutDescription:
    'Ikona e pagesës së parakohshme tregon se promocioni {{boostFeatureName}} paguhet sapo të arrini fitimin maksimal. Përndryshe paguhet pasi të mbarojë.',
  maxPayoutRewardDescription:
    'Kur në kartë shihni ikonën e shpërblimit për pagesën maksimale, promocioni {{boostFeatureName}} ju jep një shpërblim shtesë sapo të arrini fitimin maksimal.',
  boostTypeLabel: 'Lloji i promocionit {{boostFeatureName}}',
  activateGamesBoostSuccessMessage: 'Promocioni {{boostFeatureName}} është aktiv. Luani dhe shijoni fitimet e rritura.',
  activateSportsBoostSuccessMessage:
    'Promocioni {{boostFeatureName}} është aktiv. Vini baste dhe shijoni fitimet e rritura.',
  errorStateHeader: 'Promocioni {{boostFeatureName}} nuk u ngarkua',
  errorStateInformationText:
    'Ndodhi një gabim gjatë ngarkimit të promocionit {{boostFeatureName}}. Provoni përsëri më vonë ose kontaktoni shërbimin e klientit.',
  winsErrorStateHeader: 'Fitimet nga {{boostsFeatureName}} nuk u ngarkuan',
  optInErrorMessage: 'Zgjedhja juaj nuk u ruajt dot. Provoni përsëri ose kontaktoni shërbimin e klientit.',
  progressionLabel: 'Progresi:',
  minimumRankRequiredLabel: 'Rangu minimal i kërkuar:',
  boostExpiresInLabel: '{{boostFeatureName, capitalize}} skadon pas:',
  optInButton: 'Merr pjesë',
  optOutButton: 'Hiq dorë',
  boostCompletedNoteTitle: 'Vini re:',
  boostCompletedNoteDescription: 'E keni përfunduar promocionin. Shpërblimi zhbllokohet kur të mbarojë promocioni.',
  startsInLabel: 'Fillon pas:',
  generalInformationTitle: 'Informacion i përgjithshëm',
  rateLabel: 'Përqindja {{boostFeatureName, capitalize}}',
  minOddsLabel: 'Koeficienti minimal',
  maxPayoutLabel: 'Pagesa maksimale',
  minMultiplierLabel: 'Shumëzuesi minimal',
  voucherExpirationLabel: 'Vlefshmëria e kuponit',
  extraRewardLabel: 'Shpërblim shtesë',
  rewardLabel: 'Shpërblimi',
  eligibleGamesLabel: 'Lojërat e vlefshme',
  seeGamesButton: 'Shih lojërat',
  eligibleBetsLabel: 'Bastet e vlefshme',
  seeBetsButton: 'Shih bastet',
  timingTitle: 'Afatet',
  startsLabel: 'Fillimi',
  startedOnLabel: 'Filloi më',
  toActivateBeforeLabel: 'Koha për ta aktivizuar',
  timeLeftLabel: 'Koha e mbetur',
  boostsBadRequestType: {
    unknown:
      'Ndodhi një gabim gjatë aktivizimit të promocionit {{boostFeatureName}}. Provoni përsëri ose kontaktoni shërbimin e klientit.',
    activeBoostSameType:
      'Promocioni {{boostFeatureName}} nuk mund të aktivizohet, sepse një tjetër i të njëjtit lloj është aktiv.',
    nonExpiredSelfActivatedBoostPresent:
      'Promocioni {{boostFeatureName}} nuk mund të aktivizohet, sepse keni aktivizuar tashmë një tjetër.',
    boostDoesNotExist:
      'Promocioni {{boostFeatureName}} që deshët të aktivizoni nuk u gjet. Provoni përsëri ose kontaktoni shërbimin e klientit.',
    boostDoesNotBelongToUser: 'Promocioni {{boostFeatureName}} që deshët të aktivizoni nuk i përket llogarisë suaj.',
    boostAlreadyActivated: 'Promocioni {{boostFeatureName}} është aktivizuar tashmë.',
    boostExpired: 'Promocioni {{boostFeatureName}} ka skaduar dhe nuk mund të aktivizohet më.',
    invalidStateForCancellation:
      'Ndodhi një gabim i papritur gjatë aktivizimit të promocionit {{boostFeatureName}}. Provoni përsëri ose kontaktoni shërbimin e klientit.',
    invalidAggregationFunction:
      'Ndodhi një gabim i papritur gjatë aktivizimit të promocionit {{boostFeatureName}}. Provoni përsëri ose kontaktoni shërbimin e klientit.',
  },
  boostNotActivatableReasonType: {
    boostExpired: 'Promocioni {{boostFeatureName}} ka skaduar dhe nuk mund të aktivizohet më.',
    boostAlreadyActivated: 'Promocioni {{boostFeatureName}} është aktivizuar tashmë.',
    activeBoostSameType:
      'Promocioni {{boostFeatureName}} nuk mund të aktivizohet, sepse një tjetër i të njëjtit lloj është aktiv.',
    none: 'Promocioni {{boostFeatureName}} nuk mund të aktivizohet. Provoni përsëri më vonë ose kontaktoni shërbimin e klientit.',
  },
  notAllowed: {
    description:
      'Kjo faqe nuk është në dispozicion për ju, sepse nuk ju lejohet të merrni promocione. Nëse keni pyetje, kontaktoni shërbimin e klientit.',
    title: 'Nuk keni qasje te promocionet',
  },
  cannotParticipateReason: {
    none: 'Për momentin nuk mund të merrni pjesë në këtë promocion. Provoni përsëri më vonë ose kontaktoni shërbimin e klientit.',
    belowMinimumLoyaltyRank:
      'Rangu juaj te {{loyaltyProgramName}} është shumë i ulët. Promocioni {{boostFeatureName}} vlen vetëm për anëtarët me rangun "{{minimumLoyaltyRankName}}" ose më lart.',
  },
  boostWinDetails: {
    errorStateHeader: 'Promocioni {{boostFeatureName}} nuk u ngarkua',
    errorStateInformationText:
      'Ndodhi një gabim gjatë ngarkimit të promocionit {{boostFeatureName}}. Provoni përsëri më vonë ose kontaktoni shërbimin e klientit.',
  },
  optInErrors: {
    userNotFound: 'Profili juaj nuk u gjet. Provoni përsëri më vonë ose kontaktoni shërbimin e klientit.',
    userNotOptIn: 'Nuk e keni aktivizuar funksionin {{boostsFeatureName}}. Aktivizojeni për të vazhduar.',
    individualOptInItemNotFound: 'Promocioni {{boostFeatureName}} nuk është më në dispozicion.',
    unsupportedIndividualOptInType: 'Ky lloj promocioni {{boostFeatureName}} nuk pranohet.',
    individualOptInItemNotActive:
      'Promocioni {{boostFeatureName}} nuk është aktiv për momentin. Kontrolloni përsëri më vonë.',
    optInDisabled: 'Për momentin funksioni {{boostsFeatureName}} nuk mund të aktivizohet. Provoni përsëri më vonë.',
    userNotAllowedToReceivePromotions: 'Nuk ju lejohet të merrni promocione.',
  },
}
