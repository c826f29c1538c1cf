/** What screen readers call a part of the page: its heading, else its first words. */
export function getElementName(element: HTMLElement) {
  const heading = element.querySelector('h1, h2, h3, [role=heading], [role=navigation]')
  return heading?.ariaLabel ?? heading?.textContent ?? element.innerText.trim().split('\n', 1)[0]!
}
