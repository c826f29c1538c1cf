import { navigationRef } from '@/core/links/navigationRef'
import { restartGame } from './restartGame'

test.each([
  { above: ['GameMenuDepositAmountFormSheet', 'DepositStatus'], isRestarted: true },
  { above: ['DepositAmountSelection', 'DepositStatus', 'LimitExceededFormSheet'], isRestarted: true },
  // A payment made before is only told here.
  { above: ['DepositStatus'], isRestarted: false },
  { above: ['GameMenuGamesFormSheet', 'DepositStatus'], isRestarted: false },
])('a deposit that ends at $above starts the game beneath anew: $isRestarted', ({ above, isRestarted }) => {
  const routes = ['Root', 'PlayGame', ...above].map(name => ({ name, key: name }))
  jest.spyOn(navigationRef, 'getRootState').mockReturnValue({ routes } as never)
  const dispatch = jest.spyOn(navigationRef, 'dispatch').mockReset()
  restartGame()
  expect(dispatch).toHaveBeenCalledTimes(isRestarted ? 1 : 0)
})
