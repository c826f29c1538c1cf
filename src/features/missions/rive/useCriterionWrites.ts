import { usePromotionFrozenGuard } from '@/common/promotions/freeze/usePromotionFrozenGuard'
import { useTranslation } from '@/i18n/useTranslation'
import type {
  BoosterPackEntry,
  BoosterPackMissionEntry,
  DeliveredMission,
  MissionCriterion,
} from '@/store/booster-pack-client/operations'
import { refreshPrizes } from '../refreshMissions'
import { useMissionRequests } from '../useMissionRequests'
import { useMissionWrite } from '../useMissionWrite'
import type { MissionFailure } from './useMissionRiveActions'

type Change<Answer> = { ordinal: number; onDone: (answer: Answer) => unknown }

const getPart = ({ ordinal }: Pick<MissionCriterion, 'ordinal'>) => ordinal
const findCriterion = (mission: DeliveredMission | undefined, { ordinal }: Pick<MissionCriterion, 'ordinal'>) =>
  mission?.missionCriteria?.find(criterion => criterion.ordinal === ordinal)

type Options = {
  findPack: () => Promise<BoosterPackEntry | undefined>
  onFailure: () => void
  fail?: (action: MissionFailure['action']) => (text: string, error: unknown) => unknown
}

/** Starts and collects single criteria of a mission, side by side. Without `fail` a toast tells what was refused. */
export function useCriterionWrites(mission: BoosterPackMissionEntry, { findPack, onFailure, fail }: Options) {
  const { t } = useTranslation()
  const requests = useMissionRequests(mission)
  const guard = usePromotionFrozenGuard()

  const enrolment = useMissionWrite<void, Change<void>>(mission, {
    getPart,
    isDone: (current, change) => findCriterion(current, change)?.enrolled,
    guard: () => guard(),
    run: ({ ordinal }) => requests.enrollCriterion(ordinal),
    toastId: 'EnrollMissionToast',
    showRefusal: fail?.('enroll'),
    onSuccess: (_, { onDone }) => onDone(),
    onFailure,
  })
  const claim = useMissionWrite<BoosterPackEntry, Change<BoosterPackEntry>>(mission, {
    getPart,
    isDone: (current, change) => findCriterion(current, change)?.claimed,
    findResult: findPack,
    guard: () => guard(),
    run: ({ ordinal }) => requests.claimCriterion(ordinal),
    toastId: 'ClaimMissionToast',
    showRefusal: fail?.('claim'),
    // If the answer got lost, there may be no pack to show in an animation, so a toast reports the success.
    success: pack => (pack ? undefined : t('profile.promotions.missions.claimMissionSuccessToast')),
    refresh: refreshPrizes,
    onSuccess: (pack, { onDone }) => pack && onDone(pack),
    onFailure,
  })
  return { enrollCriterion: enrolment.run, claimCriterion: claim.run }
}
