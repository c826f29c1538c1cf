import { act, renderHook } from '@testing-library/react-native'
import { useForm } from './useForm'

test('a form says what is wrong once it is used, and a double tap submits once', async () => {
  let finish = () => {}
  const onSubmit = jest.fn(() => new Promise<void>(resolve => (finish = resolve)))
  const validate = ({ name }: { name: string }) => (name ? {} : { name: 'Enter a name' })
  const { result } = renderHook(() => useForm({ initialValues: { name: '' }, validate, onSubmit }))

  expect(result.current.errors).toEqual({})
  await act(() => result.current.handleSubmit())
  expect(result.current).toMatchObject({ errors: { name: 'Enter a name' }, touched: { name: true } })

  act(() => result.current.handleChange('name')('Ada'))
  const { handleSubmit } = result.current
  act(() => {
    void handleSubmit()
    void handleSubmit()
  })
  expect(result.current).toMatchObject({ errors: {}, isSubmitting: true })
  await act(async () => finish())
  expect(result.current.isSubmitting).toBe(false)
  expect(onSubmit.mock.calls).toEqual([[{ name: 'Ada' }]])
})
