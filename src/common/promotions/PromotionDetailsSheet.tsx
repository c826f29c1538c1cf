import type { ReactNode } from 'react'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { IconSvg } from '@/design-system/atoms/IconSvg'
import { Progress } from '@/design-system/atoms/Progress'
import { Typography } from '@/design-system/atoms/Typography'
import { Card } from '@/design-system/components/Card'
import { FormSheetScrollView } from '@/design-system/components/FormSheetScrollView'
import { ListItem } from '@/design-system/components/ListItem'
import { IconSource } from '@/design-system/icons'
import { PromotionDetailsImage } from './PromotionDetailsImage'

/** The sheet with the details of a promotion, built from the parts below it. */
export const PromotionDetailsSheet = ({ children }: { children?: ReactNode }) => (
  <FormSheetScrollView disableGutters androidMinHeight="none" contentContainerStyle={styles.column}>
    {children}
  </FormSheetScrollView>
)

type TitleProps = { title: string; caption?: string; numberOfLines?: number; children?: ReactNode }

const PromotionDetailsTitle = ({ title, caption, numberOfLines = 1, children }: TitleProps) => (
  <View style={styles.titleRow}>
    <View style={styles.titles}>
      <Typography.Display4 role="heading" numberOfLines={numberOfLines} style={styles.bold}>
        {title}
      </Typography.Display4>
      {!!caption && (
        <Typography.Subtitle1 type="tertiary" numberOfLines={1} style={styles.bold}>
          {caption}
        </Typography.Subtitle1>
      )}
    </View>
    {children}
  </View>
)

type ProgressProps = {
  label: string
  value: string
  /** 1 is complete. */
  progress: number
  stops?: readonly number[]
  children?: ReactNode
}

const PromotionDetailsProgress = ({ label, value, progress, stops, children }: ProgressProps) => (
  <View style={styles.progress}>
    <View style={styles.progressLabels}>
      <Typography.Subtitle2 type="tertiary">{label}</Typography.Subtitle2>
      <Typography.Subtitle2 style={styles.progressValue}>{value}</Typography.Subtitle2>
    </View>
    <Progress aria-label={label} progress={progress} stops={stops} />
    {children}
  </View>
)

const PromotionDetailsSection = ({ title, children }: { title: string; children?: ReactNode }) => (
  <Card enableGutters>
    <Card.Title>{title}</Card.Title>
    {children}
  </Card>
)

type InfoRowProps = {
  icon: IconSource
  label: string
  value?: string
  /** Explains the label. */
  onPress?: () => void
  children?: ReactNode
}

const PromotionDetailsInfoRow = ({ icon, label, value, onPress, children }: InfoRowProps) => (
  <ListItem disableGutters role={onPress && 'button'} onPress={onPress}>
    <ListItem.IconSvg source={icon} />
    <View style={styles.info}>
      <View style={styles.infoLabel}>
        <Typography.Display6 style={styles.shrinking}>{label}</Typography.Display6>
        {onPress && <IconSvg source={IconSource.Info} />}
      </View>
      {!!value && <Typography.Display6 style={styles.infoValue}>{value}</Typography.Display6>}
      {children}
    </View>
  </ListItem>
)

PromotionDetailsSheet.Image = PromotionDetailsImage
PromotionDetailsSheet.Title = PromotionDetailsTitle
PromotionDetailsSheet.Progress = PromotionDetailsProgress
PromotionDetailsSheet.Section = PromotionDetailsSection
PromotionDetailsSheet.InfoRow = PromotionDetailsInfoRow

const styles = StyleSheet.create(({ color, spacing: { gridSize } }) => ({
  column: { gap: gridSize(2), padding: gridSize(2) },
  bold: { fontWeight: 'bold' },
  titleRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: gridSize(2) },
  titles: { flex: 1 },
  progress: { gap: gridSize() },
  progressLabels: { flexDirection: 'row', justifyContent: 'space-between', gap: gridSize() },
  progressValue: { color: color.text['success-primary'], fontWeight: 'bold' },
  // A value that has no room beside its label goes below it: columns would break words.
  info: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    columnGap: gridSize(1.5),
  },
  // With flexGrow a phone would keep a button beside it, however little room that leaves.
  infoLabel: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: gridSize(0.5), marginRight: 'auto' },
  shrinking: { flexShrink: 1 },
  infoValue: { flexShrink: 1, fontWeight: 'bold', textAlign: 'right' },
}))
