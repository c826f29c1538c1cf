// The identity check's widget, in the app's own page: shows what it was given, and buttons for how a check can end.
// The server puts the brand's `look` in front.
const given = {}
const handlers = {}
const keep = name => value => (given[name] = value)
const listen = name => handler => (handlers[name] = handler)
const ocrData = { signed: 'signed-result', resultUrl: 'https://identity-check.casinos.example/results/1' }

const endings = [
  ['Finish the scan', () => handlers.complete({ data: { ocrData }, completeData: {} })],
  ['Finish without a result', () => handlers.complete({ data: {}, completeData: {} })],
  ['Close', () => handlers.close()],
]

function open() {
  document.head.insertAdjacentHTML('beforeend', `${look}<link rel="stylesheet" href="/page.css">`)
  document.body.innerHTML = `<main class="login"><h1>Scan your document</h1>
    <p>Have your passport, identity card or driving licence ready.</p>
    <details><summary>What the app has sent</summary><pre style="white-space: pre-wrap"></pre></details></main>`
  document.querySelector('pre').textContent = JSON.stringify(given, null, 2)
  for (const [index, [name, end]] of endings.entries()) {
    const button = Object.assign(document.createElement('button'), { textContent: name, onclick: end })
    if (index) button.className = 'plain'
    document.querySelector('details').before(button)
  }
}

onCheckinLoad({
  settings: { setVariant: keep('variant'), setLang: keep('language'), setOCRFlowVariant: keep('flow') },
  dataFlow: { setKnownData: keep('knownData'), setOnComplete: listen('complete') },
  events: { setOnCloseModule: listen('close') },
  signUp: { open },
})
