import { Alert, AppState, type AppStateStatus } from 'react-native'
import type { ShowAlert } from './alert.types'

const { showAlert } = jest.requireActual<{ showAlert: ShowAlert }>('./alert')

test('a dialog waits until the app is in front, since Android would lose it', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener').mockReturnValue({ remove() {} })
  const open = jest.spyOn(Alert, 'alert').mockImplementation((_title, _message, buttons) => buttons![0]!.onPress!())
  AppState.currentState = 'background'
  const answer = showAlert({ title: 'Update', buttons: [{ key: 'update', label: 'Update' }] })
  const tell = listen.mock.lastCall![1] as (state: AppStateStatus) => void
  tell('background')
  await Promise.resolve()
  expect(open).not.toHaveBeenCalled()
  tell('active')
  await expect(answer).resolves.toBe('update')
})
