/*
 * Assembles the English texts for promotions: general load and empty messages, two imported
 * sections for loyalty and tournaments, and a block for each of four interactive features. The
 * blocks share a pattern of load errors, exit questions and notices for users who may not take
 * part, but each contains only the parts it has text for. The imported sections become keys under
 * their import names, so those names are part of the path to their texts.
 */
import { loyalty } from './loyalty'
import { tournaments } from './tournaments'

/**
 * An empty result and a failed load have separate texts, so that a user without promotions is not
 * told that something went wrong. In splashBadRequestType each reason is an object with a title
 * and a description, unlike a map of plain strings, so the lookup must read both from the same
 * entry. userNotFound stands out: it is worded as a loading failure and needs {{splashQuizName}}
 * in its title and description, while the other five share one title and take no value.
 */
export const promo = {
  errorStateHeader: 'Failed to load the promotions',
  errorStateInformationText:
    'Something went wrong while loading the promotions. Try again later or contact support if the problem persists.',
  emptyStateTitle: 'There are no active promotions right now, please check back soon!',
  loyalty,
  tournaments,
  splash: {
    errorStateHeader: 'Failed to load the {{splashQuizName}}',
    errorStateInformationText:
      'An error occurred while trying to load the {{splashQuizName}}. Please try again later or contact support.',
    notAllowed: {
      description:
        'This page is not available to you because you are not allowed to receive promotions. Feel free to contact support if you have any questions.',
      title: 'Promotions unavailable for your account',
    },
    splashBadRequestType: {
      noDepositMade: {
        title: 'Promotions unavailable for your account',
        description: 'You are not allowed to participate in this promotion because you have not deposited yet.',
      },
      notAllowedSportPromotions: {
        title: 'Promotions unavailable for your account',
        description:
          'You are not allowed to participate in this promotion because you have not met the conditions (see the Promo page for more info).',
      },
      notAllowedGamePromotions: {
        title: 'Promotions unavailable for your account',
        description:
          'You are not allowed to participate in this promotion because you are not allowed to receive promotions.',
      },
      userNotFound: {
        title: 'Failed to load the {{splashQuizName}}',
        description:
          'An error occurred while trying to load the {{splashQuizName}}. Please try again later or contact support.',
      },
      userNotOptedIn: {
        title: 'Promotions unavailable for your account',
        description: 'You are not allowed to participate in this promotion because you have not opted in.',
      },
      noBetPlaced: {
        title: 'Promotions unavailable for your account',
        description:
          'You are not allowed to participate in this promotion because you have not met the conditions (see the Promo page for more info).',
      },
    },
  },
  vault: {
    tokensText: 'Tokens: {{tokens}}',
    errorStateInformationText:
      'Something went wrong while loading the vault. Try again later or contact support if the problem persists.',
    errorStateHeader: 'Failed to load the vault',
    exitAlertConfirmButton: 'Exit',
    exitAlertCancelButton: 'Cancel',
    exitAlertMessage: 'Are you sure you want to exit the vault?',
    exitAlertTitle: 'Exit vault',
    notAllowed: {
      title: 'Promotions unavailable for your account',
      description:
        'This page is not available to you because you are not allowed to receive promotions. Feel free to contact support if you have any questions.',
    },
  },
  promotionalCalendar: {
    errorStateInformationText:
      'Something went wrong while loading the promo calendar. Try again later or contact support if the problem persists.',
    errorStateHeader: 'Failed to load the promo calendar',
    exitAlertConfirmButton: 'Exit',
    exitAlertCancelButton: 'Cancel',
    exitAlertMessage: 'Are you sure you want to exit the promo calendar?',
    exitAlertTitle: 'Exit promo calendar',
  },
  boosterPack: {
    boosterPacksLeftText: 'Available: {{boosterPacksLeft}}',
    errorStateInformationText:
      'Something went wrong while loading the booster pack. Try again later or contact support if the problem persists.',
    errorStateHeader: 'Failed to load the booster pack',
    exitAlertConfirmButton: 'Exit',
    exitAlertCancelButton: 'Cancel',
    exitAlertMessage: 'Are you sure you want to exit the {{featureName}}?',
    exitAlertTitle: 'Exit {{featureName}}',
  },
} as const
