import { StyleSheet } from 'react-native-unistyles'
import type { EPaymentCredentialType } from '@/base/enums'
import { IconSvg } from '@/design-system/atoms/IconSvg'
import { Pressable } from '@/design-system/atoms/Pressable'
import { Typography } from '@/design-system/atoms/Typography'
import { IconSource } from '@/design-system/icons'
import { useTranslation } from '@/i18n/useTranslation'
import type { Way } from './credentialRules'
import { getCredentialTypeName } from './getCredentialTypeName'
import { useOpenWays } from './useOpenWays'

type AddPaymentCredentialButtonProps = { type: EPaymentCredentialType; ways: readonly Way[] }

/** The empty place at the end of a type's credentials. */
export function AddPaymentCredentialButton({ type, ways }: AddPaymentCredentialButtonProps) {
  const { t } = useTranslation()
  const openWays = useOpenWays()
  return (
    <Pressable role="button" onPress={() => openWays(ways, { type })} style={styles.button}>
      <IconSvg source={IconSource.Plus} size={20} />
      <Typography.Display6 style={styles.label}>
        {t('profile.verifications.paymentCredentials.addPaymentCredentialButton', {
          credentialType: getCredentialTypeName(type),
        })}
      </Typography.Display6>
    </Pressable>
  )
}

const styles = StyleSheet.create(({ color, radius, spacing: { gridSize } }) => ({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: gridSize(),
    padding: gridSize(2),
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: color.border.secondary,
    borderRadius: radius.brand,
  },
  label: { flexShrink: 1, fontWeight: 'bold' },
}))
