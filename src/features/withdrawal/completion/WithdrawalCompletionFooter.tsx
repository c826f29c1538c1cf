/*
 * Shows the foot of the withdrawal question: a refusal if there was one, the fee, the total loss,
 * and the buttons to keep the benefits or confirm. It holds no state of its own. Keeping closes
 * the screen and sends nothing, while confirming is left to the caller, which reports back through
 * the pending flag and the refusal.
 */
import { StyleSheet } from 'react-native-unistyles'
import { formatNumber } from '@/base/format/number'
import { ButtonColumn } from '@/common/layout/ButtonColumn'
import { useOwnScreen } from '@/core/screens/useOwnScreen'
import { Button } from '@/design-system/atoms/Button'
import { Typography } from '@/design-system/atoms/Typography'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { TaggedText } from '@/i18n/TaggedText'
import { useTranslation } from '@/i18n/useTranslation'
import { SafeAreaView } from '@/platform/SafeAreaView'
import { StartWithdrawalError } from '../start/StartWithdrawalError'
import type { WithdrawalRefusal } from '../start/useStartWithdrawal'
import { useBenefitsName } from './useBenefitsName'

type WithdrawalCompletionFooterProps = {
  /** Percent. */
  fee?: number
  /** In all, where it can be counted. */
  loss?: string
  /**
   * Its fields are spread into the error component, so without a refusal that component gets no
   * props.
   */
  refusal?: WithdrawalRefusal
  /**
   * While true, the button to keep the benefits is disabled and the one to confirm shows that it
   * is loading, so the player can't turn back halfway.
   */
  isPending: boolean
  /**
   * Called without arguments; the caller knows which request to send.
   */
  onConfirm: () => void
}

/** The two ways out: keep what is listed above, or take the money. */
export function WithdrawalCompletionFooter({
  fee,
  loss,
  refusal,
  isPending,
  onConfirm,
}: WithdrawalCompletionFooterProps) {
  const { t } = useTranslation()
  const { appLanguage } = useAppLanguage()
  const { close } = useOwnScreen()
  const loyaltyProgramName = useBenefitsName()
  // A fee of 0 is hidden like a missing one. The double negation matters: a bare 0 would be
  // rendered as text outside a text component, which React Native does not allow. The loss is
  // treated the same way, so an empty string shows no line.
  return (
    <SafeAreaView edges={['right', 'bottom', 'left']} style={styles.footer}>
      <ButtonColumn>
        <StartWithdrawalError {...refusal} />
        {!!fee && (
          <Typography.Display6>
            {t('profile.withdraw.withdrawalFeeCaption', { fee: formatNumber(fee, appLanguage) })}
          </Typography.Display6>
        )}
        {!!loss && (
          <Typography.Display6>
            <TaggedText
              textKey="profile.withdraw.totalPotentialCreditsLostLabel"
              values={{ amount: loss }}
              tags={{ 0: text => <Typography.Display6 style={styles.bold}>{text}</Typography.Display6> }}
            />
          </Typography.Display6>
        )}
        <Button
          title={t('profile.withdraw.keepBenefitsButton', { loyaltyProgramName })}
          disabled={isPending}
          onPress={close}
        />
        <Button
          type="secondary"
          title={t('profile.withdraw.confirmWithdrawalButton')}
          loading={isPending}
          onPress={onConfirm}
        />
      </ButtonColumn>
    </SafeAreaView>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  footer: { padding: gridSize(2) },
  bold: { fontWeight: 'bold' },
}))
