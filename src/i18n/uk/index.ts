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
 * The voice: "ви", in lower case inside a sentence; calm, short, and without a gender. Requests are imperatives
 * ("Спробуйте ще раз"), buttons infinitives ("Скасувати", "Вийти"), the outcome of an action the impersonal form
 * ("Ліміт змінено"). "Because" is "бо". Amounts as "10 €", shares as "50%", quotes as «…», the apostrophe as ’.
 *
 * player гравець · account акаунт, of a bank or wallet рахунок · profile профіль · balance баланс · cash balance
 * реальний баланс · bonus balance бонусний баланс · withdrawable доступно для виведення · deposit депозит, to deposit
 * поповнити баланс, an amount внести · withdrawal виведення коштів, вивести · payment method спосіб оплати · payment
 * details платіжні дані · real money, cash реальні гроші, notes and coins готівка · promotion акція, to receive
 * promotions брати участь в акціях · bonus бонус · deposit bonus бонус на депозит · boost буст · cashback кешбек ·
 * free bet фрибет · spin спін · wager, playthrough відіграш · stake, bet ставка · win виграш · odds коефіцієнт · bet
 * slip купон · round раунд · limit ліміт, збільшити, зменшити, to cancel it: зняти · deposit limit ліміт депозитів ·
 * net deposit limit ліміт чистих депозитів · time limit ліміт часу · balance limit ліміт балансу · loss limit ліміт
 * програшу · waiting or cooling-off period період очікування · playing break перерва в грі · self-exclusion
 * самообмеження · responsible gaming відповідальна гра · session сесія · verification верифікація, to verify
 * підтвердити · identity document документ, що посвідчує особу · ID card ID-картка · regulator регулятор · request
 * запит · mission місія · booster pack бустер-пак · bundle набір · reward винагорода · prize приз · claim, collect
 * забрати · opt in or out увімкнути, вимкнути · permission дозвіл · voucher ваучер, активувати · tournament турнір,
 * взяти участь · leaderboard таблиця лідерів, place місце · score результат · points очки, of the loyalty programme
 * бали · jackpot джекпот, випадає · vault сейф · loyalty лояльність · rank ранг · notification сповіщення · log in
 * увійти · log out вийти · register зареєструватися, реєстрація · terms правила та умови · support підтримка,
 * зв’язатися з · e-mail електронна пошта · the app застосунок.
 *
 * Inserted names keep the form in which they arrive: in «guillemets» behind a noun that carries case and gender, after
 * a colon, or in the plural as subject or object, where both cases look alike. "денний", "тижневий" and "місячний" fit
 * "ліміт" in the same two places. A number of things stands behind a colon.
 */
export const uk = {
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
