import { useQueryClient } from '@tanstack/react-query'
import type { RequestFunction } from './call'
import { configuration } from './operations/configuration'
import type { ConfigurationSettings } from './operations/configuration'
import { sendRequest } from './sendRequest'

/** The request function of the back end, through which every operation goes. */
export function useCustomInstance(): RequestFunction {
  const queryClient = useQueryClient()
  return (path, options) => {
    const settings = queryClient.getQueryData<ConfigurationSettings>([configuration.GetConfigurationSettings.path])
    return sendRequest(path, options, settings?.approvedBuildVersions?.android)
  }
}
