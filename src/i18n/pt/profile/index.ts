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
  languagePickerAccessibilityLabel: 'Mudar de idioma',
  totalCashText: 'Saldo em dinheiro',
  totalBonusText: 'Saldo de bónus',
  totalBalanceText: 'Saldo total',
  depositButton: 'Depositar',
  withdrawButton: 'Levantar',
  missionsListItemTitle: 'Missões',
  personalInfoListItemTitle: 'Dados pessoais',
  verificationsListItemTitle: 'Verificações',
  settingsListItemTitle: 'Definições',
  responsibleGamingListItemTitle: 'Jogo responsável',
  historyListItemTitle: 'Histórico',
  depositsListItemTitle: 'Depósitos',
  withdrawalsListItemTitle: 'Levantamentos',
  vouchersListItemTitle: 'Vouchers',
  sportPromotionsListItemTitle: 'Promoções desportivas',
  transactionsListItemTitle: 'Transações',
  gameplayListItemTitle: 'Atividade de jogo',
  accountSubtitle: 'Conta',
  userMenuButton: 'Abrir o menu',
  walletSubtitle: 'Carteira',
  promotionsSubtitle: 'Promoções',
  visitWebsiteButton: 'Visitar o site',
  helpButton: 'Ajuda',
  logOutButton: 'Sair da conta',
  versionText: 'Versão {{version}}',
  deposit,
  withdraw,
  personalInfo,
  verifications,
  settings,
  vouchers,
  history,
  promotions,
  responsibleGaming,
  myBigWinsListItemTitle: 'Os meus maiores ganhos',
  myBigWins,
  sessionDetails,
  playthroughBonuseListItemTitle: 'Bónus',
  permissionsListItemTitle: 'Funcionalidades',
  sportHistoryListItemTitle: 'Desporto',
}
