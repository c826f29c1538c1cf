import { NavigationContainer, StackActions } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { DeviceEventEmitter } from 'react-native'
import { create } from 'zustand'
import { PickerInput } from '@/common/forms/PickerInput'
import { navigationRef as navigation } from '@/core/links/navigationRef'
import type { AppParamList } from '@/core/screens/AppStack'
import { setupI18n } from '@/i18n/setupI18n'
import { AlertFormSheet } from './AlertFormSheet'
import { PickerFormSheet } from './PickerFormSheet'
import type { PickerOption } from './SheetsNavigationStack'

const Stack = createNativeStackNavigator()
const Nothing = () => null
const getRoutes = () => navigation.getRootState()?.routes.map(({ name }) => name)

/** A sheet over two screens: one step back too many would show. */
function open<Name extends 'AlertFormSheet' | 'PickerFormSheet'>(name: Name, params: AppParamList[Name]) {
  render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="Root" component={Nothing} />
        <Stack.Screen name="Details" component={Nothing} />
        <Stack.Screen name="AlertFormSheet" component={AlertFormSheet} />
        <Stack.Screen name="PickerFormSheet" component={PickerFormSheet} />
      </Stack.Navigator>
    </NavigationContainer>,
  )
  act(() => navigation.dispatch(StackActions.push('Details')))
  act(() => navigation.dispatch(StackActions.push(name, params)))
}

// Sheets get their actions as parameters, which the library remarks on.
beforeAll(() => {
  jest.spyOn(console, 'warn').mockImplementation(() => {})
  return setupI18n()
})

const mission = { title: 'Cancel?', confirmButtonText: 'Keep', cancelButtonText: 'Cancel mission' }

test('an answer runs once, however often either button is pressed, and closes only its sheet', async () => {
  let finish = () => {}
  const onPressCancel = jest.fn(() => new Promise<void>(resolve => (finish = resolve)))
  open('AlertFormSheet', { ...mission, onPressCancel })

  fireEvent.press(screen.getByText('Cancel mission'))
  fireEvent.press(screen.getByText('Cancel mission'))
  fireEvent.press(screen.getByText('Keep'))
  expect(onPressCancel).toHaveBeenCalledTimes(1)
  expect(getRoutes()).toEqual(['Root', 'Details', 'AlertFormSheet'])
  await act(async () => finish())
  expect(getRoutes()).toEqual(['Root', 'Details'])
})

test('a sheet swiped away while its answer runs takes no screen with it', async () => {
  let finish = () => {}
  open('AlertFormSheet', { ...mission, onPressConfirm: () => new Promise<void>(resolve => (finish = resolve)) })

  fireEvent.press(screen.getByText('Keep'))
  act(() => navigation.goBack())
  await act(async () => finish())
  expect(getRoutes()).toEqual(['Root', 'Details'])
})

test('a sheet that another one covers meanwhile does not wait below to be answered again', async () => {
  let finish = () => {}
  open('AlertFormSheet', { ...mission, onPressConfirm: () => new Promise<void>(resolve => (finish = resolve)) })

  fireEvent.press(screen.getByText('Keep'))
  act(() => navigation.dispatch(StackActions.push('PickerFormSheet', { options: [] })))
  await act(async () => finish())
  expect(getRoutes()).toEqual(['Root', 'Details', 'PickerFormSheet'])
})

test('a sheet whose answer is under way stays open, though not for ever', () => {
  jest.useFakeTimers()
  open('AlertFormSheet', { ...mission, onPressConfirm: () => new Promise<void>(() => {}) })
  const pressBack = () => act(() => DeviceEventEmitter.emit('hardwareBackPress'))

  fireEvent.press(screen.getByText('Keep'))
  pressBack()
  expect(getRoutes()).toEqual(['Root', 'Details', 'AlertFormSheet'])
  act(() => jest.advanceTimersByTime(60_000))
  pressBack()
  expect(getRoutes()).toEqual(['Root', 'Details'])
  jest.useRealTimers()
})

test('an answer that fails closes the sheet all the same', async () => {
  open('AlertFormSheet', { ...mission, onPressConfirm: () => Promise.reject(new Error('refused')) })
  await act(async () => fireEvent.press(screen.getByText('Keep')))
  expect(getRoutes()).toEqual(['Root', 'Details'])
})

test('the picker reports the place in the whole list, once', () => {
  const onValueChange = jest.fn()
  const options = ['Belgium', 'Denmark', 'Spain', 'Sweden'].map(label => ({ label, value: label.slice(0, 2) }))
  open('PickerFormSheet', { options, selectedValue: 'Sp', onValueChange, searchPlaceholder: 'Search' })

  fireEvent.changeText(screen.getByPlaceholderText('Search'), 'swe')
  expect(screen.queryByText('Belgium')).toBeNull()
  const row = screen.getByText('Sweden')
  act(() => {
    fireEvent.press(row)
    fireEvent.press(row)
  })
  expect(onValueChange.mock.calls).toEqual([['Sw', 3]])
  expect(getRoutes()).toEqual(['Root', 'Details'])
})

test('what becomes of its options shows in an open list: a failed read with a reload, none, or all of them', async () => {
  const useRead = create<{ options?: PickerOption[]; reload?: () => unknown }>(() => ({}))
  const Page = () => <PickerInput label="Country" {...useRead()} />
  render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="Root" component={Page} />
        <Stack.Screen name="PickerFormSheet" component={PickerFormSheet} />
      </Stack.Navigator>
    </NavigationContainer>,
  )
  fireEvent.press(screen.getByLabelText('Country'))
  expect(screen.queryByText('There is nothing to choose from.')).toBeNull()
  act(() => useRead.setState({ reload: () => useRead.setState({ options: [], reload: undefined }) }))
  await act(async () => fireEvent.press(screen.getByText('Reload')))
  expect(screen.getByText('There is nothing to choose from.')).toBeOnTheScreen()
  act(() => useRead.setState({ options: [{ label: 'Belgium', value: 'BE' }] }))
  expect(screen.getByRole('radio', { name: 'Belgium' })).toBeOnTheScreen()
})
