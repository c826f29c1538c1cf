/*
 * Asks the player to confirm a withdrawal that cancels promotions, and sends it. The request comes
 * ready-made in the screen parameters; the method, the lost promotions and their names are read
 * here. From these come the rows, the total loss and the terms that guard the start of the
 * withdrawal. A loader stays up until the consent hook says that the question must be asked, after
 * which header, rows and footer all show the same record.
 */
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { capitalize } from '@/base/format/capitalize'
import { UserAuthenticationWrapper } from '@/common/account/UserAuthenticationWrapper'
import { ContentColumn } from '@/common/layout/ContentColumn'
import { ScrollIndicatorView } from '@/common/layout/ScrollIndicatorView'
import { useScrollGradient } from '@/common/layout/useScrollGradient'
import { usePromotionConfigurationsRead } from '@/common/promotions/usePromotionConfigurations'
import { usePromotionNames } from '@/common/promotions/usePromotionNames'
import { ErrorStateActions } from '@/common/reads/ErrorStateActions'
import { joinReads } from '@/core/reading/joinReads'
import { useParams } from '@/core/screens/useParams'
import { useLicence } from '@/core/settings/useLicence'
import { SafeAreaList } from '@/design-system/atoms/SafeAreaList'
import { useTranslation } from '@/i18n/useTranslation'
import { useGetWithdrawalInfoV2 } from '@/store/api/withdrawals'
import type { PromotionsCancelledOnWithdrawal } from '@/store/operations/promotions'
import { findMethod } from '../methods/findMethod'
import { useStartWithdrawal } from '../start/useStartWithdrawal'
import { useWithdrawalTerms } from '../start/useWithdrawalTerms'
import { LostPromotionListItem } from './LostPromotionListItem'
import { hasLoss, listLostPromotions, nameLostPromotions } from './lostPromotions'
import { useLostPromotions } from './useLostPromotions'
import { usePotentialLoss } from './usePotentialLoss'
import { useWithdrawalConsent } from './useWithdrawalConsent'
import { WithdrawalCompletionFooter } from './WithdrawalCompletionFooter'
import { WithdrawalCompletionHeader } from './WithdrawalCompletionHeader'
import { WithdrawalCompletionScreenContentLoader } from './WithdrawalCompletionScreenContentLoader'

/**
 * The reads sit in the inner component, so they do not begin until the wrapper renders its
 * children.
 */
export const WithdrawalCompletionScreenWithAuthentication = () => (
  <UserAuthenticationWrapper>
    <WithdrawalCompletionScreen />
  </UserAuthenticationWrapper>
)

/** The last step of a withdrawal that costs promotions, or may do so. */
function WithdrawalCompletionScreen() {
  const { t } = useTranslation()
  const request = useParams('WithdrawalCompletion')
  const { listsLostPromotions } = useLicence()
  const { data: info } = useGetWithdrawalInfoV2()
  // Stays undefined until the withdrawal info has arrived, so the hooks and the footer below must
  // cope without a method.
  const method = info && findMethod(info, request.paymentMethodId)
  const promotions = useLostPromotions()
  const names = usePromotionConfigurationsRead()
  // The list speaks of promotions by the operator's names. Without these a general warning has to do.
  const details = joinReads({ promotions, ...(listsLostPromotions && { names }) })
  // Taken from the joined read and not from the promotions alone, so the rows and the header do
  // not use promotions whose names are lacking.
  const record = details.data?.promotions
  const loss = usePotentialLoss(record)
  // Where the licence does not list promotions the record is withheld, which leaves the list empty
  // while the header gives its general warning.
  const rows = useLostPromotionRows(listsLostPromotions ? record : undefined)
  // These values sum up what the player is told. Whether there is a loss comes from the promotions
  // read itself, so it counts even if the names failed to load. Loss and rows take part only where
  // they are shown: without a listing they are false and the names of no rows.
  const areTermsAsShown = useWithdrawalTerms(method, [
    !!promotions.data && hasLoss(promotions.data),
    listsLostPromotions && loss,
    nameLostPromotions(rows),
  ])
  const { startWithdrawal, isPending, refusal } = useStartWithdrawal(method, areTermsAsShown)
  // The hook gets the same start as the confirm button, so the withdrawal can also be sent from
  // there without a press.
  const isAsking = useWithdrawalConsent(promotions, () => startWithdrawal(request))
  const { showGradient, handleScroll } = useScrollGradient()

  // All hooks of this component are above this return, so their order stays the same when the
  // loader gives way to the question.
  if (!isAsking) return <WithdrawalCompletionScreenContentLoader />
  // An error in either read adds a way to reload above the header, but does not block the footer:
  // the player can still confirm after the general warning. The footer gets the loss only where
  // promotions are listed.
  return (
    <View style={styles.screen}>
      <ScrollIndicatorView showGradient={showGradient}>
        <SafeAreaList
          data={rows}
          getItemType={({ type }) => type}
          renderItem={({ item }) => (
            <ContentColumn>
              <LostPromotionListItem {...item} />
            </ContentColumn>
          )}
          withCardSpacing={false}
          onScroll={handleScroll}
          contentContainerStyle={styles.list}
          ListHeaderComponent={
            <ContentColumn>
              {(promotions.isError || details.isError) && (
                <ErrorStateActions
                  header={t('profile.withdraw.completeWithdrawErrorStateHeader')}
                  informationText={t('profile.withdraw.completeWithdrawErrorStateInformationText')}
                  reload={details.refetch}
                />
              )}
              <WithdrawalCompletionHeader promotions={record} />
            </ContentColumn>
          }
        />
      </ScrollIndicatorView>
      <WithdrawalCompletionFooter
        fee={method?.fee}
        loss={listsLostPromotions ? loss : undefined}
        refusal={refusal}
        isPending={isPending}
        onConfirm={() => startWithdrawal(request)}
      />
    </View>
  )
}

/**
 * Turns the record into headings and rows for the list. The translation and name hooks come before
 * the check for a missing record, since they must run on each render.
 */
function useLostPromotionRows(record?: PromotionsCancelledOnWithdrawal) {
  const { t } = useTranslation()
  // A name that is not there becomes an empty string, so that it can be capitalized below.
  const [freeSpins = '', boosts = '', cashbacks = ''] = usePromotionNames(['FreeSpins', 'BoostsName', 'CashbacksName'])
  if (!record) return []
  // The titles are keyed by the same type names that LostPromotionListItem switches on; a new kind
  // of promotion needs an entry in both.
  return listLostPromotions(record, {
    playthroughBonus: t('profile.withdraw.playthroughBonusesLabel'),
    sportsBonus: t('profile.withdraw.sportsBonusesLabel'),
    depositBonus: t('profile.withdraw.depositBonusesLabel'),
    freeSpin: capitalize(freeSpins),
    boost: capitalize(boosts),
    cashback: capitalize(cashbacks),
    purchaseKey: t('profile.withdraw.purchaseKeysLabel'),
    boosterPackMission: t('profile.withdraw.missionsLabel'),
    voucher: t('profile.withdraw.vouchersLabel'),
  })
}

/**
 * The background is the same as the loader's, so the colour does not change when the question
 * appears.
 */
const styles = StyleSheet.create(({ color, spacing: { gridSize } }) => ({
  screen: { flex: 1, backgroundColor: color.surface.root },
  // The buttons keep it clear of the edge of the screen.
  list: { paddingBottom: gridSize(2) },
}))
