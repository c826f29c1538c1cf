import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { useState } from 'react'
import { openDateDialog } from '@/platform/date-picker'
import { DatePickerInput } from './DatePickerInput'
import { PasswordInput } from './PasswordInput'
import { TextInput } from './TextInput'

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

test('a password is hidden at first and never spoken', () => {
  render(<PasswordInput label="Password" value="Zebra-42x" />)
  expect(screen.getByLabelText('Password')).toHaveProp('secureTextEntry', true)
  expect(screen.getByLabelText('Password')).not.toHaveAccessibilityValue({ text: 'Zebra-42x' })

  fireEvent.press(screen.getByTestId('PasswordIconButton'))
  expect(screen.getByLabelText('Password')).toHaveProp('secureTextEntry', false)
})

test('a date field reports the picked day; a dismissed dialog or a disabled field reports nothing', async () => {
  const onValueChange = jest.fn()
  const props = { label: 'From', confirmText: 'Confirm', cancelText: 'Cancel', onValueChange }
  const touch = () => act(async () => void fireEvent(screen.getByLabelText('From'), 'touchStart'))
  const day = new Date(2026, 1, 3)

  render(<DatePickerInput {...props} value={day} />)
  expect(screen.getByDisplayValue('03/02/2026')).toBeVisible()
  await touch()
  expect(onValueChange).not.toHaveBeenCalled()

  jest.mocked(openDateDialog).mockResolvedValue(day)
  await touch()
  expect(onValueChange).toHaveBeenCalledWith(day)

  screen.rerender(<DatePickerInput {...props} disabled />)
  await touch()
  expect(onValueChange).toHaveBeenCalledTimes(1)
})
