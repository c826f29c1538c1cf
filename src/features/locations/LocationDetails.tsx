import type { ReactNode } from 'react'
import { useWindowDimensions, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import { openExternal } from '@/core/links/openExternal'
import { Button } from '@/design-system/atoms/Button'
import { Image } from '@/design-system/atoms/Image'
import { Stamp } from '@/design-system/atoms/Stamp'
import { Text } from '@/design-system/atoms/Text'
import { Typography } from '@/design-system/atoms/Typography'
import { Card } from '@/design-system/components/Card'
import { useContentfulImage } from '@/design-system/hooks/useContentfulImage'
import { IconSource } from '@/design-system/icons'
import { useTranslation } from '@/i18n/useTranslation'
import type { GamblingHall } from './LocationCard'

const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <Card enableGutters contentContainerStyle={styles.section}>
    <Typography.Display4 role="heading" style={styles.bold}>
      {title}
    </Typography.Display4>
    {children}
  </Card>
)

/** A hall's picture, what it offers and how to get there. */
export function LocationDetails({ hall }: { hall: GamblingHall }) {
  const { name, address, postCode, description, openingHours, googleMapLink, minimunAgeAndAccessConditions } = hall
  const { t } = useTranslation()
  const { width } = useWindowDimensions()
  const { left, right } = useSafeAreaInsets()
  const { gridSize } = useUnistyles().theme.spacing
  const picture = useContentfulImage(hall.image?.url, { width })

  return (
    <>
      {picture && (
        <Image
          source={{ uri: picture }}
          width={width}
          height={gridSize(24)}
          style={[styles.picture, { marginLeft: -left, marginRight: -right }]}
        />
      )}
      <View style={styles.column}>
        <View style={styles.heading}>
          <Typography.Display4 role="heading" style={styles.bold}>
            {name}
          </Typography.Display4>
          {hall.canWithdrawOrDepositMoney && (
            <Stamp
              type="info"
              variant="highlight"
              icon={IconSource.CheckCircle}
              label={t('locations.details.canWithdrawOrDepositMoneyStampLabel')}
            />
          )}
        </View>
        {!!description && <Text.Body1 style={styles.description}>{description}</Text.Body1>}
        {!!minimunAgeAndAccessConditions && (
          <Section title={t('locations.details.minimumAgeAndAccessConditionsTitle')}>
            <Typography.Display6>{minimunAgeAndAccessConditions}</Typography.Display6>
          </Section>
        )}
        {!!openingHours && (
          <Section title={t('locations.details.openingHoursTitle')}>
            <Typography.Display6>{openingHours}</Typography.Display6>
          </Section>
        )}
        {!!address && !!postCode && (
          <Section title={t('locations.details.addressTitle')}>
            <Typography.Display6>{[name, address, postCode].join('\n')}</Typography.Display6>
            {!!googleMapLink && (
              <Button
                iconLeft={IconSource.NavigationArrowFilled}
                title={t('locations.details.getDirectionsButton')}
                onPress={() => openExternal(googleMapLink)}
                style={styles.button}
              />
            )}
          </Section>
        )}
      </View>
    </>
  )
}

const styles = StyleSheet.create(({ placeholder, spacing: { gridSize } }) => ({
  picture: { backgroundColor: placeholder },
  column: {
    alignSelf: 'center',
    gap: gridSize(2),
    width: '100%',
    maxWidth: gridSize(89),
    paddingHorizontal: gridSize(2),
    paddingTop: gridSize(2),
    paddingBottom: gridSize(4),
  },
  heading: { flexDirection: 'row', flexWrap: 'wrap-reverse', justifyContent: 'space-between', gap: gridSize() },
  bold: { fontWeight: 'bold' },
  description: { lineHeight: 24 },
  section: { gap: gridSize() },
  button: { marginTop: gridSize() },
}))
