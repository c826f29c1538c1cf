import type { ResultOf } from 'gql.tada'
import type { HelpAccordionContentFragment, HelpPageDocument } from '@/core/contentful/documents/help'
import { isHelpPageArticle } from '@/core/contentful/guards'

type Present<Item> = NonNullable<Item>
export type HelpPage = Present<Present<ResultOf<typeof HelpPageDocument>['helpCollection']>['items'][number]>
export type HelpArticle = HelpAccordionContentFragment
export type HelpCategory = Present<Present<HelpPage['helpPageCollection']>['items'][number]>

type Articles = { items: readonly (HelpArticle | null)[] } | null | undefined

export const getHighlights = (page?: HelpPage | null) => toArticles(page?.highlightsCollection)
export const getCategories = (page?: HelpPage | null) =>
  page?.helpPageCollection?.items.filter(category => category !== null) ?? []
export const getArticles = (category?: HelpCategory | null) => toArticles(category?.helpAccordionCollection)
const toArticles = (collection: Articles) => collection?.items.filter(isHelpPageArticle) ?? []

/** Everything the search looks through. An article may be a highlight and lie in several categories, but counts once. */
export function getSearchableArticles(page?: HelpPage | null) {
  const all = [...getHighlights(page), ...getCategories(page).flatMap(getArticles)]
  return [...new Map(all.map(article => [article.sys.id, article])).values()]
}

/** An article with its neighbours: those of its category, or the other highlights if it lies in none. Nothing if it is gone. */
export function findArticle(page: HelpPage | null | undefined, id: string) {
  const isWanted = (article: HelpArticle) => article.sys.id === id
  const pool = getCategories(page)
    .map(getArticles)
    .find(articles => articles.some(isWanted))
  const articles = pool ?? getHighlights(page)
  const article = articles.find(isWanted)
  return article ? { article, related: articles.filter(other => !isWanted(other)) } : null
}
