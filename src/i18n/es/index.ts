import { actionSheets } from './actionSheets'
import { common } from './common'
import { games } from './games'
import { help } from './help'
import { locations } from './locations'
import { modals } from './modals'
import { noInternetConnection } from './noInternetConnection'
import { profile } from './profile'
import { promo } from './promo'
import { promoCalendar } from './promoCalendar'
import { testLobby } from './testLobby'

/*
 * Spanish of Spain. The player is "tú"; texts avoid the player's gender ("¿Seguro que quieres…?").
 * Buttons are infinitives ("Depositar", "Cerrar sesión"); requests in sentences are imperatives ("Inténtalo…").
 * What has just happened stands in the perfect tense ("No se ha podido cargar…"). Money: "10 €". Quotes: «».
 * Inserted names may have either gender: "tu", "en", "de" before them, no article and no participle after them.
 * Where a name may also be plural, it stands in brackets: "esta promoción ({{boostFeatureName}})".
 *
 * account: cuenta · player: jugador · balance: saldo · cash balance: saldo real · bonus balance: saldo de bonos
 * withdrawable: disponible para retirar · deposit: depósito, depositar · withdrawal: retirada, retirar
 * payment method: método de pago · payment details: datos de pago · wallet: monedero · voucher: vale (canjear)
 * bonus: bono · boost: boost · cashback: cashback · free bet: apuesta gratis · wager, rollover: requisito de apuesta
 * bet, stake: apuesta · win: premio, as a sum of money: ganancias · payout: pago · odds: cuota · bet slip: boleto · round: ronda
 * limit: límite (de depósito, de depósito neto, de saldo, de tiempo, de pérdidas) · waiting period: periodo de espera
 * playing break: pausa de juego, with "autoexclusión" in the titles that lead there · responsible gaming: juego responsable
 * session: sesión · verification: verificación · identity document: documento de identidad
 * mission: misión · booster pack: booster pack · reward: recompensa · claim, collect: reclamar · opt in: activar
 * tournament: torneo (inscripción, entrada, recompra) · leaderboard: clasificación · jackpot: jackpot · vault: caja fuerte
 * loyalty: fidelidad · rank: rango · notification: notificación · support: atención al cliente
 * log in, log out, register: iniciar sesión, cerrar sesión, registrarse
 */
export const es = {
  games,
  promoCalendar,
  promo,
  profile,
  common,
  actionSheets,
  modals,
  help,
  locations,
  noInternetConnection,
  testLobby,
}
