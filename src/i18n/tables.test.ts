import { en } from './en'
import { tables } from './tables'

/** What a text must have in every language: its placeholders with their formatters, and its tags. */
function getMarks(text: string) {
  const placeholders = text.match(/{{.*?}}/g) ?? []
  const tags = text.match(/<\/?\w+>/g) ?? []
  return [...new Set([...placeholders, ...tags])].sort().join(' ')
}

const flatten = (table: object, path = ''): [string, string][] =>
  Object.entries(table).flatMap(([key, value]) =>
    typeof value === 'string' ? [[path + key, value]] : flatten(value, `${path}${key}.`),
  )

const withMarks = (table: object) => Object.fromEntries(flatten(table).map(([key, text]) => [key, getMarks(text)]))

// German names the booster pack in words of its own.
const freeTexts: Record<string, string[]> = {
  de: ['promo.boosterPack.exitAlertTitle', 'promo.boosterPack.exitAlertMessage'],
}

test.each(Object.keys(tables))(
  'the table %s has the keys, placeholders, formatters and tags of the English one',
  name => {
    const expected = withMarks(en)
    const actual = withMarks(tables[name]!())
    for (const key of freeTexts[name] ?? []) expected[key] = actual[key] ?? 'missing'
    expect(actual).toEqual(expected)
  },
)

test('the English texts are well-formed', () => {
  const texts = flatten(en)
  const keys = new Set(texts.map(([key]) => key))
  const faults = texts.filter(([key, text]) => {
    const rest = text
      .replace(/{{\w+(, (capitalize|uncapitalize|lowercase|uppercase))?}}/g, '')
      .replace(/<(\w+)>[^<>]*<\/\1>/g, '')
    return /[{}<>]/.test(rest) || (key.endsWith('_one') && !keys.has(key.replace(/_one$/, '_other')))
  })
  expect(faults).toEqual([])
})
