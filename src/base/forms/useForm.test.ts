import { act, renderHook } from '@testing-library/react-native'
import { useForm } from './useForm'

test('a form says what is wrong once it is used, and a double tap submits what was typed last once', async () => {
  let finish = () => {}
  const onSubmit = jest.fn(() => new Promise<void>(resolve => (finish = resolve)))
  const validate = ({ name }: { name: string }) => (name ? {} : { name: 'Enter a name' })
  const { result } = renderHook(() => useForm({ initialValues: { name: '' }, validate, onSubmit }))

  expect(result.current.errors).toEqual({})
  await act(() => result.current.handleSubmit())
  expect(result.current).toMatchObject({ errors: { name: 'Enter a name' }, touched: { name: true } })

  // On a phone, all this may come before the change is drawn.
  const { handleChange, handleSubmit } = result.current
  act(() => {
    handleChange('name')('Ada')
    void handleSubmit()
    void handleSubmit()
  })
  expect(result.current).toMatchObject({ errors: {}, isSubmitting: true })
  await act(async () => finish())
  expect(result.current.isSubmitting).toBe(false)
  expect(onSubmit.mock.calls).toEqual([[{ name: 'Ada' }]])
})

test('what the back end says of a field stands under it until the field changes', async () => {
  const onSubmit = jest.fn().mockResolvedValueOnce({ name: 'This name is taken' }).mockResolvedValue(undefined)
  const { result } = renderHook(() =>
    useForm({ initialValues: { name: 'Ada', city: '' }, validate: () => ({ name: undefined }), onSubmit }),
  )
  await act(() => result.current.handleSubmit())
  expect(result.current.getFieldProps('name')).toMatchObject({ value: 'Ada', helperText: 'This name is taken' })

  act(() => result.current.handleChange('city')('London'))
  expect(result.current.errors.name).toBe('This name is taken')
  act(() => result.current.handleChange('name')('Ada L'))
  expect(result.current.errors.name).toBeUndefined()
})
