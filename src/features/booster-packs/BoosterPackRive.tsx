import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { type StyleProp, type TextStyle, View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import type { ELanguage } from '@/base/enums'
import { ButtonColumn } from '@/common/layout/ButtonColumn'
import { getRankIndex } from '@/common/loyalty/loyaltyRanks'
import { useLoyaltyStatus } from '@/common/loyalty/useLoyaltyStatus'
import { ErrorState } from '@/common/reads/ErrorState'
import { useOpenLink } from '@/core/links/useOpenLink'
import { ActivityIndicator } from '@/design-system/atoms/ActivityIndicator'
import { Button } from '@/design-system/atoms/Button'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { useTranslation } from '@/i18n/useTranslation'
import { useAuthStore } from '@/login/useAuthStore'
import { assistedPress } from '@/platform/assistedPress'
import { RiveView } from '@/platform/RiveView'
import type { RiveHandle } from '@/platform/RiveView.types'
import { BoosterPackClaimError } from './BoosterPackClaimError'
import type { PackResult } from './boosterPackRules'
import { type BoosterPackReveal, useBoosterPackReveal } from './useBoosterPackReveal'

/** What the app and the animation of a pack tell each other, whatever kind of file it is. */
export type PackAnimation = {
  describe: (player: { language: ELanguage; rankIndex: number; canPlay: boolean }) => void
  /** Begins the reveal without a press. */
  start: () => void
  showResult: (result: PackResult) => void
  /** Gives back what removes the listeners. */
  listen: (listeners: { onPlay: () => void; onViewPrize: () => void }) => (() => void) | undefined
}

export type BoosterPackRiveProps = BoosterPackReveal & {
  /** The address of the animation. */
  source: string
  boosterPackName?: string
  allowedToPlay: boolean
  autoPlay?: boolean
  errorTextStyle?: StyleProp<TextStyle>
  /** Receives the animation, to pause and play it; nothing when it goes. */
  onChange?: (view?: RiveHandle) => void
}

type Props = BoosterPackRiveProps & {
  artboard?: string
  stateMachine: string
  tellsFreeze: boolean
  /** Nothing for a file that lacks what the app needs. */
  connect: (view: RiveHandle) => PackAnimation | undefined
}

/** A pack that is opened in its animation: the player starts it there, and it shows what the back end gives. */
export function BoosterPackRive({
  source,
  boosterPackName,
  allowedToPlay,
  autoPlay = false,
  errorTextStyle,
  onChange,
  artboard,
  stateMachine,
  tellsFreeze,
  connect,
  ...pack
}: Props) {
  const { t } = useTranslation()
  const { appLanguage } = useAppLanguage()
  const isLoggedIn = useAuthStore(state => state.auth.isLoggedIn)
  const rankIndex = getRankIndex(useLoyaltyStatus({ enabled: isLoggedIn }).data?.rankName)
  const openLink = useOpenLink()
  const { isStarted, result, failure, isStuck, retry, open } = useBoosterPackReveal(
    { ...pack, boosterPackName },
    { tellsFreeze },
  )

  const [animation, setAnimation] = useState<PackAnimation>()
  const [hasFailed, setHasFailed] = useState(false)
  /** Counts how often the animation was started over. Each new number loads the file again. */
  const [showing, setShowing] = useState(0)
  const started = useRef<PackAnimation>(undefined)
  const [wasStarted, setWasStarted] = useState(isStarted)
  if (isStarted !== wasStarted) {
    setWasStarted(isStarted)
    // The pack was not opened after all, so the animation starts over with a closed pack.
    if (!isStarted) setShowing(showing + 1)
  }

  function follow(view?: RiveHandle) {
    const next = view && connect(view)
    setAnimation(next)
    if (view && !next) setHasFailed(true)
    onChange?.(view)
  }

  useEffect(
    () => animation?.describe({ language: appLanguage, rankIndex, canPlay: allowedToPlay }),
    [animation, appLanguage, rankIndex, allowedToPlay],
  )
  useEffect(() => {
    if (!animation || !isStarted || started.current === animation) return
    started.current = animation
    animation.start()
  }, [animation, isStarted])

  const { index, redirectUrl } = result ?? {}
  useEffect(() => {
    if (index !== undefined && redirectUrl !== undefined) animation?.showResult({ index, redirectUrl })
  }, [animation, index, redirectUrl])

  const onPlay = useEffectEvent(() => {
    if (result) return animation?.showResult(result)
    started.current = animation
    // The animation has begun by itself and would wait for ever: it starts over, with the pack closed.
    if (!open()) setShowing(count => count + 1)
  })
  const onViewPrize = useEffectEvent(() => void (redirectUrl && openLink(redirectUrl)))
  useEffect(() => animation?.listen({ onPlay: () => onPlay(), onViewPrize: () => onViewPrize() }), [animation])

  if (failure) {
    return <BoosterPackClaimError error={failure.error} boosterPackName={boosterPackName} textStyle={errorTextStyle} />
  }
  if (hasFailed || isStuck) {
    const reload = () => {
      setHasFailed(false)
      if (isStuck) void retry()
    }
    return (
      <ErrorState header={t('common.somethingWentWrongErrorMessage')} headerStyle={errorTextStyle}>
        <ButtonColumn>
          <Button title={t('common.reloadButton')} onPress={reload} />
        </ButtonColumn>
      </ErrorState>
    )
  }

  function press() {
    if (redirectUrl) void openLink(redirectUrl)
    else if (allowedToPlay && !result) open()
  }
  return (
    <View {...assistedPress(boosterPackName, press)} style={styles.fill}>
      <RiveView
        key={showing}
        source={source}
        artboard={artboard}
        stateMachine={stateMachine}
        fit="layout"
        autoPlay={autoPlay}
        onChange={follow}
        onError={() => setHasFailed(true)}
        style={styles.animation}
      />
      {!animation && <ActivityIndicator style={styles.loader} />}
    </View>
  )
}

const styles = StyleSheet.create(({ radius }) => ({
  fill: { flex: 1 },
  animation: { flex: 1, borderRadius: radius.brand, overflow: 'hidden' },
  loader: { position: 'absolute', inset: 0 },
}))
