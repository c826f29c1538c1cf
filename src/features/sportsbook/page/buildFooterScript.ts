import { PostEvent } from '../bridge/PostEvent'
import { ALTENAR_FOOTER_IFRAME_ID } from './pageElements'

/** Makes the footer's frame as high as its page, and gives its links to the app. */
export const buildFooterScript = () => `
const footerFrame = document.getElementById('${ALTENAR_FOOTER_IFRAME_ID}')

function syncFooterHeight() {
  const root = footerFrame.contentDocument && footerFrame.contentDocument.documentElement
  if (root) footerFrame.style.height = root.scrollHeight + 'px'
}

footerFrame.addEventListener('load', () => {
  const footerPage = footerFrame.contentDocument
  if (!footerPage) return
  syncFooterHeight()
  new ResizeObserver(syncFooterHeight).observe(footerPage.documentElement)
  footerPage.addEventListener(
    'click',
    event => {
      const link = event.target.closest('a[href]')
      if (!link) return
      event.preventDefault()
      event.stopPropagation()
      postToApp('${PostEvent.OpenLink}', { link: link.href })
    },
    true,
  )
})
`
