import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, render, screen, waitFor } from '@testing-library/react-native'
import { navigationRef } from '@/core/links/navigationRef'
import { inCache } from '@/store/inCache'
import { BoosterPacksOverview } from './BoosterPacksOverview'

jest.mock('@/store/useCustomInstance', () => ({
  useCustomInstance: () => async (path: string) => (path === '/boosterpack/token' ? { token: 'token' } : {}),
}))
jest.mock('./BoosterPackCarousel', () => ({
  BoosterPackCarousel: ({ packs }: { packs: object[] }) => `${packs.length} in view`,
}))

const Stack = createNativeStackNavigator()
const Notifications = () => null
const pack = { riveAnimation: { imageItems: [{ extension: 'riv', imageSourcePath: 'pack.riv' }] } }

test('who has no packs sees one that was given meanwhile; those in view stay', async () => {
  let boosterPacks: object[] = []
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => Response.json({ boosterPacks }))
  const settle = (step: () => void = () => {}) =>
    act(async () => {
      step()
      await new Promise(resolve => setTimeout(resolve, 30))
    })
  const lookAtNotifications = async () => {
    await settle(() => navigationRef.navigate('NotificationsFormSheet'))
    await settle(() => navigationRef.goBack())
  }
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="BoosterPacksOverview" component={BoosterPacksOverview} />
        <Stack.Screen name="NotificationsFormSheet" component={Notifications} />
      </Stack.Navigator>
    </NavigationContainer>,
    { wrapper: inCache() },
  )
  await settle()
  boosterPacks = [{ id: 1, ...pack }]
  await lookAtNotifications()
  await waitFor(() => expect(JSON.stringify(screen.toJSON())).toContain('1 in view'))
  boosterPacks = []
  await lookAtNotifications()
  expect(JSON.stringify(screen.toJSON())).toContain('1 in view')
})
