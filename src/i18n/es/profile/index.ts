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
  languagePickerAccessibilityLabel: 'Cambiar el idioma',
  totalCashText: 'Saldo real',
  totalBonusText: 'Saldo de bonos',
  totalBalanceText: 'Saldo total',
  depositButton: 'Depositar',
  withdrawButton: 'Retirar',
  missionsListItemTitle: 'Misiones',
  personalInfoListItemTitle: 'Datos personales',
  verificationsListItemTitle: 'Verificaciones',
  settingsListItemTitle: 'Ajustes',
  responsibleGamingListItemTitle: 'Juego responsable',
  historyListItemTitle: 'Historial',
  depositsListItemTitle: 'Depósitos',
  withdrawalsListItemTitle: 'Retiradas',
  vouchersListItemTitle: 'Vales',
  sportPromotionsListItemTitle: 'Promociones deportivas',
  transactionsListItemTitle: 'Transacciones',
  gameplayListItemTitle: 'Actividad de juego',
  accountSubtitle: 'Cuenta',
  userMenuButton: 'Abrir el menú',
  walletSubtitle: 'Monedero',
  promotionsSubtitle: 'Promociones',
  visitWebsiteButton: 'Visitar la web',
  helpButton: 'Ayuda',
  logOutButton: 'Cerrar sesión',
  versionText: 'Versión {{version}}',
  deposit,
  withdraw,
  personalInfo,
  verifications,
  settings,
  vouchers,
  history,
  promotions,
  responsibleGaming,
  myBigWinsListItemTitle: 'Mis grandes premios',
  myBigWins,
  sessionDetails,
  playthroughBonuseListItemTitle: 'Bonos',
  permissionsListItemTitle: 'Permisos',
  sportHistoryListItemTitle: 'Deportes',
}
