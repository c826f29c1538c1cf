import { config } from '@/brands/config'
import { isSameSite } from '@/core/links/addresses'

const FooterEvent = { Height: 'qv-footerHeight', OpenLink: 'qv-footerOpenLink' } as const

/** No footer is this high. The limit keeps a faulty page from filling the screen's scroll view with empty space. */
const MAX_HEIGHT = 10_000

/** Runs in the footer page: reports its height and hands every pressed link to the app. */
export const footerScript = `(function () {
  if (window.__qvFooterInjected) return
  window.__qvFooterInjected = true
  function send(message) {
    if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(JSON.stringify(message))
  }
  function sendHeight() {
    send({ event: '${FooterEvent.Height}', height: Math.ceil(document.body.getBoundingClientRect().height) })
  }
  sendHeight()
  new ResizeObserver(sendHeight).observe(document.body)
  document.addEventListener('click', function (event) {
    var element = event.target instanceof Element ? event.target : event.target.parentElement
    var link = element && element.closest('a[href]')
    if (!link) return
    event.preventDefault()
    event.stopPropagation()
    send({ event: '${FooterEvent.OpenLink}', link: link.href })
  }, true)
})()
true`

type FooterMessage = { height: number } | { link: string }

/** What the footer page reports; nothing for the page of another site, or any other message. */
export function readFooterMessage(text: string, sender: string): FooterMessage | undefined {
  if (!isSameSite(sender, `https://${config.HOSTNAME}`)) return undefined
  const { event, height, link } = parse(text) ?? {}
  if (event === FooterEvent.Height && Number.isFinite(height) && height >= 0)
    return { height: Math.min(height, MAX_HEIGHT) }
  if (event === FooterEvent.OpenLink && link && typeof link === 'string') return { link }
  return undefined
}

function parse(text: string) {
  try {
    return JSON.parse(text)
  } catch {
    return undefined
  }
}
