import { requireOptionalNativeModule } from 'expo'

const dialogs = requireOptionalNativeModule<{ close: () => Promise<void> }>('Dialogs')

/** The system's dialogs lie in windows of their own, above all screens. Whoever waits for an answer gets none. */
export const closeDialogs = () => void dialogs?.close()
