import { requireOptionalNativeModule } from 'expo'

const dialogs = requireOptionalNativeModule<{ close: () => Promise<void> }>('Dialogs')

/**
 * The system's dialogs, and films of web pages that fill the screen, lie above all screens. Whoever waits for an answer
 * gets none.
 */
export const closeDialogs = () => void dialogs?.close()
