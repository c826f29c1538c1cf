import type { ELanguage } from '@/base/enums'
import { config } from '@/brands/config'
import type { PlayGameParams } from '@/features/play/WebViewsNavigationStack'
import type { WebViewSource } from '@/platform/WebView.types'
import type { GameLaunchResponse } from '@/store/operations/games'

/** Pages that were launched for the brand know it by this address, and lead back to it. */
const brandAddress = `https://${config.HOSTNAME}`

/** Only what a launch needs: the route may come from a link with anything in its query. */
export const getLaunchRequest = (
  { studioUrlName, gameUrlName, languageCode }: PlayGameParams,
  language: ELanguage,
) => ({ studioUrlName, gameUrlName, languageCode, language, exitUrl: brandAddress })

/** A launched page for the web view; none if the answer names no page of the web. */
export const getPageSource = (url: string | undefined): WebViewSource | undefined =>
  url && /^https?:\/\//i.test(url) ? { uri: url, headers: { referer: brandAddress } } : undefined

/** A game comes as an address, or as the text of a page. */
export function getGameSource(answer: Partial<GameLaunchResponse> | undefined): WebViewSource | undefined {
  if (answer?.gameLaunchType === 'url') return getPageSource(answer.url)
  if (answer?.gameLaunchType === 'html' && answer.html) return { html: answer.html, baseUrl: `${brandAddress}/` }
  return undefined
}
