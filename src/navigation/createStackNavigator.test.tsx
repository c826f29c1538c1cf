import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native'
import { useQuery } from '@tanstack/react-query'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { AccessibilityInfo, Text, View } from 'react-native'
import { FORM_SHEET_SCREEN_OPTIONS } from '@/core/screens/sheetOptions'
import { Typography } from '@/design-system/atoms/Typography'
import { pressNote } from '@/design-system/hooks/rememberFocus'
import { useSystemBarsStyle } from '@/design-system/hooks/useSystemBarsStyle'
import { noteTouch, PressShield } from '@/design-system/PressShield'
import { systemBars } from '@/platform/systemBars'
import { createCache, inCache } from '@/store/inCache'
import { createStackNavigator } from './createStackNavigator'

jest.mock('@/platform/systemBars', () => ({ systemBars: { push: jest.fn(), pop: jest.fn() } }))

const Stack = createStackNavigator()
const Page = ({ route: { name } }: { route: { name: string } }) => <Text>{name}</Text>
const Sheet = ({ route: { name } }: { route: { name: string } }) => (
  <>
    <Typography.Display3 role="heading">{name}</Typography.Display3>
    <Typography.Display5 role="heading">Details</Typography.Display5>
  </>
)

function Game(props: { route: { name: string } }) {
  useSystemBarsStyle({ hidden: true })
  return <Page {...props} />
}

function openApp() {
  const navigation = createNavigationContainerRef<Record<string, undefined>>()
  render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="lobby" component={Page} />
        <Stack.Screen name="game" component={Game} />
        <Stack.Screen name="help" component={Page} />
        <Stack.Group screenOptions={{ title: 'Playing break' }}>
          <Stack.Screen name="break" component={Page} />
          <Stack.Screen name="question" component={Sheet} />
        </Stack.Group>
        <Stack.Group screenOptions={FORM_SHEET_SCREEN_OPTIONS}>
          <Stack.Screen name="menu" component={Sheet} options={{ title: 'Site menu' }} />
          <Stack.Screen name="deposit" component={Sheet} />
        </Stack.Group>
      </Stack.Navigator>
    </NavigationContainer>,
    { wrapper: inCache() },
  )
  return (...names: string[]) => {
    for (const name of names) act(() => navigation.navigate(name))
  }
}

test('sheets over a game leave the system bars hidden, or it would change its size', () => {
  const open = openApp()
  open('game', 'menu', 'deposit')
  expect(systemBars.push).toHaveBeenLastCalledWith(expect.objectContaining({ hidden: true }))
  expect(systemBars.pop).not.toHaveBeenCalled()
  open('help')
  expect(systemBars.pop).toHaveBeenCalledTimes(1)
})

test('a phone reads out which sheet has opened: its title, else its first heading', () => {
  const announce = jest.mocked(AccessibilityInfo.announceForAccessibility).mockClear()
  const open = openApp()
  open('menu', 'deposit')
  expect(announce.mock.calls).toEqual([['Site menu'], ['deposit']])
})

test('a phone reads out which page has opened: by its title, else by the heading that is new', () => {
  const announce = jest.mocked(AccessibilityInfo.announceForAccessibility).mockClear()
  const open = openApp()
  open('break', 'question')
  expect(announce.mock.calls).toEqual([['Playing break'], ['question']])
})

test('a screen reader comes back to what it has pressed, past a sheet that made way for a page', () => {
  jest.useFakeTimers()
  const focus = jest.mocked(AccessibilityInfo.sendAccessibilityEvent).mockClear()
  const navigation = createNavigationContainerRef<Record<string, undefined>>()
  render(
    <View testID="app" {...pressNote}>
      <NavigationContainer ref={navigation}>
        <Stack.Navigator>
          <Stack.Screen name="lobby" component={Page} />
          <Stack.Screen name="game" component={Page} />
          <Stack.Screen name="info" component={Sheet} options={FORM_SHEET_SCREEN_OPTIONS} />
        </Stack.Navigator>
      </NavigationContainer>
    </View>,
    { wrapper: inCache() },
  )
  // Android tells of such a press by this event alone.
  const press = (target: string) => fireEvent(screen.getByTestId('app'), 'clickCapture', { target })
  const move = (step: () => void) => {
    act(step)
    act(() => jest.advanceTimersByTime(1000))
  }
  press('card')
  move(() => navigation.navigate('info'))
  press('play')
  move(() => {
    navigation.goBack()
    navigation.navigate('game')
  })
  expect(focus).not.toHaveBeenCalled()
  press('close')
  move(() => navigation.goBack())
  expect(focus).toHaveBeenLastCalledWith('card', 'focus')
  // The other tests press nothing.
  press('')
  jest.useRealTimers()
})

