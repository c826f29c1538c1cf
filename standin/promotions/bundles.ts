import type { ActionBundleAction, ActionBundleOverviewEntry } from '@/store/operations/action-bundles'
import type { EActionSubType } from '../../src/base/enums'
import { images, texts } from './parts'

type Name = [EN: string, NL: string]

const reward = (actionId: number, name: Name, ...actionSubTypes: EActionSubType[]): ActionBundleAction => ({
  actionId,
  name: texts(...name),
  images: images(name[0]),
  actionSubTypes,
})

const freeSpins = reward(1, ['20 free spins', '20 gratis spins'], 'AwardFreeSpins')
const cash = reward(2, ['€5 in cash', '€5 in geld'], 'AwardFreeCash')
const boost = reward(3, ['A rocket boost', 'Een raketboost'], 'AwardBoost')
const voucher = reward(4, ['A €10 voucher', 'Een voucher van €10'], 'AwardVoucher')
const keys = reward(5, ['Five golden vault keys', 'Vijf gouden kluissleutels'], 'AwardVaultTokens')
const freeBet = reward(6, ['A free bet for Penalty Night', 'Een gratis weddenschap'], 'AwardClaimableSportBonus')
/** An action that is no reward, so players never see it. */
const mail = reward(7, ['Thank-you mail', 'Bedankmail'], 'SendPlainCampaignMail')

type Bundle = NonNullable<ActionBundleOverviewEntry['actionBundle']>

const bundle = (
  id: number,
  name: Name,
  drawnAs: string,
  more: Pick<Bundle, 'actions' | 'shortDescription' | 'termsAndConditions'> & Partial<Bundle>,
): ActionBundleOverviewEntry => ({ id, actionBundle: { name: texts(...name), images: images(drawnAs), ...more } })

export const createBundles = () => [
  bundle(161, ['Treasure chest', 'Schatkist'], 'Treasure', {
    shortDescription: texts('One of three gifts is yours', 'Eén van drie cadeaus is voor jou'),
    termsAndConditions: texts(
      'One gift per player. What you leave in the chest is gone once you have chosen.',
      'Eén cadeau per speler. Wat je laat liggen, is na je keuze weg.',
    ),
    actions: [freeSpins, cash, boost, mail],
  }),
  bundle(162, ['Royal welcome', 'Koninklijk welkom'], 'Crown', {
    shortDescription: texts('Take two of four', 'Neem er twee van vier'),
    termsAndConditions: texts('/en/terms-and-conditions', '/nl/terms-and-conditions'),
    maximumClaimableActions: 2,
    actions: [voucher, keys, freeSpins, freeBet],
  }),
]
