import { createRedirectPage } from './createRedirectPage'
import { getPaymentPageStep } from './getPaymentPageStep'

test('the provider receives every field that has a value, its name in capitals and its value intact', () => {
  const fields = { amount: 50, note: `5" <b> & "q"`, token: undefined }
  const page = createRedirectPage('https://pay.example/?a=1&b=2', fields)
  expect(page).toContain('method="POST" action="https://pay.example/?a=1&amp;b=2"')
  expect(page).toContain('name="AMOUNT" value="50"')
  expect(page).toContain('name="NOTE" value="5&quot; &lt;b&gt; &amp; &quot;q&quot;"')
  expect(page).not.toContain('TOKEN')
})

const baseUrl = 'https://www.brand.example/'
test.each([
  { url: baseUrl, isTextLoading: true, step: 'load' },
  { url: baseUrl, step: 'close' },
  { url: 'https://pay.example/checkout', step: 'load' },
  { url: 'bankapp://pay', step: 'openApp' },
  { url: `${baseUrl}en/transactions/deposits?depositId=d1`, step: 'return' },
  { url: `${baseUrl}?depositSuccess=true`, step: 'return' },
  { url: 'https://stg.www.brand.example/transactions/deposits?depositId=d1', step: 'openBrowser' },
  { url: 'bankapp://pay?depositId=d1', step: 'refuse' },
  { url: 'javascript:alert(1)//?depositSuccess=true', step: 'refuse' },
])('a payment page that asks for $url: $step', ({ url, isTextLoading = false, step }) => {
  expect(getPaymentPageStep({ url, isTopFrame: true }, { html: '', baseUrl }, isTextLoading)).toBe(step)
})
