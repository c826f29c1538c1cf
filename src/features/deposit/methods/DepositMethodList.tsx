import { Fragment } from 'react'
import { StyleSheet } from 'react-native-unistyles'
import { PaymentMethodListItemContentLoader } from '@/common/payments/PaymentMethodListItemContentLoader'
import { ReadContent } from '@/common/reads/ReadContent'
import { Divider } from '@/design-system/atoms/Divider'
import { Card } from '@/design-system/components/Card'
import { useTranslation } from '@/i18n/useTranslation'
import { DepositMethodListItem } from './DepositMethodListItem'
import { isOneClickMethod } from './depositMethods'
import { OneClickMethodCard } from './OneClickMethodCard'
import { useDepositMethods } from './useDepositMethods'

type DepositMethodListProps = {
  /** Until it is known what else the screen shows. */
  isHeld?: boolean
  onPressMethod: (id: string) => void
  /** The sheets of new players have words of their own. */
  isOnboarding?: boolean
}

/** All methods to choose from, the one-click method first and apart. */
export function DepositMethodList({ isHeld = false, onPressMethod, isOnboarding = false }: DepositMethodListProps) {
  const texts = useTexts(isOnboarding)
  const methods = useDepositMethods()
  const loader = (
    <Card enableGutters contentContainerStyle={styles.card}>
      <Card.Title>{texts.title}</Card.Title>
      {Array.from({ length: 10 }, (_, index) => (
        <PaymentMethodListItemContentLoader key={index} />
      ))}
    </Card>
  )

  if (isHeld) return loader
  return (
    <ReadContent read={methods} loader={loader}>
      {all => {
        const oneClickMethod = all.find(({ method }) => isOneClickMethod(method))
        const others = all.filter(method => method !== oneClickMethod)
        return (
          <>
            {oneClickMethod && (
              <OneClickMethodCard
                title={texts.oneClickTitle}
                stamp={texts.stamp}
                depositMethod={oneClickMethod}
                onPress={() => onPressMethod(oneClickMethod.id)}
              />
            )}
            {others.length > 0 && (
              <Card enableGutters contentContainerStyle={styles.card}>
                <Card.Title>{oneClickMethod ? texts.otherTitle : texts.title}</Card.Title>
                {others.map((method, index) => (
                  <Fragment key={method.id}>
                    {index > 0 && <Divider />}
                    <DepositMethodListItem depositMethod={method} onPress={() => onPressMethod(method.id)} />
                  </Fragment>
                ))}
              </Card>
            )}
          </>
        )
      }}
    </ReadContent>
  )
}

function useTexts(isOnboarding: boolean) {
  const { t } = useTranslation()
  if (isOnboarding) {
    const title = t('actionSheets.depositOnboarding.depositMethod.paymentMethodLabel')
    return {
      oneClickTitle: t('actionSheets.depositOnboarding.depositMethod.oneClickTitle'),
      stamp: t('actionSheets.depositOnboarding.depositMethod.fastAndEasyStamp'),
      title,
      otherTitle: title,
    }
  }
  return {
    oneClickTitle: t('profile.deposit.oneClickDepositHeader'),
    stamp: t('profile.deposit.fastAndEasyStamp'),
    title: t('profile.deposit.paymentMethodHeader'),
    otherTitle: t('profile.deposit.otherDepositMethodsHeader'),
  }
}

// The last row brings room of its own.
const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({ card: { paddingBottom: gridSize(0.5) } }))
