import { type QueryClient, useQueryClient } from '@tanstack/react-query'
import type { RequestFunction } from './call'
import { configuration } from './operations/configuration'
import type { ConfigurationSettings } from './operations/configuration'
import { sendRequest } from './sendRequest'

/** The request function of the back end. The settings, once they have been read, name the approved versions of the app. */
export const createInstance =
  (queryClient: QueryClient): RequestFunction =>
  (path, options) => {
    const settings = queryClient.getQueryData<ConfigurationSettings>([configuration.GetConfigurationSettings.path])
    return sendRequest(path, options, settings?.approvedBuildVersions?.android)
  }

/** The one through which every operation goes. */
export const useCustomInstance = () => createInstance(useQueryClient())
