import type { BoosterPackEntry } from '@/store/booster-pack-client/operations'
import { getMissionRewardParams } from './getMissionRewardParams'

const pack: BoosterPackEntry = {
  id: 3,
  riveAnimation: { imageItems: [{ extension: 'RIV', imageSourcePath: 'pack.riv' }] },
  cards: [{ id: 'b', redirectUrl: '/vouchers' }],
  cardPool: [{ id: 'a' }, { id: 'b' }],
}

test('a closed pack is opened by its reveal, an open one shows what it held', () => {
  const closed = getMissionRewardParams(pack)
  expect(closed).toMatchObject({ source: 'pack.riv', boosterPackId: 3, autoClaim: true })
  expect(closed).not.toHaveProperty('resultIndex')
  const result = { autoClaim: false, resultIndex: 1, redirectUrl: '/vouchers' }
  expect(getMissionRewardParams({ ...pack, claimed: true })).toMatchObject(result)
})

test('a pack without an animation has no reveal', () => {
  expect(getMissionRewardParams({ ...pack, riveAnimation: undefined })).toBeUndefined()
})
