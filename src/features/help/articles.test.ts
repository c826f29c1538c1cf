import { findArticle, getSearchableArticles, type HelpPage } from './articles'

const article = (id: string) => ({ sys: { id }, title: id, content: null })
const category = (path: string, ...ids: string[]) => ({
  path,
  helpAccordionCollection: { items: [null, ...ids.map(article)] },
})
const page = {
  highlightsCollection: { items: [article('verify'), article('hours'), null, article('')] },
  helpPageCollection: { items: [category('help/account', 'move', 'verify'), null, category('help/money', 'withdraw')] },
} as unknown as HelpPage

const ids = (articles: { sys: { id: string } }[]) => articles.map(({ sys }) => sys.id)

test('the search goes through each article once, highlights first', () => {
  expect(ids(getSearchableArticles(page))).toEqual(['verify', 'hours', 'move', 'withdraw'])
})

test.each([
  { id: 'verify', found: 'verify', related: ['move'] },
  { id: 'hours', found: 'hours', related: ['verify'] },
  { id: 'withdraw', found: 'withdraw', related: [] },
])('beside $id stand $related', ({ id, found, related }) => {
  const result = findArticle(page, id)
  expect(result?.article.sys.id).toBe(found)
  expect(result && ids(result.related)).toEqual(related)
})

test('an article that is gone is none', () => {
  expect(findArticle(page, 'gone')).toBeNull()
})
