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
 * The words of this language:
 * player играч; account профил (a bank's or wallet's: сметка); balance баланс; cash balance реален баланс;
 * cash реални пари (notes: в брой); bonus balance бонус баланс; withdrawable за теглене; deposit депозит, депозирам;
 * withdrawal теглене, тегля; payment method метод на плащане; payment details данни за плащане; bonus бонус; boost буст;
 * cashback кешбек; free spin безплатно завъртане; playthrough, rollover превъртане; stake, bet залог; win печалба;
 * odds коефициент; bet slip фиш; round рунд; session сесия; limit лимит, задавам, променям, премахвам (never отменям);
 * deposit limit лимит за депозит; net deposit limit лимит за нетен депозит; time limit лимит за време;
 * balance limit лимит за баланс; loss limit лимит за загуба; waiting period период на изчакване;
 * playing break пауза от играта; self-exclusion самоизключване; responsible gaming отговорна игра;
 * verification верификация, to verify потвърждавам; identity document документ за самоличност; mission мисия;
 * booster pack бустер пакет; bundle пакет; reward, prize награда; claim, collect вземам; opt in or out включвам, изключвам;
 * voucher ваучер; tournament турнир, участие; leaderboard класация; jackpot джакпот, пада; vault трезор;
 * loyalty лоялност; rank ранг (in a tournament: място); notification известие; log in вход, влизам; log out изход;
 * register регистрация; terms and conditions общи условия; support поддръжката, свързвам се с; e-mail имейл.
 *
 * The player is "Вие", always with a capital, and no text tells whether a man or a woman reads it: "Наистина ли искате",
 * not "Сигурни ли сте". Buttons are the player's own commands ("Играй сега", "Запази") or fixed nouns ("Вход", "Депозит",
 * "Теглене"); "Отказ" closes a question. A name that explains a word of ours stands in „quotes“ (промоцията „…“); as an
 * object, in the plural or after a colon it stands bare. Money stands as "10 €", a number of things after a colon.
 */
export const bg = {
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
