/**
 * Provides the English texts of the responsible gaming test: an introduction, ten numbered
 * questions answered with yes or no, the send button and the messages for a failed submission. The
 * number in a key is what ties a text to its question, so swapping the texts of question4 and
 * question5 would change what a yes to either one means. The introduction says the test was
 * published in an official resolution, so a rewording should keep the sense of the questions. A
 * skipped question has its own prompt, questionValidationMessage, whereas invalidResponses belongs
 * to the errors after sending.
 */
export const responsibleGamingTest = {
  responsibleGamingTestHeader: 'Responsible gaming test',
  responsibleGamingTestDescription:
    'This test shows where you stand on responsible gambling and whether your behaviour may show signs of gambling addiction. It was published as Annex I to the Resolution of 16 November 2011 of the Spanish Directorate-General for the Regulation of Gambling.',
  question1:
    'Do you often think about past games or gambling, plan the next time you will gamble, or think of ways to get money to gamble with?',
  question2: 'Have you spent more money on gambling than you first planned?',
  question3: 'Do you ever try to control, interrupt or stop your gambling?',
  question4: 'Do you become restless or irritable when you try to interrupt or stop gambling?',
  question5: 'Do you gamble to escape from problems?',
  question6: 'After losing money on gambling, do you ever play again to win it back?',
  question7: 'Do you think you have a gambling problem?',
  question8: 'Do you pay for gambling with money from family, loans, forgery, fraud or theft?',
  question9: 'Have you ever missed work or classes because of gambling?',
  question10: 'Have you ever asked someone to help you with money problems caused by gambling?',
  submitButton: 'Send',
  questionValidationMessage: 'Answer this question.',
  yesOptionLabel: 'Yes',
  noOptionLabel: 'No',
  responsibleGamingTestSubmitErrorType: {
    invalidResponses: 'Your answers are not valid. Check that you have answered all questions.',
    userNotFound: 'An error occurred while sending your test: your user profile was not found.',
    awaitingCooldownPeriod: 'Wait until the cooling-off period is over before you send a new test.',
    unknown: 'An unknown error occurred while sending your test.',
  },
} as const
