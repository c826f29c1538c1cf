import { toAttributeValue } from '@/base/pageValues'
import { ALTENAR_FOOTER_ID, ALTENAR_FOOTER_IFRAME_ID } from './pageElements'

/** Hidden until the widget has something to stand above it. */
export const buildFooterHtml = (sessionTimer: string, footerUrl: string) => `
<div id="${ALTENAR_FOOTER_ID}" style="display: none; flex-direction: column; padding-bottom: var(--qv-inset-bottom)">
  ${sessionTimer}
  <iframe
    id="${ALTENAR_FOOTER_IFRAME_ID}"
    src="${toAttributeValue(footerUrl)}"
    loading="lazy"
    scrolling="no"
    style="display: block; width: 100%; border: none"
  ></iframe>
</div>
`
