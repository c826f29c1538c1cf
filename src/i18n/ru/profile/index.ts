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
  languagePickerAccessibilityLabel: 'Сменить язык',
  totalCashText: 'Реальный баланс',
  totalBonusText: 'Бонусный баланс',
  totalBalanceText: 'Общий баланс',
  depositButton: 'Депозит',
  withdrawButton: 'Вывод',
  missionsListItemTitle: 'Миссии',
  personalInfoListItemTitle: 'Личные данные',
  verificationsListItemTitle: 'Верификация',
  settingsListItemTitle: 'Настройки',
  responsibleGamingListItemTitle: 'Ответственная игра',
  historyListItemTitle: 'История',
  depositsListItemTitle: 'Депозиты',
  withdrawalsListItemTitle: 'Вывод средств',
  vouchersListItemTitle: 'Ваучеры',
  sportPromotionsListItemTitle: 'Спортивные акции',
  transactionsListItemTitle: 'Транзакции',
  gameplayListItemTitle: 'История игр',
  accountSubtitle: 'Аккаунт',
  userMenuButton: 'Открыть меню',
  walletSubtitle: 'Кошелёк',
  promotionsSubtitle: 'Акции',
  visitWebsiteButton: 'Перейти на сайт',
  helpButton: 'Помощь',
  logOutButton: 'Выйти',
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
  myBigWinsListItemTitle: 'Мои крупные выигрыши',
  myBigWins,
  sessionDetails,
  playthroughBonuseListItemTitle: 'Бонусы',
  permissionsListItemTitle: 'Настройки функций',
  sportHistoryListItemTitle: 'Спорт',
} as const
