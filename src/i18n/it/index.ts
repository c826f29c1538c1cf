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
 * The voice: "tu", calm and short. No words that give the player a gender: "Vuoi davvero …?", "Ti diamo il benvenuto".
 * Buttons are imperatives with one capital: Deposita, Preleva, Annulla, Indietro. Money: 10 €. Quotes: "…".
 * Inserted names take no article and no agreement: "Hai attivato {{name}}", "Al momento non ci sono {{names}}".
 *
 * player giocatore · account conto gioco (with a login provider: account) · bank account conto bancario
 * balance saldo · cash / bonus balance saldo reale / saldo bonus · withdrawable prelevabile · real money denaro vero
 * deposit deposito · withdrawal prelievo · payment method metodo di pagamento · payment details dati di pagamento
 * bonus, boost, cashback, voucher, booster pack, jackpot, round: as they are · spin giro · vault caveau · bundle pacchetto
 * playthrough requisito di puntata · stake, casino bet puntata · sports bet scommessa (on a tab: bet) · odds quota
 * bet slip schedina · win vincita · payout accredito · prize premio · reward ricompensa · claim, collect, redeem riscattare
 * limit limite (di deposito, di saldo, di tempo, di perdita) · left of a limit residuo · playing break pausa dal gioco
 * self-exclusion autoesclusione · responsible gaming gioco responsabile · regulator autorità di regolazione del gioco
 * session sessione · verification verifica · identity document documento d'identità · wallet portafoglio
 * mission missione · its levels traguardi, its steps tappe · shop item oggetto · opt in aderire, adesione
 * tournament torneo · leaderboard classifica · place posizione · loyalty fedeltà · rank livello · ticket biglietto
 * notification notifica · log in / out accedi / esci · register registrati (tournament: iscriviti) · support assistenza
 */
export const it = {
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
