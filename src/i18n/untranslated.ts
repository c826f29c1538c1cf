import type { TextPath } from './Texts'

/**
 * New texts that some languages may still lack, by their paths ('games.wins.header', or 'games.wins' for a new group).
 * Players read them in the brand's language until then, else in English.
 */
export const untranslated = [
  'actionSheets.depositOnboarding.depositLimit.activeLimitLabel',
  'actionSheets.gamingSession.noMoneyNote',
  'actionSheets.gamingSessionOverview.blockAfterEndNote',
  'common.alreadyDoneMessage',
  'common.camera.photoLostMessage',
  'common.opensAfterPaymentMessage',
  'games.altenar.dynamicBanner.betslipRemovedToastMessage',
  'modals.bankAcountVerificationWithBankStatus.notBegunErrorBody',
  'noInternetConnection.notSentMessage',
  'profile.deposit.depositBonus.quickDepositWithoutBonusLabel',
  'profile.deposit.oneClickDetailsKeptLabel',
  'profile.promotions.boosterpacks.viewPrizeButton',
  'profile.promotions.missions.taskLabel',
  'profile.promotions.missions.tasksTitle',
  'profile.responsibleGaming.playingBreak.unknownBreakNote',
  'profile.verifications.bankAccount.archiveMainBankAccountErrorMessage',
  'profile.verifications.declinedDocumentDescription',
  'profile.verifications.identity.dateSavedMessage',
  'profile.verifications.identity.expiredNoteDescription',
  'profile.verifications.identity.idBackMissingNoteDescription',
  'profile.verifications.identity.idFrontMissingNoteDescription',
  'promo.tournaments.insufficientFundsCashDescription',
] as const satisfies readonly TextPath[]
