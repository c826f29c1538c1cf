import { fireEvent, render, screen } from '@testing-library/react-native'
import { useState } from 'react'
import { Button } from '@/design-system/atoms/Button'
import { setupI18n } from '@/i18n/setupI18n'
import { AmountInput } from './AmountInput'

const sent = jest.fn()

function Form() {
  const [amount, setAmount] = useState<number>()
  sent(amount)
  return (
    <>
      <AmountInput label="Limit" value={amount} onChangeAmount={setAmount} />
      <Button title="€50" onPress={() => setAmount(50)} />
      <Button title="€32.10" onPress={() => setAmount(32.1)} />
      <Button title="Empty" onPress={() => setAmount(undefined)} />
    </>
  )
}

beforeAll(setupI18n)

test('an amount that could be two reaches no form, and the field says so until another takes its place', () => {
  render(<Form />)
  const field = screen.getByLabelText('Limit')
  fireEvent.changeText(field, '1.000')
  expect(field).toHaveDisplayValue('1.000')
  expect(screen.getByText(/^Enter a valid amount/)).toBeOnTheScreen()
  expect(sent).toHaveBeenLastCalledWith(undefined)

  fireEvent.press(screen.getByText('€50'))
  expect(field).toHaveDisplayValue('50')
  expect(screen.queryByText(/^Enter a valid amount/)).toBeNull()
  fireEvent.press(screen.getByText('€32.10'))
  expect(field).toHaveDisplayValue('32.10')
  fireEvent.press(screen.getByText('Empty'))
  expect(field).toHaveDisplayValue('')
})
