import { toScriptValue } from '@/base/pageValues'
import { config } from '@/brands/config'
import { PostEvent } from '../bridge/PostEvent'
import type { AltenarRouteParams } from '../SportsbookNavigationStack'
import type { AltenarLayout } from '../useAltenarLayout'
import { ALTENAR_FOOTER_ID, ALTENAR_SPORTBOOK_ID } from './pageElements'

export type SportsbookScriptInputs = {
  htmlLayout: AltenarLayout
  altenarLocale?: string
  /** The partner's own; nothing without a login. */
  token?: unknown
  /** The widget's properties as editors set them. */
  altenarConfiguration?: object | null
  params: Partial<AltenarRouteParams>
}

/** What a link asks the widget to open; its values override those of the CMS. */
function getOpening({ page, eventId, sportId, championshipIds }: Partial<AltenarRouteParams>) {
  const wanted = Object.entries({ page, eventId, sportId, championshipIds })
  return Object.fromEntries(wanted.filter(([, value]) => value))
}

/** Starts the widget. Its callbacks come last, so that no setting can take their place. */
export function buildSportsbookScript({
  htmlLayout: { themeName, overlayOffset, banners },
  altenarLocale,
  token,
  altenarConfiguration,
  params,
}: SportsbookScriptInputs) {
  const settings = {
    integration: config.ALTENAR_INTEGRATION,
    culture: altenarLocale,
    numFormat: altenarLocale,
    themeName,
    token: token || undefined,
  }
  const props = { routerType: 'memory', overlayOffset, banners, ...altenarConfiguration, ...getOpening(params) }
  return `
altenarWSDK.init(${toScriptValue(settings)})
altenarWSDK.addSportsBook({
  props: {
    ...${toScriptValue(props)},
    onSignInButtonClick: () => postToApp('${PostEvent.SignIn}'),
    onBetPlacement: () => postToApp('${PostEvent.BetPlacement}'),
    onBetPlacementError: reason => postToApp('${PostEvent.BetPlacementError}', { reason }),
    onBannerLoad,
    onRouterLoad: () => {
      document.getElementById('${ALTENAR_FOOTER_ID}').style.display = 'flex'
      flushPendingSdkLayout()
      postToApp('${PostEvent.RouterLoaded}')
    },
  },
  container: document.getElementById('${ALTENAR_SPORTBOOK_ID}'),
})
`
}
