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
 * The voice: "ty" in the singular, with "Ty", "Ciebie" and "Twój" capitalised and "swój" not; short and calm. Buttons
 * are imperatives ("Anuluj", "Zagraj teraz") or nouns ("Rejestracja"). Forms without a gender come first ("Osiągnięto
 * limit"), the masculine where none is natural. Amounts as "10 €", shares as "50%", quotes as „…”.
 *
 * player gracz · account konto · profile profil · balance saldo · cash balance saldo gotówkowe · bonus balance saldo
 * bonusowe · withdrawable do wypłaty · deposit wpłata, wpłacić, dokonać wpłaty · withdrawal wypłata, zlecić wypłatę ·
 * payment method metoda płatności · payment details dane płatnicze · real money prawdziwe pieniądze · promotion
 * promocja · bonus bonus · deposit bonus bonus od wpłaty · boost boost · cashback cashback · free bet darmowy zakład ·
 * spin spin · wager, playthrough obrót · stake stawka · bet zakład · to bet obstawiać · win wygrana · odds kurs · bet
 * slip kupon · round runda · limit limit, to cancel it: usunąć · deposit limit limit wpłat · net deposit limit limit
 * wpłat netto · time limit limit czasu · balance limit limit salda · loss limit limit strat · waiting or cooling-off
 * period okres oczekiwania · playing break przerwa w grze · self-exclusion samowykluczenie · responsible gaming
 * odpowiedzialna gra · session sesja · verification weryfikacja · identity document dokument tożsamości · regulator
 * organ nadzoru · request wniosek · mission misja · booster pack pakiet boosterów · reward, prize, payout of a
 * promotion nagroda · claim, collect odebrać · opt in zgoda · voucher voucher, zrealizować · tournament turniej ·
 * leaderboard ranking · jackpot jackpot, pada · vault skarbiec · loyalty program lojalnościowy · rank ranga ·
 * notification powiadomienie · log in zalogować się · log out wylogować się · register zarejestrować się, rejestracja
 * · support obsługa klienta.
 *
 * Inserted names keep the form in which they arrive: a noun in front carries the case and the gender ("promocja
 * {{name}}", "w sklepie {{name}}"), or a colon parts them. "dzienny", "tygodniowy" and "miesięczny" fit "limit" as
 * subject or object.
 */
export const pl = {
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
