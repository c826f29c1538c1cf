import { runInNewContext } from 'node:vm'
import type { AltenarLayout } from '../useAltenarLayout'
import { buildSportsbookScript, type SportsbookScriptInputs } from './buildSportsbookScript'

const htmlLayout = { themeName: 'dark', overlayOffset: {}, banners: [] } as unknown as AltenarLayout

/** What the widget is given, and what the page posts when the widget reports. */
function start(inputs: Partial<SportsbookScriptInputs>) {
  const altenarWSDK = { init: jest.fn(), addSportsBook: jest.fn() }
  const postToApp = jest.fn()
  const script = buildSportsbookScript({ htmlLayout, altenarLocale: 'nl-NL', params: {}, ...inputs })
  runInNewContext(script, { altenarWSDK, postToApp, onBannerLoad: () => {}, document: { getElementById: String } })
  const [{ props }] = altenarWSDK.addSportsBook.mock.calls[0]!
  return { script, settings: altenarWSDK.init.mock.calls[0]![0], props, postToApp }
}

test('a link overrides the CMS, and neither can take the place of a callback', () => {
  const { props, postToApp } = start({
    altenarConfiguration: { page: 'live', sportId: 1, onBetPlacement: 'nothing', routerType: 'browser' },
    params: { page: '', eventId: Number.NaN, sportId: 66, championshipIds: [] },
  })
  expect(props).toMatchObject({ page: 'live', sportId: 66, championshipIds: [], routerType: 'browser' })
  expect(props).not.toHaveProperty('eventId')
  props.onBetPlacement()
  props.onBetPlacementError('Too late')
  expect(postToApp.mock.calls).toEqual([['qv-betPlacement'], ['qv-betPlacementError', { reason: 'Too late' }]])
})

test('a visitor has no token, and no value ends the script', () => {
  const title = '</script><script>alert(1)</script>'
  const { script, settings, props } = start({ altenarConfiguration: { title }, params: { page: title } })
  expect(settings).not.toHaveProperty('token')
  expect(props).toMatchObject({ title, page: title })
  expect(script).not.toContain('</script')
})
