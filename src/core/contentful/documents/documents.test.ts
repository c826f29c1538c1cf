/*
 * Checks each listed document against the CMS schema, which catches wrong fields, missing
 * fragments and unused ones. The count of fragments also shows when a change makes a query reach
 * more or fewer of them.
 */
import { buildSchema, parse, validate } from 'graphql'
import { readFileSync } from 'node:fs'
import * as documents from '.'

const texts = new Map<string, unknown>(Object.entries(documents))
const schema = buildSchema(readFileSync('standin/cms/schema.graphql', 'utf8'))

// The types read a misspelt field as unknown, so only the schema finds it.
test.each([
  ['Page', 28],
  ['PromoPage', 30],
  ['PromoCalendarPage', 30],
  ['TabByPage', 22],
  ['RichContent', 17],
  ['RichContentPage', 18],
  ['BannerProfiles', 4],
  ['ClubConfiguration', 0],
  ['Configuration', 3],
  ['ContentfulResourceByCodename', 3],
  ['GetGamblingHalls', 2],
  ['HelpPage', 2],
  ['Navigations', 3],
  ['NewsContent', 8],
  ['NewsContentCollection', 8],
  ['SportbookBanners', 0],
  ['WebsiteAssets', 1],
])('%s fits the schema and brings its %d fragments', (name, fragments) => {
  // An unknown name gives undefined here, and `parse` then throws, so a renamed export fails its
  // row.
  const document = parse(texts.get(`${name}Document`) as string)
  expect(validate(schema, document).map(error => error.message)).toEqual([])
  // The 1 is the operation itself: `BannerProfiles` has 4 fragments and so 5 definitions.
  expect(document.definitions).toHaveLength(1 + fragments)
  expect(document.definitions[0]).toMatchObject({ kind: 'OperationDefinition', name: { value: name } })
})
