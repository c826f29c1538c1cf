export const freeSpins = {
  playNowButton: 'Joacă acum',
  spinsTab: 'Rotiri',
  winsTab: 'Câștiguri',
  winsEmptyStateTitle: 'Încă niciun câștig',
  awardedTitle: 'Rotește și câștigă',
  readyToBeClaimedTitle: 'De revendicat',
  claimButton: 'Revendică',
  spinsExpireLabel: 'Rotirile tale expiră în',
  header: 'Promoțiile mele: {{freeSpinsName}}',
  caption:
    'Poți folosi {{freeSpinsName}} la un singur joc sau la toate jocurile unui furnizor. Rotește și câștigă fără să cheltuiești nimic.',
  emptyStateTitle: 'Nu ai {{freeSpinsName}}',
  errorStateHeader: 'Nu am putut încărca {{freeSpinsName}}',
  errorStateInformationText:
    'A apărut o eroare și nu am putut încărca {{freeSpinsName}}. Încercați din nou mai târziu sau contactați serviciul clienți.',
  emptyStateDescription:
    'Cumpără {{freeSpinsName}} din magazinul {{loyaltyProgramName}} ca să te bucuri mai mult de joc.',
  claimSuccessMessage: '{{freeSpinsName}}: revendicate și gata de folosit.',
  claimErrorMessage: 'Momentan nu poți revendica {{freeSpinsName}}. Încearcă din nou mai târziu.',
  availableSoonStampLabel: 'Disponibil în curând',
  generalInformationTitle: 'Informații generale',
  timingTitle: 'Perioadă',
  usedLabel: 'Folosite:',
  spinsValue: '{{numberOfSpinsAwarded}} x {{stakePerSpin}}',
  toActivateBeforeLabel: 'Timp rămas pentru activare',
  timeLeftLabel: 'Timp rămas',
  durationLabel: 'Durată',
  flexibleBudget: 'Buget de {{totalValue}}',
  notAllowed: {
    title: 'Promoții indisponibile pentru contul tău',
    description:
      'Nu ai acces la această pagină pentru că nu poți primi promoții. Dacă ai întrebări, contactează serviciul clienți.',
  },
  freeSpinsType: {
    freeSpins: {
      stampLabel: '{{freeSpinsName, capitalize}} {{numberOfSpinsAwarded}} x {{stakePerSpin}}',
      caption: 'Valoare: {{numberOfSpinsAwarded}} x {{stakePerSpin}}',
    },
    freeSpinsBonusRounds: {
      stampLabel: '{{freeSpinsTypeBonusRounds, capitalize}}',
      caption: 'Valoare: {{stakePerSpin}}',
    },
    freeChips: {
      stampLabel: '{{freeSpinsTypeFreeChips, capitalize}} {{numberOfSpinsAwarded}} x {{stakePerSpin}}',
      caption: 'Valoare: {{numberOfSpinsAwarded}} x {{stakePerSpin}}',
    },
    countdownFreeSpins: {
      stampLabel: '{{stakePerSpin}} · {{countdownDurationInSeconds}} s',
      caption: 'Rotiri nelimitate de {{stakePerSpin}} timp de {{countdownDurationInSeconds}} s',
    },
    flexibleFreeSpins: {
      stampLabel: '{{freeSpinsName, capitalize}}: buget de {{totalValue}}',
      caption: 'Valoare: buget de {{totalValue}}',
    },
  },
}
