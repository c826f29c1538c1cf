import { ApkDownloadError } from './ApkDownloadError'

/** In a browser the newest version is the one that the server gives now. */
export async function openAppStore() {
  const page = await fetch(location.href, { cache: 'reload' }).catch(() => undefined)
  if (!page?.ok) throw new ApkDownloadError('The server does not answer')
  location.reload()
}

export async function openAndroidPlayStore() {
  open('https://play.google.com/store', '_blank', 'noopener')
}
