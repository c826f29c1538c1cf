import type { ShowAlert } from '../alert.types'

/** Stays open until a test answers it. */
export const showAlert = jest.fn<ReturnType<ShowAlert>, Parameters<ShowAlert>>(() => new Promise(() => {}))
