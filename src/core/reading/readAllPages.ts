import { mergePages } from './mergePages'
import { PAGE_BY_PAGE } from './paging'

/** A list that comes in pages as one answer, for screens that need the whole of it. */
export async function readAllPages<Name extends string, Item, Page extends { [Key in Name]?: Item[] }>(
  readPage: (page: number) => Promise<Page>,
  name: Name,
  getId: (item: Item) => unknown,
) {
  const pages = [await readPage(0)]
  // A back end that repeats its first page must not be asked for ever.
  while (PAGE_BY_PAGE.getNextPageParam(pages.at(-1)!) === pages.length) pages.push(await readPage(pages.length))
  const items = mergePages(
    pages.map(page => page[name]),
    getId,
  )
  return { ...pages[0]!, [name]: items }
}
