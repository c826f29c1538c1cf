import { EMicroblinkApiMessage } from '@/base/enums'
import { getRefusalText } from '@/i18n/getRefusalText'

const texts = 'profile.verifications.identity.microblinkVerification'

/** What the back end found wrong with a scan, in words. */
export function getPhaseLines(errorMessages: string[]) {
  // If this is the only message, the player has most likely scanned a copy of the document.
  if (errorMessages.length === 1 && errorMessages[0] === EMicroblinkApiMessage.InconclusiveResult)
    return [getRefusalText(undefined, { general: `${texts}.inconclusiveResultOnlyNoteDescription` })]
  const lines = errorMessages.map(reason =>
    getRefusalText(reason, {
      group: `${texts}.${Object.hasOwn(EMicroblinkApiMessage, reason) ? 'microblinkApiMessage' : 'microblinkProcessingError'}`,
      general: `${texts}.microblinkProcessingError.unknown`,
    }),
  )
  return [...new Set(lines)]
}
