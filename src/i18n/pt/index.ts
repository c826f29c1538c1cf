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

/**
 * European Portuguese. The player is "o seu", "Tente", "Tem a certeza"; only the rules of a tournament and the sheets
 * of its entry say "tu". Buttons are infinitives. Names that are inserted have no known gender: no article before them
 * and no adjective after them.
 *
 * player: jogador; account: conta; log in, log out, register: entrar, sair da conta, registar-se; username: nome de
 * utilizador; balance: saldo (em dinheiro, de bónus); withdrawable: levantável; deposit: depósito; withdrawal:
 * levantamento; payment method, payment details: método, dados de pagamento; bonus: bónus; free spin: rodada grátis;
 * wagering requirement: requisito de aposta; stake, bet: aposta; win: ganho; prize: prémio; reward: recompensa; odds:
 * cota; bet slip: boletim; round: ronda; limit: limite (de depósito, de saldo, de tempo, de perdas); playing break:
 * pausa de jogo; self-exclusion: autoexclusão; session: sessão de jogo; verification: verificação; identity document:
 * documento de identificação; mission: missão; claim, redeem: resgatar; opt in: aderir; tournament: torneio; entry:
 * inscrição; ticket: bilhete; leaderboard: classificação; loyalty: fidelização; rank: nível (in a tournament:
 * posição); vault: cofre; notification: notificação; support: apoio ao cliente; features to opt in to:
 * funcionalidades; waiting period: período de espera; payout: pagamento; upload: enviar; download: transferir; scan:
 * digitalizar; "Please note": Tenha em atenção. Booster pack, boost, cashback, jackpot, lobby, rebuy, token and
 * voucher stay.
 *
 * Money as formatted, or "150 €"; quotes «so», what was searched for 'so'.
 */
export const pt = {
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
