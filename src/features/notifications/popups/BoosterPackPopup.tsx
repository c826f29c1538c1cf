import type { ReactNode } from 'react'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { ErrorState } from '@/common/reads/ErrorState'
import { BoosterPackModal } from '@/features/booster-packs/BoosterPackModal'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { useTranslation } from '@/i18n/useTranslation'
import { getTranslation } from '@/store/helpers/getTranslation'
import type { UserNotification } from '@/store/operations/notifications'

type BoosterPackPopupProps = {
  pack: Extract<UserNotification, { templateName: 'BoosterPackAwarded' }>['templateArgumentsV2']
  dismiss: () => void
  /** The dots that lead to the other popups. */
  children?: ReactNode
}

/** A pack that has just been given, to be opened right here. */
export function BoosterPackPopup({ pack, dismiss, children }: BoosterPackPopupProps) {
  const { t } = useTranslation()
  const { appLanguage } = useAppLanguage()
  const { boosterPackNameTranslations, boosterPackName, boosterPackUserStateId, renderMode, riveAnimations } =
    pack ?? {}
  const source = riveAnimations?.imageItems?.find(({ imageSourcePath }) =>
    imageSourcePath?.endsWith('.riv'),
  )?.imageSourcePath
  const riveProps =
    source && boosterPackUserStateId !== undefined
      ? {
          source,
          boosterPackId: boosterPackUserStateId,
          boosterPackName: boosterPackName || getTranslation(boosterPackNameTranslations, appLanguage),
          allowedToPlay: true,
        }
      : undefined

  return (
    <BoosterPackModal riveProps={riveProps} renderMode={renderMode} dismiss={dismiss}>
      {!riveProps && <ErrorState header={t('common.somethingWentWrongErrorMessage')} headerStyle={styles.error} />}
      <View style={styles.foot}>{children}</View>
    </BoosterPackModal>
  )
}

const styles = StyleSheet.create(({ color, spacing: { gridSize } }) => ({
  foot: { position: 'absolute', bottom: gridSize(2), alignSelf: 'center' },
  error: { color: color.surface['dark-constant'] },
}))
