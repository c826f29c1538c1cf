import type { LinkItemFragment } from '@/core/contentful/documents/shared'
import { getLinkAction } from './linkAction'

const link = (fields: object) => fields as LinkItemFragment
const page = (fields: object) => link({ linkType: 'page', page: { urlIdentifier: 'here', ...fields } })

const missing = { kind: 'push', place: { name: 'MissingPage' } }

test.each([
  { link: link({ linkType: 'deposit' }), kind: 'logIn' },
  { link: link({ linkType: 'game' }), kind: 'play' },
  { link: page({ pageType: 'vault' }), kind: 'logIn' },
  { link: page({ pageType: 'promotions' }), kind: 'replace' },
])('for a visitor $link means: $kind', ({ link: item, kind }) => {
  expect(getLinkAction(item, { isTab: false, isLoggedIn: false }).kind).toBe(kind)
})

test.each([
  {
    link: page({ pageType: 'tabs', context: 'sport' }),
    action: { kind: 'replace', place: { name: 'Root', params: { urlIdentifier: 'here', context: 'sport' } } },
  },
  {
    link: page({ pageType: 'rich-text' }),
    action: { kind: 'push', place: { name: 'Root', params: { urlIdentifier: 'here' } } },
  },
  {
    link: page({ pageType: 'vault', skin: '' }),
    action: { kind: 'push', place: { name: 'Vault', params: { skin: 'Default' } } },
  },
  {
    link: link({ linkType: 'tab', tab: { pathName: 'slots' } }),
    action: { kind: 'replace', place: { name: 'Root', params: undefined } },
  },
  { link: link({ linkType: 'external', externalUrl: null }), action: missing },
  { link: link({ linkType: 'of a later version' }), action: missing },
  { link: page({ pageType: 'of a later version' }), action: missing },
  { link: link({ linkType: 'page', page: null }), action: missing },
  { link: link({ linkType: 'blog-item', blogItem: null }), action: missing },
  { link: null, action: missing },
])('$link leads to $action', ({ link: item, action }) => {
  expect(getLinkAction(item, { isTab: false, isLoggedIn: true })).toEqual(action)
})
