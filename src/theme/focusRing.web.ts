/** Marks what the keyboard acts on; Unistyles keeps the colours of the theme as variables of the page. */
const ring = `:focus-visible:where(:not([tabindex="-1"])) {
  outline: 2px solid var(--color-text-primary); outline-offset: 2px;
}`
document.head.appendChild(document.createElement('style')).textContent = ring
