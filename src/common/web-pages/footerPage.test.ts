import { readFooterMessage } from './footerPage'

const footer = 'https://www.brand.example/nl/private-footer?source=mobile-app&theme=dark'
const height = '{"event":"qv-footerHeight","height":120}'

test.each([
  [height, footer, { height: 120 }],
  [height, 'https://www.brand.example', { height: 120 }],
  [height, 'http://www.brand.example', undefined],
  [height, 'https://evil.example/nl/private-footer', undefined],
  [height, 'null', undefined],
  ['{"event":"qv-footerHeight","height":"120"}', footer, undefined],
  ['{"event":"qv-footerHeight","height":-1}', footer, undefined],
  ['{"event":"qv-footerHeight","height":1e9}', footer, { height: 10_000 }],
  ['{"event":"qv-footerOpenLink","link":"https://x.example/"}', footer, { link: 'https://x.example/' }],
  ['{"event":"qv-footerOpenLink","link":""}', footer, undefined],
  ['null', footer, undefined],
  ['not JSON', footer, undefined],
])('%s from %s', (text, sender, message) => {
  expect(readFooterMessage(text, sender)).toEqual(message)
})
