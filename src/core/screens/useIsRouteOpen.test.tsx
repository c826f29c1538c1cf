import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { navigationRef } from '@/core/links/navigationRef'
import { useIsRouteOpen } from './useIsRouteOpen'

const Stack = createNativeStackNavigator()
const Nothing = () => null

/** Like the app's own root, it asks from above the navigator. */
function Root() {
  const isOpen = useIsRouteOpen(['PlayGame'])
  return (
    <>
      <Text>{isOpen ? 'playing' : 'idle'}</Text>
      <Stack.Navigator>
        {['Root', 'PlayGame', 'Debug'].map(name => (
          <Stack.Screen key={name} name={name} component={Nothing} />
        ))}
      </Stack.Navigator>
    </>
  )
}

test('a route counts while it is in the stack, also below others', () => {
  render(
    <NavigationContainer ref={navigationRef}>
      <Root />
    </NavigationContainer>,
  )
  expect(screen.getByText('idle')).toBeTruthy()
  act(() => navigationRef.navigate('PlayGame', { studioUrlName: 'a', gameUrlName: 'b' }))
  act(() => navigationRef.navigate('Debug'))
  expect(screen.getByText('playing')).toBeTruthy()
  act(() => navigationRef.reset({ index: 0, routes: [{ name: 'Root' }] }))
  expect(screen.getByText('idle')).toBeTruthy()
})
