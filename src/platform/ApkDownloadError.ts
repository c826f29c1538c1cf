/** The new version could not be fetched. */
export class ApkDownloadError extends Error {
  name = 'ApkDownloadError'
}
