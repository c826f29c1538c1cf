import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { useState } from 'react'
import { setCaret } from '@/platform/caret'
import { openDateDialog } from '@/platform/date-picker'
import { DatePickerInput } from './DatePickerInput'
import { PasswordInput } from './PasswordInput'
import { TextInput } from './TextInput'

jest.mock('@/platform/caret', () => ({ ...jest.requireActual('@/platform/caret'), setCaret: jest.fn() }))

function VoucherField() {
  const [code, setCode] = useState('')
  return <TextInput label="Voucher" mask="9999 9999 9999 9999" value={code} onChangeText={setCode} />
}

test.each([
  { typed: '1234', shown: '1234' },
  { typed: '12345', shown: '1234 5' },
  { typed: '1234 5', shown: '1234 5' },
  { typed: '12a3', shown: '123' },
  { typed: '12345678901234567', shown: '1234 5678 9012 3456' },
])('a voucher field makes $shown of $typed', ({ typed, shown }) => {
  render(<VoucherField />)
  fireEvent.changeText(screen.getByLabelText('Voucher'), typed)
  expect(screen.getByLabelText('Voucher')).toHaveProp('value', shown)
})

// What Android sends of a change; the caret stands behind the digit.
test.each([
  { before: '1234 678', text: '12534 678', caret: 3, shown: '1253 4678', expected: 3 },
  { before: '1234 678', text: '1234 5678', caret: 6, shown: '1234 5678', expected: undefined },
  { before: '1234 678', text: '12345 678', caret: 5, shown: '1234 5678', expected: 6 },
  { before: '1234 5678', text: '12345678', caret: 4, shown: '1234 5678', expected: 4 },
])('$text with the caret at $caret goes on at $expected', ({ before, text, caret, shown, expected }) => {
  jest.mocked(setCaret).mockClear()
  render(<VoucherField />)
  const field = screen.getByLabelText('Voucher')
  fireEvent.changeText(field, before)
  act(() => {
    fireEvent(field, 'change', { nativeEvent: { text, eventCount: 2, selection: { start: caret, end: caret } } })
    fireEvent.changeText(field, text)
  })
  expect(field).toHaveProp('value', shown)
  expect(jest.mocked(setCaret).mock.lastCall?.[1]).toBe(expected)
})

// While this is set, Android selects the text whenever it lays the field out, and the next key replaces it all.
test('an amount is selected when its field is entered, not while somebody types', () => {
  render(<TextInput label="Amount" value="35" selectTextOnFocus />)
  const field = screen.getByLabelText('Amount')
  expect(field).toHaveProp('selectTextOnFocus', true)
  fireEvent(field, 'focus')
  expect(field).toHaveProp('selectTextOnFocus', false)
  fireEvent(field, 'blur')
  expect(field).toHaveProp('selectTextOnFocus', true)
})

test('a password is hidden at first and never spoken', () => {
  render(<PasswordInput label="Password" value="Zebra-42x" />)
  expect(screen.getByLabelText('Password')).toHaveProp('secureTextEntry', true)
  expect(screen.getByLabelText('Password')).not.toHaveAccessibilityValue({ text: 'Zebra-42x' })

  fireEvent.press(screen.getByTestId('PasswordIconButton'))
  expect(screen.getByLabelText('Password')).toHaveProp('secureTextEntry', false)
})

test('a date field reports the picked day; a dismissed dialog or a disabled field reports nothing', async () => {
  const onValueChange = jest.fn()
  const props = { label: 'From', placeholder: 'Day', confirmText: 'Confirm', cancelText: 'Cancel', onValueChange }
  const touch = () => act(async () => void fireEvent(screen.getByPlaceholderText('Day'), 'touchStart'))
  // A screen reader, a switch or a keyboard.
  const press = () => act(async () => void fireEvent.press(screen.getByRole('button', { name: 'From' })))
  const day = new Date(2026, 1, 3)

  render(<DatePickerInput {...props} value={day} />)
  expect(screen.getByDisplayValue('03/02/2026')).toBeVisible()
  await touch()
  expect(onValueChange).not.toHaveBeenCalled()

  jest.mocked(openDateDialog).mockResolvedValue(day)
  await touch()
  expect(onValueChange).toHaveBeenCalledWith(day)
  await press()
  expect(onValueChange).toHaveBeenCalledTimes(2)

  screen.rerender(<DatePickerInput {...props} disabled />)
  await touch()
  await press()
  expect(onValueChange).toHaveBeenCalledTimes(2)
})
