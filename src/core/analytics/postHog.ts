import { PostHog } from 'posthog-react-native'
import { config } from '@/platform/config'
import { device } from '@/platform/device'
import { version } from '@/store/version'

const { POSTHOG_HOST: host, POSTHOG_PROJECT_TOKEN: token } = config
const superProperties = { install_source: device.installSource }

/** Product analytics, if the build has them. */
export const postHog =
  token && host
    ? new PostHog(token, {
        host,
        enableSessionReplay: true,
        sessionReplayConfig: { sampleRate: 0.002 },
        customAppProperties: properties => ({ ...properties, $app_version: version, $is_emulator: device.isEmulator }),
      })
    : undefined
void postHog?.register(superProperties)

/** Forgets the player; the installation stays known. */
export function resetPostHog() {
  postHog?.reset()
  void postHog?.register(superProperties)
}

export const usePostHogClient = () => postHog
