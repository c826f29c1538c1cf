/**
 * Unistyles writes its whole style sheet anew for every new class, and the browser then reads it all again: a third of
 * the time until the first screen. It takes a tag that is there already, so it gets one that adds only what is new.
 */
const tag = document.createElement('style')
tag.id = 'unistyles-web'
document.head.appendChild(tag)

let written = ''
Object.defineProperty(tag, 'innerText', {
  set(text: string) {
    const added = text.startsWith(written) ? text.slice(written.length) : undefined
    const sheet = written && added !== undefined && !added.includes('@') ? tag.sheet : null
    if (sheet) for (const [rule] of added!.matchAll(/[^{}]+\{[^{}]*\}/g)) sheet.insertRule(rule, sheet.cssRules.length)
    else tag.textContent = text
    written = text
  },
})
