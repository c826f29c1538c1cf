/** The content of a file on the device. */
export async function readFileAsBase64(address: string) {
  // On a phone the content lies outside the memory of the script, which frees it only when told.
  const body: Blob & { close?: () => void } = await (await fetch(address)).blob()
  const dataAddress = await new Promise<string>((resolve, reject) => {
    const reader = new FileReader()
    reader.onload = () => resolve(String(reader.result))
    reader.onerror = () => reject(reader.error ?? new Error('The file could not be read'))
    reader.readAsDataURL(body)
  }).finally(() => body.close?.())
  const start = dataAddress.indexOf(',')
  if (start < 0) throw new Error('The file could not be read as a base64 data url')
  return dataAddress.slice(start + 1)
}
