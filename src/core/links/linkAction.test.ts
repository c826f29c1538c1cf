import type { LinkItemFragment } from '@/core/contentful/documents/shared'
import { getLinkAction, needsLogin } from './linkAction'

const link = (fields: object) => fields as LinkItemFragment
const page = (fields: object) => link({ linkType: 'page', page: { urlIdentifier: 'here', ...fields } })

test.each([
  { link: link({ linkType: 'deposit' }), isGated: true },
  { link: link({ linkType: 'game' }), isGated: false },
  { link: link({ linkType: 'external' }), isGated: false },
  { link: page({ pageType: 'vault' }), isGated: true },
  { link: page({ pageType: 'promotions' }), isGated: false },
  { link: page({ pageType: 'rich-text', urlIdentifier: 'bets' }), isGated: true },
  { link: page({ urlIdentifier: 'bets' }), isGated: false },
])('a visitor logs in before $link opens: $isGated', ({ link: item, isGated }) => {
  expect(needsLogin(item, 'bets')).toBe(isGated)
})

test.each([
  {
    link: page({ pageType: 'tabs', context: 'sport' }),
    action: { kind: 'replace', place: { name: 'Root', params: { urlIdentifier: 'here', context: 'sport' } } },
  },
  {
    link: page({ pageType: 'vault', skin: '' }),
    action: { kind: 'navigate', place: { name: 'Vault', params: { skin: 'Default' } } },
  },
  {
    link: link({ linkType: 'tab', tab: { pathName: 'slots' } }),
    action: { kind: 'replace', place: { name: 'Root', params: undefined } },
  },
  { link: link({ linkType: 'external', externalUrl: null }), action: undefined },
  { link: link({ linkType: 'news' }), action: undefined },
  { link: page({ pageType: 'of a later version' }), action: undefined },
])('$link leads to $action', ({ link: item, action }) => {
  expect(getLinkAction(item)).toEqual(action)
})
