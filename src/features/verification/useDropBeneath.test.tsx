import { NavigationContainer, StackActions } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, render } from '@testing-library/react-native'
import { useEffect } from 'react'
import { navigationRef } from '@/core/links/navigationRef'
import { useDropBeneath } from './useDropBeneath'

const Stack = createNativeStackNavigator()
const Nothing = () => null
let drop = () => {}
function Form() {
  const dropAccount = useDropBeneath('BankAccountVerification')
  useEffect(() => {
    drop = dropAccount
  })
  return null
}

const goBack = () => navigationRef.dispatch(StackActions.pop())
const goOn = () => navigationRef.dispatch(StackActions.push('Other'))
test.each([
  { when: 'the form is still open', steps: [], left: ['List', 'Form'] },
  { when: 'the player has gone back to it', steps: [goBack], left: ['List'] },
  { when: 'the player has gone on from it', steps: [goBack, goOn], left: ['List', 'Other'] },
  { when: 'the player has left it too', steps: [goBack, goBack], left: ['List'] },
])('the page of what is gone closes when $when', ({ steps, left }) => {
  const routes = ['List', 'BankAccountVerification', 'Form'].map(name => ({ name }))
  render(
    <NavigationContainer ref={navigationRef} initialState={{ routes }}>
      <Stack.Navigator>
        {['List', 'BankAccountVerification', 'Other'].map(name => (
          <Stack.Screen key={name} name={name} component={Nothing} />
        ))}
        <Stack.Screen name="Form" component={Form} />
      </Stack.Navigator>
    </NavigationContainer>,
  )
  for (const step of [...steps, drop]) act(step)
  expect(navigationRef.getRootState()?.routes.map(({ name }) => name)).toEqual(left)
})