test.each<{ end: string; touch?: object; isOwnMove?: boolean; shield: object }>([
  { end: 'is pressed beside', touch: { pageX: 100, pageY: 200 }, isOwnMove: true, shield: { left: 70, top: 170 } },
  { end: 'is pulled down', isOwnMove: true, shield: { left: -60, width: 60 } },
  { end: 'closes by itself', shield: { inset: 0 } },
  { end: 'closes by itself under a finger', touch: { pageX: 100, pageY: 200 }, shield: { inset: 0 } },
])('what lies beneath a sheet that $end takes no press at $shield', ({ touch, isOwnMove, shield }) => {
  jest.useFakeTimers()
  const navigation = createNavigationContainerRef<Record<string, undefined>>()
  render(
    <View testID="app" onTouchEndCapture={noteTouch}>
      <NavigationContainer ref={navigation}>
        <Stack.Navigator>
          <Stack.Screen name="lobby" component={Page} />
          <Stack.Screen name="info" component={Page} options={FORM_SHEET_SCREEN_OPTIONS} />
        </Stack.Navigator>
      </NavigationContainer>
      <PressShield />
    </View>,
    { wrapper: inCache() },
  )
  act(() => navigation.navigate('info'))
  act(() => jest.advanceTimersByTime(1000))
  expect(screen.queryByTestId('press-shield')).toBeNull()

  if (touch) fireEvent(screen.getByTestId('app'), 'touchEndCapture', { nativeEvent: touch })
  // The phone closes the sheet, then tells of it.
  if (isOwnMove) fireEvent(screen.getByText('info'), 'dismissed', { nativeEvent: { dismissCount: 1 } })
  else act(() => navigation.goBack())
  expect(screen.queryByText('info')).toBeNull()
  expect(screen.getByTestId('press-shield')).toHaveStyle(shield)
  act(() => jest.runAllTimers())
  jest.useRealTimers()
})

describe('a screen that an answer breaks', () => {
  const key = ['answer']
  const Broken = () => <Text>{useQuery<{ name: string }>({ queryKey: key, queryFn: read }).data?.name.trim()}</Text>
  const read = jest.fn(async () => ({ name: 'whole' }))

  async function openBroken(name: string) {
    jest.spyOn(console, 'error').mockImplementation(() => {})
    const client = createCache({ staleTime: Infinity })
    client.setQueryData(key, {})
    const navigation = createNavigationContainerRef<Record<string, undefined>>()
    render(
      <NavigationContainer ref={navigation}>
        <Stack.Navigator>
          <Stack.Screen name="Root" component={Page} />
          <Stack.Screen name={name} component={Broken} />
        </Stack.Navigator>
      </NavigationContainer>,
      { wrapper: inCache(client) },
    )
    await act(async () => navigation.navigate(name))
    return navigation
  }
  const press = (name: string) => act(async () => void fireEvent.press(screen.getByRole('button', { name })))

  test('leaves the others alone, and comes back with a good answer', async () => {
    const navigation = await openBroken('Help')
    await press('Reload')
    screen.getByText('whole')
    expect(navigation.getCurrentRoute()?.name).toBe('Help')
  })

  test.each([
    { name: 'Help', canLeave: true },
    // Nobody gets past what he has to answer.
    { name: 'NeedsConsent', canLeave: false },
  ])('can be left: $name $canLeave', async ({ name, canLeave }) => {
    const navigation = await openBroken(name)
    if (screen.queryByRole('button', { name: 'Go back' })) await press('Go back')
    expect(navigation.getCurrentRoute()?.name).toBe(canLeave ? 'Root' : name)
  })
})
