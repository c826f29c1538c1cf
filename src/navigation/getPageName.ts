/**
 * What a screen reader calls a page that has opened: by its title or, where the page before has the same or the heading
 * says more, by its first other heading. Empty as long as nothing tells it from the page before.
 */
export function getPageName(title = '', titleBefore: string | undefined, headings: readonly (string | null)[]) {
  const heading = headings.find(text => text && text !== title) ?? ''
  return title === (titleBefore ?? '') || heading.startsWith(title) ? heading : title
}
