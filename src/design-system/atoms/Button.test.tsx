import { fireEvent, render, screen } from '@testing-library/react-native'
import { StyleSheet } from 'react-native'
import { Button, type ButtonProps } from './Button'

test.each<{ props: ButtonProps; presses: number }>([
  { props: {}, presses: 1 },
  { props: { type: 'disabled' }, presses: 0 },
  { props: { type: 'disabled', disabled: false }, presses: 1 },
  { props: { disabled: true }, presses: 0 },
  { props: { loading: true }, presses: 0 },
  { props: { loading: true, disabled: false }, presses: 0 },
])('$props lets $presses presses through', ({ props, presses }) => {
  const onPress = jest.fn()
  render(<Button {...props} title="Deposit" onPress={onPress} />)
  fireEvent.press(screen.getByLabelText('Deposit'))
  expect(onPress).toHaveBeenCalledTimes(presses)
})

test('a button looks disabled, however it was disabled', () => {
  render(
    <>
      <Button type="disabled" title="By its type" />
      <Button disabled title="By its flag" />
      <Button title="Not at all" />
    </>,
  )
  const getColor = (title: string) => StyleSheet.flatten(screen.getByText(title).props.style).color
  expect(getColor('By its flag')).toBe(getColor('By its type'))
  expect(getColor('By its flag')).not.toBe(getColor('Not at all'))
})
