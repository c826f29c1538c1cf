import type { ERegulator } from '@/base/enums'
import type { DocumentTypeID, MicroblinkClassFilter } from '@/platform/documentScanner.types'
import { iso2ToCountry } from './iso2ToCountry'

export const isIso2CountryCode = (code?: string): code is string => !!code && Object.hasOwn(iso2ToCountry, code)

type AcceptedDocuments = { allowedDocumentTypes: DocumentTypeID[]; countryCode?: string }

/** Which documents a licence accepts from a player who lives in this country, and where they come from. */
function getAcceptedDocuments(regulator?: ERegulator, domicile?: string): AcceptedDocuments {
  switch (regulator) {
    case 'BGC':
      return domicile === 'BE'
        ? { allowedDocumentTypes: ['id', 'residencePermit'], countryCode: domicile }
        : { allowedDocumentTypes: ['passport'], countryCode: domicile }
    case 'KSA':
      return { allowedDocumentTypes: ['id', 'dl', 'passport'], countryCode: 'NL' }
    case 'DGOJ':
      return { allowedDocumentTypes: ['id', 'residencePermit'], countryCode: 'ES' }
    default:
      return { allowedDocumentTypes: ['id', 'residencePermit'] }
  }
}

/** The documents that the scanner lets pass, and what the player is told of them. */
export function getMicroblinkClassFilter(regulator?: ERegulator, domicile?: string) {
  const accepted = getAcceptedDocuments(regulator, isIso2CountryCode(domicile) ? domicile : undefined)
  const country = accepted.countryCode && iso2ToCountry[accepted.countryCode]
  const classFilter: MicroblinkClassFilter = {
    includeDocuments: accepted.allowedDocumentTypes
      // The scanner tells two kinds of residence permits apart; players don't.
      .flatMap(type => (type === 'residencePermit' ? [type, 'residentId' as const] : [type]))
      .map(documentType => (country ? { country, documentType } : { documentType })),
  }
  return { ...accepted, classFilter }
}
