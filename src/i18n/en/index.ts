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

export const en = {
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
} as const
