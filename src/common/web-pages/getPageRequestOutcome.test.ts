import type { WebViewSource } from '@/platform/WebView.types'
import { getPageRequestOutcome, type PageRequestOutcome } from './getPageRequestOutcome'

const address = { uri: 'https://www.brand.example/nl/spin' }
const text = { html: '<p>', baseUrl: 'https://www.brand.example/' }
const whileLoading = true

test.each<[WebViewSource, string, PageRequestOutcome, boolean?]>([
  [address, 'https://www.brand.example/nl/spin', 'load'],
  [address, 'https://www.brand.example/nl/spin/', 'exit'],
  [address, 'https://www.brand.example', 'exit'],
  [address, 'HTTP://WWW.BRAND.EXAMPLE/x', 'exit'],
  [address, 'https://www.brand.example.evil.example/', 'load'],
  [address, 'https://stg.www.brand.example/', 'load'],
  [address, 'bankapp://pay/1', 'handOver'],
  [address, 'file:///data/app.db', 'handOver'],
  [text, 'https://www.brand.example/', 'exit'],
  [text, 'https://www.brand.example/', 'load', whileLoading],
  [text, 'https://www.brand.example/nl', 'exit', whileLoading],
])('from %o a page to %s: %s', (source, url, outcome, isTextLoading = false) => {
  expect(getPageRequestOutcome({ url, isTopFrame: true }, source, isTextLoading)).toBe(outcome)
})

test.each([
  ['https://www.brand.example/nl/private-footer?theme=dark', 'load'],
  ['https://www.brand.example/nl/altenar-banner/left', 'load'],
  ['https://www.brand.example/nl/casino', 'exit'],
  ['about:blank', 'load'],
  ['bankapp://pay/1', 'handOver'],
])('an inner frame to %s: %s', (url, outcome) => {
  expect(getPageRequestOutcome({ url, isTopFrame: false }, text, false)).toBe(outcome)
})
