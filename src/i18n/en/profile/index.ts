import { deposit } from './deposit'
import { history } from './history'
import { myBigWins } from './myBigWins'
import { personalInfo } from './personalInfo'
import { promotions } from './promotions'
import { responsibleGaming } from './responsibleGaming'
import { sessionDetails } from './sessionDetails'
import { settings } from './settings'
import { verifications } from './verifications'
import { vouchers } from './vouchers'
import { withdraw } from './withdraw'

export const profile = {
  languagePickerAccessibilityLabel: 'Change your language',
  totalCashText: 'Cash balance',
  totalBonusText: 'Bonus balance',
  totalBalanceText: 'Total balance',
  depositButton: 'Deposit',
  withdrawButton: 'Withdraw',
  missionsListItemTitle: 'Missions',
  personalInfoListItemTitle: 'Personal information',
  verificationsListItemTitle: 'Verifications',
  settingsListItemTitle: 'Settings',
  responsibleGamingListItemTitle: 'Responsible gaming',
  historyListItemTitle: 'History',
  depositsListItemTitle: 'Deposits',
  withdrawalsListItemTitle: 'Withdrawals',
  vouchersListItemTitle: 'Vouchers',
  sportPromotionsListItemTitle: 'Sports promotions',
  transactionsListItemTitle: 'Transactions',
  gameplayListItemTitle: 'Game play',
  accountSubtitle: 'Account',
  userMenuButton: 'Open the menu',
  walletSubtitle: 'Wallet',
  promotionsSubtitle: 'Promotions',
  visitWebsiteButton: 'Visit the website',
  helpButton: 'Help',
  logOutButton: 'Log out',
  versionText: 'Version {{version}}',
  deposit,
  withdraw,
  personalInfo,
  verifications,
  settings,
  vouchers,
  history,
  promotions,
  responsibleGaming,
  myBigWinsListItemTitle: 'My big wins',
  myBigWins,
  sessionDetails,
  playthroughBonuseListItemTitle: 'Bonuses',
  permissionsListItemTitle: 'Permissions',
  sportHistoryListItemTitle: 'Sport',
} as const
