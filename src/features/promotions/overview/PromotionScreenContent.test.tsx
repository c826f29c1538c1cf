import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { useQuery } from '@tanstack/react-query'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { navigationRef } from '@/core/links/navigationRef'
import { inCache } from '@/store/inCache'
import { PromotionScreenContent } from './PromotionScreenContent'

jest.mock('@/store/useCustomInstance', () => ({ useCustomInstance: () => async () => ({}) }))

const Stack = createNativeStackNavigator()
const Notifications = () => null
let running = 'All boosts'
let won = ['Moon']

const Running = () => <Text>{useQuery({ queryKey: ['/boosts'], queryFn: async () => running }).data}</Text>

const Boosts = () => (
  <PromotionScreenContent
    tabs={[
      { id: 'boosts', label: 'Boosts', content: <Running /> },
      { id: 'wins', label: 'Wins' },
    ]}
    history={{
      tab: 'wins',
      query: {
        queryKey: ['infinite', '/boosts'],
        queryFn: async () => ({ won }),
        initialPageParam: 0,
        getNextPageParam: () => undefined,
      },
      getItems: (page: { won: string[] }) => page.won,
      getId: name => name,
      renderItem: name => <Text>{name}</Text>,
      empty: 'None',
    }}
    reads={[['/boosts']]}
  />
)

const settle = (step: () => void = () => {}) =>
  act(async () => {
    step()
    await new Promise(resolve => setTimeout(resolve, 20))
  })

const open = () =>
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="BoostsOverview" component={Boosts} />
        <Stack.Screen name="NotificationsFormSheet" component={Notifications} />
      </Stack.Navigator>
    </NavigationContainer>,
    { wrapper: inCache() },
  )

test('a notification opens its tab, with what is new, also on the screen that is open', async () => {
  open()
  const openFromNotification = async (params?: { view: string }) => {
    await settle(() => navigationRef.navigate('NotificationsFormSheet'))
    await settle(() => navigationRef.goBack())
    await settle(() => navigationRef.navigate('BoostsOverview', params))
  }
  const toWins = { view: 'wins' }
  await openFromNotification(toWins)
  await screen.findByText('Moon')
  won = ['Sun', 'Moon']
  await openFromNotification(toWins)
  await screen.findByText('Sun')

  await settle(() => void fireEvent.press(screen.getByText('Boosts')))
  await screen.findByText('All boosts')
  await openFromNotification(toWins)
  await screen.findByText('Sun')
  await openFromNotification()
  expect(await screen.findByText('All boosts')).toBeOnTheScreen()
})

test('what has ended out of sight goes while the screen stays open', async () => {
  jest.useFakeTimers()
  open()
  await screen.findByText('All boosts')
  running = 'None left'
  await act(() => jest.advanceTimersByTimeAsync(61_000))
  expect(screen.getByText('None left')).toBeOnTheScreen()
})
