/** The phone has no files made from bytes; its HTTP client takes this record for one. */
export const toFile = (name: string, type: string, bytes: Uint8Array<ArrayBuffer>) =>
  ({ name, type, bytes: async () => bytes }) as unknown as File
