import type { ActionBundleOverviewEntry } from '@/store/records/action-bundles'
import { images, texts } from './parts'

const bundle = (id: number, name: string): ActionBundleOverviewEntry => ({
  id,
  actionBundle: {
    name: texts(name),
    shortDescription: texts('Pick one reward', 'Kies één beloning'),
    termsAndConditions: texts('One reward per player.', 'Eén beloning per speler.'),
    images: images(name),
    maximumClaimableActions: 1,
    actions: [
      { actionId: 1, name: texts('Free spins'), images: images('Ruby'), actionSubTypes: ['AwardFreeSpins'] },
      { actionId: 2, name: texts('Voucher'), images: images('Gold'), actionSubTypes: ['AwardVoucher'] },
    ],
  },
})

export const createBundles = () => [bundle(161, 'Treasure Bundle')]
