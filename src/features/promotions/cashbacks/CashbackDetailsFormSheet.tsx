import { PromotionFrozenNote } from '@/common/promotions/freeze/PromotionFrozenNote'
import { PromotionDetailsSheet } from '@/common/promotions/PromotionDetailsSheet'
import { usePromotionNames } from '@/common/promotions/usePromotionNames'
import { useOwnScreen } from '@/core/screens/useOwnScreen'
import { useParams } from '@/core/screens/useParams'
import { Note } from '@/design-system/components/Note'
import { SheetFooter } from '@/design-system/components/SheetFooter'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { useTranslation } from '@/i18n/useTranslation'
import { getTranslation } from '@/store/helpers/getTranslation'
import { CashbackActionButton } from './CashbackActionButton'
import { CashbackCancelButton } from './CashbackCancelButton'
import { CashbackDetailsInfoFields } from './CashbackDetailsInfoFields'
import { CashbackDetailsTiming } from './CashbackDetailsTiming'
import { getCashbackBanner, isUnderWay } from './cashbackRules'
import { CashbackStamp } from './CashbackStamp'
import { useCashbackTypeName } from './useCashbackTypeName'
import { useFreshCashback } from './useFreshCashback'

/** Everything about one cashback. It follows the lists, so that what was started on its card shows at once. */
export function CashbackDetailsFormSheet() {
  const { t } = useTranslation()
  const { close } = useOwnScreen()
  const { cashback, status } = useFreshCashback(useParams('CashbackDetailsFormSheet'))
  const { appLanguage } = useAppLanguage()
  const type = useCashbackTypeName(cashback.cashbackType)
  const [cashbackFeatureName = ''] = usePromotionNames(['CashbackName'])

  return (
    <PromotionDetailsSheet>
      <PromotionDetailsSheet.Image image={getCashbackBanner(cashback.images)} />
      <PromotionDetailsSheet.Title
        title={getTranslation(cashback.translatableName, appLanguage)}
        numberOfLines={2}
        caption={type}
      >
        {isUnderWay(status) && <CashbackStamp cashback={cashback} />}
      </PromotionDetailsSheet.Title>
      <PromotionFrozenNote />
      <CashbackDetailsInfoFields cashback={cashback} status={status} />
      <CashbackDetailsTiming cashback={cashback} status={status} />
      {status === 'AwaitingWin' && (
        <Note
          variant="info"
          title={t('profile.promotions.cashback.awaitingWinNoteTitle')}
          description={t('profile.promotions.cashback.awaitingWinNoteDescription', { cashbackFeatureName })}
        />
      )}
      <SheetFooter>
        <CashbackActionButton cashback={cashback} status={status} onActivated={close} />
        {cashback.isCancellable && <CashbackCancelButton cashbackUserStateId={cashback.id} onCancelled={close} />}
      </SheetFooter>
    </PromotionDetailsSheet>
  )
}
