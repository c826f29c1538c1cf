import { useIsFocused, useNavigation } from '@react-navigation/native'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import type { ERegulator } from '@/base/enums'
import { useOwnScreen } from '@/core/screens/useOwnScreen'
import type { MicroblinkCameraHandle, MicroblinkCameraViewProps } from '@/platform/documentScanner.types'
import { getMicroblinkClassFilter, isIso2CountryCode } from './getMicroblinkClassFilter'
import { useLeaveScanner } from './useLeaveScanner'
import { useMicroblinkSession } from './useMicroblinkSession'

type Handlers = Pick<MicroblinkCameraViewProps, 'onSdkStatus' | 'onResult' | 'onError'>

/** Joins the camera, the sheets over it and the session with the back end. */
export function useDocumentScanner(regulator?: ERegulator, domicile?: string) {
  const navigation = useNavigation()
  const isFocused = useIsFocused()
  const { close } = useOwnScreen()
  const leave = useLeaveScanner()
  const camera = useRef<MicroblinkCameraHandle>(null)
  const [cameraState, setCameraState] = useState<'off' | 'loading' | 'ready'>('off')
  const [openSheet, setOpenSheet] = useState<'selector' | 'help' | 'disallowed'>()
  const { classFilter, ...documents } = getMicroblinkClassFilter(regulator, domicile)
  const { phase, isBusy, isScanning, tell } = useMicroblinkSession({
    countryCode: isIso2CountryCode(domicile) ? domicile : undefined,
  })

  function askForDocument() {
    setOpenSheet('selector')
    navigation.navigate('MicroblinkDocumentSelectorFormSheet', {
      ...documents,
      onStart() {
        setOpenSheet(undefined)
        setCameraState('loading')
        tell({ type: 'started' })
      },
    })
  }

  const hasBeenAway = useRef(false)
  const followFocus = useEffectEvent(() => {
    if (!isFocused) hasBeenAway.current = true
    else if (!hasBeenAway.current) askForDocument()
    else if (cameraState === 'off') leave()
  })
  useEffect(() => followFocus(), [isFocused])

  // The camera does not exist yet when the first attempt begins.
  useEffect(() => {
    if (phase === 'scanning') camera.current?.reset()
    else camera.current?.pauseCapture()
  }, [phase])

  /** The camera goes on after a sheet, unless the scan has ended meanwhile. */
  const afterSheet = (step: 'reset' | 'resumeCapture') => () => {
    setOpenSheet(undefined)
    if (isScanning()) camera.current?.[step]()
  }

  function openHelp() {
    camera.current?.pauseCapture()
    setOpenSheet('help')
    navigation.navigate('MicroblinkHelpFormSheet', { onDismiss: afterSheet('resumeCapture') })
  }

  const handlers: Handlers = {
    onSdkStatus: status => status === 'ready' && setCameraState('ready'),
    onResult: result => tell({ type: 'captured', result }),
    onError({ code, message }) {
      const error = `${code}: ${message}`
      if (code === 'Cancelled') {
        tell({ type: 'cancelled' })
        close()
      } else if (code !== 'DisallowedClass') {
        tell({ type: 'sdkError', error, isFatal: true })
      } else if (openSheet !== 'disallowed') {
        tell({ type: 'sdkError', error, isFatal: false })
        setOpenSheet('disallowed')
        navigation.navigate('MicroblinkDisallowedClassFormSheet', { ...documents, onTryAgain: afterSheet('reset') })
      }
    },
  }

  const isCovered = phase !== 'scanning' || !!openSheet
  return {
    camera,
    classFilter,
    handlers,
    hasCamera: cameraState !== 'off',
    isCovered,
    /** Sheets have a spinner of their own. */
    isWaiting: isFocused && (cameraState === 'loading' || isBusy),
    openHelp: cameraState === 'ready' && !isCovered && !isBusy ? openHelp : undefined,
  }
}
