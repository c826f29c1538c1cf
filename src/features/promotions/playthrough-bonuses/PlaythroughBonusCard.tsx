import { useNavigation } from '@react-navigation/native'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { PromotionCard } from '@/common/promotions/cards/PromotionCard'
import { PromotionStamp } from '@/common/promotions/cards/PromotionStamp'
import { Stamp } from '@/design-system/atoms/Stamp'
import { Typography } from '@/design-system/atoms/Typography'
import { IconSource } from '@/design-system/icons'
import { TaggedText } from '@/i18n/TaggedText'
import { useTranslation } from '@/i18n/useTranslation'
import type { PlaythroughBonusEntry } from '@/store/operations/bonuses'
import { PlaythroughBonusActionButton } from './PlaythroughBonusActionButton'
import { PlaythroughBonusCancelButton } from './PlaythroughBonusCancelButton'
import { PlaythroughBonusTimer } from './PlaythroughBonusTimer'
import { type PlaythroughBonusInformation, usePlaythroughBonusInformation } from './usePlaythroughBonusInformation'

/** A bonus that is in use, in the queue or there to be had. */
export function PlaythroughBonusCard({ bonus }: { bonus: PlaythroughBonusEntry }) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const information = usePlaythroughBonusInformation(bonus)
  const { name = '', status } = bonus
  const { targetPlaythroughAmount } = information
  const isActive = status === 'Activated'

  return (
    <PromotionCard>
      <PromotionCard.Image
        image={information.image}
        thumbHash={bonus.images?.imageItems?.[0]?.thumbHash}
        accessibilityLabel={name}
        onPress={() => navigation.navigate('PlaythroughBonusDetailsFormSheet', { bonus })}
      >
        {(isActive || status === 'Queued') && (
          <Stamp
            type="success"
            variant={isActive ? 'highlight' : 'default'}
            icon={isActive ? IconSource.PlayFill : IconSource.PauseFill}
            label={t(`profile.promotions.playthroughBonus.${isActive ? 'activeBonusStamp' : 'inQueueStamp'}`)}
            containerStyle={styles.stamp}
          />
        )}
      </PromotionCard.Image>
      <PromotionCard.Title
        title={name}
        caption={
          isActive
            ? undefined
            : t('profile.promotions.playthroughBonus.requiredPlaythroughLabel', { targetPlaythroughAmount })
        }
      >
        <PromotionStamp
          icon={IconSource.Wallet}
          label={isActive ? information.balance : information.amount}
          isDisabled={!isActive}
        />
      </PromotionCard.Title>
      {isActive && <BonusProgress {...information} />}
      <View style={styles.footer}>
        <PlaythroughBonusActionButton bonus={bonus} />
        <PlaythroughBonusCancelButton playthroughBonusId={bonus.id} />
        <PlaythroughBonusTimer bonus={bonus} />
      </View>
    </PromotionCard>
  )
}

const bold = { b: (text: string) => <Typography.Subtitle2 style={styles.bold}>{text}</Typography.Subtitle2> }

function BonusProgress(information: PlaythroughBonusInformation) {
  const { t } = useTranslation()
  const { progress, progressPercentage, currentPlaythroughAmount, targetPlaythroughAmount } = information
  return (
    <PromotionCard.Progress
      progress={progress}
      progressPercentage={progressPercentage}
      progressLabel={t('profile.promotions.playthroughBonus.progressionLabel')}
    >
      <View style={styles.amounts}>
        <Typography.Subtitle2 type="tertiary" numberOfLines={1}>
          <TaggedText
            textKey="profile.promotions.playthroughBonus.achievedLabel"
            tags={bold}
            values={{ currentPlaythroughAmount }}
          />
        </Typography.Subtitle2>
        <Typography.Subtitle2 type="tertiary" numberOfLines={1}>
          <TaggedText
            textKey="profile.promotions.playthroughBonus.requiredLabel"
            tags={bold}
            values={{ targetPlaythroughAmount }}
          />
        </Typography.Subtitle2>
      </View>
    </PromotionCard.Progress>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  stamp: { position: 'absolute', left: gridSize(), bottom: gridSize() },
  amounts: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: gridSize() },
  bold: { fontWeight: 'bold' },
  footer: { gap: gridSize() },
}))
