export const freeSpins = {
  playNowButton: 'Luaj tani',
  spinsTab: 'Rrotullimet',
  winsTab: 'Fitimet',
  winsEmptyStateTitle: 'Ende nuk ka fitime',
  awardedTitle: 'Rrotullo dhe fito',
  readyToBeClaimedTitle: "Gati për t'u marrë",
  claimButton: 'Merr',
  spinsExpireLabel: 'Rrotullimet skadojnë pas',
  header: 'Për ju: {{freeSpinsName}}',
  caption:
    'Këtu gjeni {{freeSpinsName}} për një lojë ose për të gjitha lojërat e një ofruesi. Rrotulloni dhe fitoni pa shpenzuar asgjë.',
  emptyStateTitle: 'Nuk ka {{freeSpinsName}}',
  errorStateHeader: 'Nuk u ngarkuan {{freeSpinsName}}',
  errorStateInformationText:
    'Ndodhi një gabim dhe {{freeSpinsName}} nuk u ngarkuan. Provoni përsëri më vonë ose kontaktoni shërbimin e klientit.',
  emptyStateDescription: 'Blini {{freeSpinsName}} në dyqanin {{loyaltyProgramName}} për ta shijuar më shumë lojën.',
  claimSuccessMessage: "Keni marrë {{freeSpinsName}}. Mund t'i përdorni tani.",
  claimErrorMessage: 'Për momentin nuk mund të merrni {{freeSpinsName}}. Provoni përsëri më vonë.',
  availableSoonStampLabel: 'Së shpejti',
  generalInformationTitle: 'Informacion i përgjithshëm',
  timingTitle: 'Afatet',
  usedLabel: 'Përdorur:',
  spinsValue: '{{numberOfSpinsAwarded}} x {{stakePerSpin}}',
  toActivateBeforeLabel: 'Koha për ta aktivizuar',
  timeLeftLabel: 'Koha e mbetur',
  durationLabel: 'Kohëzgjatja',
  flexibleBudget: 'Buxheti: {{totalValue}}',
  notAllowed: {
    title: 'Nuk keni qasje te promocionet',
    description:
      'Kjo faqe nuk është në dispozicion për ju, sepse nuk ju lejohet të merrni promocione. Nëse keni pyetje, kontaktoni shërbimin e klientit.',
  },
  freeSpinsType: {
    freeSpins: {
      stampLabel: '{{freeSpinsName, capitalize}} {{numberOfSpinsAwarded}} x {{stakePerSpin}}',
      caption: 'Vlera: {{numberOfSpinsAwarded}} x {{stakePerSpin}}',
    },
    freeSpinsBonusRounds: {
      stampLabel: '{{freeSpinsTypeBonusRounds, capitalize}}',
      caption: 'Vlera: {{stakePerSpin}}',
    },
    freeChips: {
      stampLabel: '{{freeSpinsTypeFreeChips, capitalize}} {{numberOfSpinsAwarded}} x {{stakePerSpin}}',
      caption: 'Vlera: {{numberOfSpinsAwarded}} x {{stakePerSpin}}',
    },
    countdownFreeSpins: {
      stampLabel: '{{stakePerSpin}} · {{countdownDurationInSeconds}} s',
      caption: 'Rrotullime pa kufi me {{stakePerSpin}} për {{countdownDurationInSeconds}} sekonda',
    },
    flexibleFreeSpins: {
      stampLabel: '{{freeSpinsName, capitalize}}, buxheti {{totalValue}}',
      caption: 'Vlera: buxhet {{totalValue}}',
    },
  },
}
