import { pickPresent } from '@/base/pickPresent'

const escape = (text: unknown) =>
  String(text).replaceAll('&', '&amp;').replaceAll('"', '&quot;').replaceAll('<', '&lt;').replaceAll('>', '&gt;')

/**
 * A page that posts the deposit to the payment provider by itself. Providers read the names in capitals; a field without
 * a value is left out.
 */
export function createRedirectPage(forwardUrl: string, formParameters: Record<string, unknown>) {
  const inputs = Object.entries(pickPresent(formParameters)).map(
    ([name, value]) => `<input type="hidden" name="${escape(name.toUpperCase())}" value="${escape(value)}">`,
  )
  return `<!DOCTYPE html>
<html lang="en">
  <head>
    <meta charset="UTF-8">
    <meta name="viewport" content="width=device-width, initial-scale=1.0, maximum-scale=1.0">
  </head>
  <body>
    <form id="deposit-redirect-form" method="POST" action="${escape(forwardUrl)}">${inputs.join('')}</form>
    <script>document.getElementById('deposit-redirect-form').submit()</script>
  </body>
</html>`
}
