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
  languagePickerAccessibilityLabel: 'Смяна на езика',
  totalCashText: 'Реален баланс',
  totalBonusText: 'Бонус баланс',
  totalBalanceText: 'Общ баланс',
  depositButton: 'Депозит',
  withdrawButton: 'Теглене',
  missionsListItemTitle: 'Мисии',
  personalInfoListItemTitle: 'Лични данни',
  verificationsListItemTitle: 'Верификация',
  settingsListItemTitle: 'Настройки',
  responsibleGamingListItemTitle: 'Отговорна игра',
  historyListItemTitle: 'История',
  depositsListItemTitle: 'Депозити',
  withdrawalsListItemTitle: 'Тегления',
  vouchersListItemTitle: 'Ваучери',
  sportPromotionsListItemTitle: 'Спортни промоции',
  transactionsListItemTitle: 'Транзакции',
  gameplayListItemTitle: 'Изиграни игри',
  accountSubtitle: 'Профил',
  userMenuButton: 'Отвори менюто',
  walletSubtitle: 'Портфейл',
  promotionsSubtitle: 'Промоции',
  visitWebsiteButton: 'Към уебсайта',
  helpButton: 'Помощ',
  logOutButton: 'Изход',
  versionText: 'Версия {{version}}',
  deposit,
  withdraw,
  personalInfo,
  verifications,
  settings,
  vouchers,
  history,
  promotions,
  responsibleGaming,
  myBigWinsListItemTitle: 'Моите големи печалби',
  myBigWins,
  sessionDetails,
  playthroughBonuseListItemTitle: 'Бонуси',
  permissionsListItemTitle: 'Разрешения',
  sportHistoryListItemTitle: 'Спорт',
}
