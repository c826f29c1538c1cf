import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { ErrorStateActions } from '@/common/reads/ErrorStateActions'
import { useOpenLink } from '@/core/links/useOpenLink'
import { Button } from '@/design-system/atoms/Button'
import { IconSvg } from '@/design-system/atoms/IconSvg'
import { Typography } from '@/design-system/atoms/Typography'
import { IconSource } from '@/design-system/icons'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { useTranslation } from '@/i18n/useTranslation'
import type { BoosterPackServiceId } from '@/store/booster-pack-client/operations'
import { getTranslation } from '@/store/helpers/getTranslation'
import { BoosterPackClaimError } from './BoosterPackClaimError'
import { useBoosterPackReveal } from './useBoosterPackReveal'
import { useOpenedPack } from './useClaimBoosterPack'

type PlainBoosterPackProps = { boosterPackId: BoosterPackServiceId; boosterPackName: string }

/** A pack without an animation: the player opens it by a button, and reads what it held. */
export function PlainBoosterPack(pack: PlainBoosterPackProps) {
  const { t } = useTranslation()
  const { appLanguage } = useAppLanguage()
  const openLink = useOpenLink()
  const { isStarted, result, failure, isStuck, retry, open } = useBoosterPackReveal(pack, { tellsFreeze: false })
  const prize = getTranslation(useOpenedPack(pack.boosterPackId)?.cards?.[0]?.nameTranslations, appLanguage)

  if (failure) return <BoosterPackClaimError error={failure.error} boosterPackName={pack.boosterPackName} />
  if (isStuck) return <ErrorStateActions reload={retry} />
  return (
    <View style={styles.column}>
      <IconSvg source={IconSource.Gift} size={96} />
      <Typography.Display4 style={styles.text}>{pack.boosterPackName}</Typography.Display4>
      {!!result && <Typography.Display6 style={styles.text}>{prize}</Typography.Display6>}
      {!result && (
        <Button title={t('profile.promotions.missions.claimPrizeButton')} loading={isStarted} onPress={open} />
      )}
      {!!result?.redirectUrl && (
        <Button
          title={t('profile.promotions.boosterpacks.viewPrizeButton')}
          onPress={() => void openLink(result.redirectUrl)}
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  column: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: gridSize(2), padding: gridSize(2) },
  text: { fontWeight: 'bold', textAlign: 'center' },
}))
