import { View } from 'react-native'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import { IconSvg } from '@/design-system/atoms/IconSvg'
import { Typography } from '@/design-system/atoms/Typography'
import { IconSource } from '@/design-system/icons'
import { useLocale } from '@/i18n/useLocale'
import { useTranslation } from '@/i18n/useTranslation'
import type { DocumentTypeID } from '@/platform/documentScanner.types'
import { getRegionNames } from '@/platform/regionNames'

export type AllowedDocumentsParams = {
  allowedDocumentTypes: DocumentTypeID[]
  /** Where the documents come from; absent: anywhere. */
  countryCode?: string
}

type AllowedDocumentsProps = AllowedDocumentsParams & { texts: 'documentSelector' | 'disallowedClass' }

/** The documents that the player may scan, below the country that they must come from. */
export function AllowedDocuments({ texts, allowedDocumentTypes, countryCode }: AllowedDocumentsProps) {
  const { t } = useTranslation()
  const { code } = useLocale()
  const { icon } = useUnistyles().theme.color
  const country = countryCode && getRegionNames(code)(countryCode)
  const isReminder = texts === 'disallowedClass'
  return (
    <View style={styles.list}>
      {!!country && (
        <Typography.Display6>
          {t(`profile.verifications.identity.microblinkVerification.${texts}.description`, { country })}
        </Typography.Display6>
      )}
      {allowedDocumentTypes
        .filter(type => type !== 'residentId')
        .map(type => (
          <View key={type} style={styles.row}>
            <IconSvg source={IconSource.IdentificationCard} size={isReminder ? 32 : 56} />
            <Typography.Display6 style={styles.label}>
              {t(`profile.verifications.identity.microblinkVerification.documentType.${type}`)}
            </Typography.Display6>
            {isReminder && <IconSvg source={IconSource.CheckCircleFilled} color={icon['warning-primary']} />}
          </View>
        ))}
    </View>
  )
}

const styles = StyleSheet.create(({ color, radius, spacing: { gridSize } }) => ({
  list: { gap: gridSize() },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: gridSize(2),
    paddingVertical: gridSize(),
    paddingHorizontal: gridSize(2),
    borderRadius: radius.brand,
    backgroundColor: color.surface.secondary,
  },
  label: { flex: 1, fontWeight: 'bold' },
}))
