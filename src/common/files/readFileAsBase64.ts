/**
 * Reads a file by its address, in which a blank is written as "%20". On phones `fetch` doesn't decode this, and so
 * finds no file.
 */
const readFile = (address: string) =>
  new Promise<Blob & { close?: () => void }>((resolve, reject) => {
    const request = new XMLHttpRequest()
    request.open('GET', address)
    request.responseType = 'blob'
    request.onload = () => resolve(request.response)
    request.onerror = () => reject(new Error('The file could not be found'))
    request.send()
  })

/** The content of a file on the device. */
export async function readFileAsBase64(address: string) {
  // On a phone the content lies outside the memory of the script, which frees it only when told.
  const body = await readFile(address)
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
