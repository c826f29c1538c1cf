import { useConfigurationSettings } from '@/core/settings/useConfigurationSettings'
import { DiagnosticsCard, DiagnosticsPage } from './DiagnosticsPage'
import { KeyValue } from './KeyValue'

export function ConfigurationSettingsScreen() {
  const { approvedBuildVersions, version, pollingInterval, features } = useConfigurationSettings() ?? {}
  const flags = Object.entries(features ?? {}).filter(
    (entry): entry is [string, boolean] => typeof entry[1] === 'boolean',
  )

  return (
    <DiagnosticsPage>
      <DiagnosticsCard title="Versions">
        <KeyValue title="Android approved build versions" value={approvedBuildVersions?.android?.join(', ')} />
        <KeyValue title="iOS approved build versions" value={approvedBuildVersions?.ios?.join(', ')} />
        <KeyValue title="API version" value={version} />
      </DiagnosticsCard>
      <DiagnosticsCard title="Polling intervals">
        <KeyValue title="Balance" value={pollingInterval?.balance} />
        <KeyValue title="Keep alive" value={pollingInterval?.keepAlive} />
      </DiagnosticsCard>
      <DiagnosticsCard title="Features">
        {flags.map(([name, isOn]) => (
          <KeyValue key={name} title={name} value={isOn} />
        ))}
      </DiagnosticsCard>
    </DiagnosticsPage>
  )
}
