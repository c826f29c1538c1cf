import { toScriptValue } from '@/base/pageValues'
import { config } from '@/brands/config'
import { PostEvent } from '../bridge/PostEvent'

/** Hears the banner pages inside the widget, and no other page. */
export const buildMessageListenerScript = () => `
window.addEventListener('message', message => {
  if (message.origin !== ${toScriptValue(`https://${config.HOSTNAME}`)}) return
  const { event, data, selection } = Object(message.data)
  if (event === '${PostEvent.ToggleSelection}' && window.altenarWSDK && selection)
    altenarWSDK.toggleSelections({ selections: [selection] })
  if (event === '${PostEvent.Banner}') altenarWSDK.set({ themeName: currentThemeName, ...data })
  if (event === '${PostEvent.Jackpot}') toggleJackpot(Object(data))
  if (event === '${PostEvent.SplashQuiz}') postToApp(event)
})
`
