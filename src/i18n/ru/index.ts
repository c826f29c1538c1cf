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
 * player игрок; account аккаунт (a bank's or wallet's: счёт); profile профиль, only beside a linked login;
 * balance баланс; cash balance реальный баланс; cash реальные деньги (notes: наличные); bonus balance бонусный баланс;
 * withdrawable доступно для вывода; deposit депозит, внести; withdrawal вывод средств, вывести;
 * payment method способ оплаты; payment details платёжные данные; bonus бонус; boost буст; cashback кешбэк;
 * free spin фриспин, spin спин; free bet фрибет; wager, rollover, playthrough отыгрыш; stake, bet ставка;
 * win выигрыш; odds коэффициент; bet slip купон; round раунд; session сессия;
 * limit лимит, установить, изменить, снять (never отменить); deposit limit лимит депозита;
 * net deposit limit лимит чистого депозита; time limit лимит времени; waiting period период ожидания;
 * playing break перерыв в игре, сделать; self-exclusion самоисключение; responsible gaming ответственная игра;
 * verification верификация, to verify подтвердить; identity document удостоверение личности;
 * promotion акция; mission миссия; booster pack бустер-пак; bundle набор;
 * reward награда, also for a promotion that is claimed; claim, collect забрать;
 * opt in or out включить, отключить; voucher ваучер; tournament турнир; leaderboard таблица лидеров;
 * jackpot джекпот, выпадает; vault сейф; loyalty лояльность; rank ранг; notification уведомление;
 * log in войти; log out выйти; register зарегистрироваться;
 * terms and conditions правила и условия; support поддержка, обратиться в; e-mail электронная почта.
 *
 * The player is "вы", in lower case, and no text but "Понял" tells whether a man or a woman reads it.
 * Buttons are infinitives; "Отменить" closes a question. Names stand in «guillemets» unless the sentence takes them as they come: as its
 * subject, after a colon, or in the plural as its object. Money stands as "10 €", a number of things after a colon.
 */
export const ru = {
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
