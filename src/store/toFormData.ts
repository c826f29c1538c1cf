import { toFile } from './toFile'

/** A file in a multipart body; `uri` is a data address. */
export type FilePart = { uri: string; type: string; name: string }

/** One part per field in the order of the record; null and absent fields are left out. */
export function toFormData(fields: Record<string, FilePart | string | null | undefined>) {
  const form = new FormData()
  for (const [name, value] of Object.entries(fields)) {
    if (value == null) continue
    form.append(name, typeof value === 'string' ? value : toFile(value.name, value.type, decode(value.uri)))
  }
  return form
}

function decode(dataAddress: string) {
  const bytes = atob(dataAddress.slice(dataAddress.indexOf(',') + 1))
  return Uint8Array.from(bytes, byte => byte.charCodeAt(0))
}
