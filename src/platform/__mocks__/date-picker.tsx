import type { GetDateFieldEvents, OpenDateDialog } from '../date-picker.types'

/** A test decides what the player picks: `jest.mocked(openDateDialog).mockResolvedValueOnce(date)`. */
export const openDateDialog = jest.fn<ReturnType<OpenDateDialog>, Parameters<OpenDateDialog>>(async () => undefined)

export const getDateFieldEvents: GetDateFieldEvents = open => ({ onTouchStart: open })

export const CompactDatePicker = () => null
