import type { ReactNode } from 'react'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { Typography } from '@/design-system/atoms/Typography'
import { useTranslation } from '@/i18n/useTranslation'
import type { ServiceContractVersion } from '@/store/operations/service-contracts'

/** Such as 2.0.13. */
export const getVersionText = ({ serviceContractVersionNumber: number }: ServiceContractVersion) =>
  number ? [number.majorVersion, number.minorVersion, number.patchVersion].join('.') : ''

/** A signed version, with what can be done with it. */
export function ContractVersionRow({ version, children }: { version: ServiceContractVersion; children?: ReactNode }) {
  const { t } = useTranslation()
  return (
    <View style={styles.row}>
      <View style={styles.version}>
        <Typography.Subtitle2 type="secondary">
          {t('profile.settings.serviceContracts.contractVersionLabel')}
        </Typography.Subtitle2>
        <Typography.Display6 style={styles.number}>{getVersionText(version)}</Typography.Display6>
      </View>
      {children}
    </View>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: gridSize(2), rowGap: gridSize(0.5) },
  // Where the button leaves no room for the words, it moves below them.
  version: { flex: 1, minWidth: gridSize(12) },
  number: { fontWeight: 'bold' },
}))
