import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { usePromotionFrozenGuard } from '@/common/promotions/freeze/usePromotionFrozenGuard'
import { useOpenLink } from '@/core/links/useOpenLink'
import { useBonusStore } from '@/core/preferences/useBonusStore'
import { useOwnScreen } from '@/core/screens/useOwnScreen'
import { Button } from '@/design-system/atoms/Button'
import { IconSvg } from '@/design-system/atoms/IconSvg'
import { Image } from '@/design-system/atoms/Image'
import { Pressable } from '@/design-system/atoms/Pressable'
import { Typography } from '@/design-system/atoms/Typography'
import { Card } from '@/design-system/components/Card'
import { IconSource } from '@/design-system/icons'
import { useTranslation } from '@/i18n/useTranslation'
import type { ClaimableDepositBonus } from '@/store/operations/bonuses'
import { goOnWithDeposit } from '../endDeposit'
import { DepositBonusCancelButton } from './DepositBonusCancelButton'
import { DepositBonusTitle } from './DepositBonusTitle'
import { useDepositBonusInformation } from './useDepositBonusInformation'

const PICTURE_WIDTH = 964
const PICTURE_HEIGHT = 340

/** A bonus with all its conditions; choosing it leads to the deposit. */
export function DepositBonusCard({ bonus, isSelected }: { bonus: ClaimableDepositBonus; isSelected: boolean }) {
  const { t } = useTranslation()
  const { close } = useOwnScreen()
  const openLink = useOpenLink()
  const guard = usePromotionFrozenGuard()
  const information = useDepositBonusInformation(bonus)
  const termsLink = bonus.scalingFactor?.termsAndConditionsLink

  function select() {
    useBonusStore.getState().setSelectedDepositBonusId(bonus.id)
    if (close()) goOnWithDeposit()
  }

  return (
    <Card style={isSelected && styles.selected}>
      {!!information.image && (
        <Image
          source={{ uri: information.image }}
          width={PICTURE_WIDTH}
          height={PICTURE_HEIGHT}
          style={styles.picture}
        />
      )}
      <View style={styles.content}>
        <DepositBonusTitle name={bonus.name} contentType={bonus.contentType} />
        {!!information.description && (
          <View>
            <Label text={t('profile.deposit.depositBonus.participatingGamesLabel')} />
            <Pressable
              role="link"
              disabled={!termsLink}
              onPress={() => termsLink && void openLink(termsLink)}
              style={styles.link}
            >
              <Typography.Subtitle1 numberOfLines={1} style={styles.shrink}>
                {information.description}
              </Typography.Subtitle1>
              {!!termsLink && <IconSvg source={IconSource.InfoFilled} size={16} />}
            </Pressable>
          </View>
        )}
        <View style={styles.facts}>
          <Fact isWide label={t('profile.deposit.depositBonus.expiryDateLabel')} value={information.expiryDate} />
          <Fact
            label={t('profile.deposit.depositBonus.minDepositAmountLabel')}
            value={information.minimalValidDeposit}
          />
          <Fact label={t('profile.deposit.depositBonus.maxPayoutLabel')} value={information.maxPayout} />
          <Fact label={t('profile.deposit.depositBonus.maxAmountLabel')} value={information.limit} />
          <Fact label={t('profile.deposit.depositBonus.percentageLabel')} value={information.percentage} />
          <Fact
            label={t('profile.deposit.depositBonus.playthroughRequirementLabel')}
            value={information.playthroughRequirement}
          />
        </View>
        <View style={styles.buttons}>
          <Button
            type={isSelected ? 'disabled' : 'primary'}
            title={
              isSelected
                ? t('profile.deposit.depositBonus.depositBonusSelectedLabel')
                : t('profile.deposit.depositBonus.depositBonusSelectButton')
            }
            onPress={() => guard(select)}
          />
          <DepositBonusCancelButton depositBonusId={bonus.id} />
        </View>
      </View>
    </Card>
  )
}

const Label = ({ text }: { text: string }) => <Typography.Subtitle1 style={styles.bold}>{text}</Typography.Subtitle1>

const Fact = ({ label, value, isWide = false }: { label: string; value?: string; isWide?: boolean }) =>
  value ? (
    <View style={isWide ? styles.wideFact : styles.fact}>
      <Label text={label} />
      <Typography.Subtitle1>{value}</Typography.Subtitle1>
    </View>
  ) : null

const styles = StyleSheet.create(({ color, placeholder, spacing: { gridSize } }) => ({
  selected: { borderWidth: gridSize(0.25), borderColor: color.surface['success-primary'] },
  picture: {
    width: '100%',
    height: 'auto',
    aspectRatio: PICTURE_WIDTH / PICTURE_HEIGHT,
    backgroundColor: placeholder,
  },
  content: { flexGrow: 1, gap: gridSize(2), padding: gridSize(2) },
  link: { flexDirection: 'row', alignItems: 'center', gap: gridSize(0.5) },
  shrink: { flexShrink: 1 },
  facts: { flexDirection: 'row', flexWrap: 'wrap', gap: gridSize() },
  // On the narrowest phones each has a line of its own.
  fact: { flexBasis: '45%', flexGrow: 1, minWidth: gridSize(18) },
  wideFact: { width: '100%' },
  // Cards of a row are equally high, so their buttons line up at the end.
  buttons: { flexGrow: 1, justifyContent: 'flex-end', gap: gridSize() },
  bold: { fontWeight: 'bold' },
}))
