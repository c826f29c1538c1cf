import type { PickedAsset } from '../pickers'

/** The player cancels, unless a test says otherwise. */
const cancel = () => jest.fn(async (): Promise<PickedAsset | undefined> => undefined)

export const pickers = { takePhoto: cancel(), pickFromLibrary: cancel(), pickDocument: cancel() }
