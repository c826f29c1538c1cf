import { useVideoPlayer, VideoView } from 'expo-video'
import { useEffect, useState } from 'react'
import { View } from 'react-native'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import { ErrorStateActions } from '@/common/reads/ErrorStateActions'
import { ResourceType } from '@/core/contentful/resourceKeys'
import { useContentfulResourceByCodename } from '@/core/contentful/useContentfulResourceByCodename'
import { IconButton } from '@/design-system/atoms/IconButton'
import { IconSvg } from '@/design-system/atoms/IconSvg'
import { Image } from '@/design-system/atoms/Image'
import { Pressable } from '@/design-system/atoms/Pressable'
import { Text } from '@/design-system/atoms/Text'
import { Card } from '@/design-system/components/Card'
import { IconSource } from '@/design-system/icons'
import { useTranslation } from '@/i18n/useTranslation'
import { viaOrigin } from '@/platform/outside'

/** The steps as a film, where the CMS has one. */
export function FinancialVerificationVideo() {
  const { t } = useTranslation()
  const { surface } = useUnistyles().theme.color
  const { data, resources, isError, refetch } = useContentfulResourceByCodename({
    codename: ResourceType.FinancialVerificationInfo,
  })
  // Each press begins the film anew.
  const [starts, setStarts] = useState(0)
  const video = data.instructionVideo?.asset
  if (resources && !video) return null

  const play = () => setStarts(count => count + 1)
  return (
    <View style={styles.panel}>
      {isError && !resources ? (
        <ErrorStateActions
          header={t('profile.verifications.financial.errorStateHeader')}
          informationText={t('profile.verifications.financial.errorStateInformationText')}
          reload={refetch}
        />
      ) : (
        <>
          <Card>
            {starts && video ? (
              <Film key={starts} address={video} />
            ) : (
              <View style={styles.still}>
                <View style={StyleSheet.absoluteFill}>
                  <Image
                    source={{ uri: data.instructionImage?.asset }}
                    width={600}
                    height={160}
                    style={styles.picture}
                  />
                </View>
                <IconButton
                  source={IconSource.PlayCircle}
                  size={48}
                  color={surface['dark-constant']}
                  disabled={!video}
                  accessibilityLabel={t('profile.verifications.financial.watchVideoButton')}
                  onPress={play}
                  style={styles.play}
                />
              </View>
            )}
          </Card>
          <Pressable role="button" disabled={!video} onPress={play} style={styles.button}>
            <Text.Body1 style={styles.label}>{t('profile.verifications.financial.watchVideoButton')}</Text.Body1>
            <IconSvg source={IconSource.CaretRight} size={16} />
          </Pressable>
        </>
      )}
    </View>
  )
}

function Film({ address }: { address: string }) {
  const player = useVideoPlayer(viaOrigin(address))
  // The browser ignores a start during the set-up.
  useEffect(() => player.play(), [player])
  return <VideoView player={player} contentFit="contain" style={styles.film} />
}

const styles = StyleSheet.create(({ color, radius, spacing: { gridSize } }) => ({
  panel: { gap: gridSize(2), padding: gridSize(2), borderRadius: radius.lg, backgroundColor: color.surface.root },
  still: { alignItems: 'center', justifyContent: 'center', height: gridSize(20) },
  picture: { width: '100%', height: '100%' },
  play: { padding: gridSize(0.5), backgroundColor: color.surface['white-constant'] },
  button: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: gridSize(0.5) },
  label: { fontWeight: 'bold' },
  film: { width: '100%', aspectRatio: 16 / 9 },
}))
