import { format } from 'date-fns/format'
import { isSameDay } from 'date-fns/isSameDay'
import { startOfDay } from 'date-fns/startOfDay'
import { useRef } from 'react'
import type { EUploadVerificationFileErrorReason, EVerificationStatus } from '@/base/enums'
import { useForm } from '@/base/forms/useForm'
import { useNow } from '@/base/time/useNow'
import { getFileMark, type PickedFile } from '@/common/files/PickedFile'
import type { Step } from '@/core/writing/useWrite'
import { useTranslation } from '@/i18n/useTranslation'
import { useUpdateIdentityExpirationDateHook, useUploadVerificationFileHook } from '@/store/api/account'
import { useGetCurrentIdentityVerification } from '@/store/api/verifications'
import { getReason } from '@/store/helpers/getReason'
import { isVerified } from '@/store/helpers/isVerified'
import type { Proofs } from '../upload/proofs'
import { useUpload } from '../upload/useUpload'
import { getOtherSide, noteMissingPhoto, type Side } from './missingPhoto'
import { countDocuments, useIdentityLookUp } from './useIdentityLookUp'

type IdentityValues = { expirationDate?: Date; idFront?: PickedFile; idBack?: PickedFile }

type IdentityFormOptions = {
  /** The last day of the document that the back end knows. */
  expiresOn?: Date
  /** What is still to come of it, if the rest is there. */
  missing?: Side | 'both'
  status?: EVerificationStatus
}

/** In the order of sending. The date comes first, because the photos are assigned to the document with that date. */
const fields = ['expirationDate', 'idFront', 'idBack'] as const

/** Refusals after which no photo is missing any more. */
const noMoreWanted: unknown[] = [
  'NoUploadNeeded',
  'UserVerificationStatusInvalid',
  'MaxAmountOfDocumentsReached',
] satisfies EUploadVerificationFileErrorReason[]

/** Sends what is new in the form, one after the other. After a refusal the next try leaves out what was accepted. */
export function useIdentityVerificationForm({ expiresOn, missing, status }: IdentityFormOptions) {
  const { t } = useTranslation()
  const today = startOfDay(useNow())
  const updateDate = useUpdateIdentityExpirationDateHook()
  const uploadFile = useUploadVerificationFileHook()
  const identityLookUp = useIdentityLookUp()
  /** If the identity is proved already, the date of a new document alone would stand there unproved. */
  const oldStatus = isVerified(status) ? status : undefined
  const { data: current } = useGetCurrentIdentityVerification({ query: { enabled: !!oldStatus } })
  /** What is on its way, and what the back end has without it. */
  const sending = useRef<(typeof fields)[number]>(undefined)
  const known = useRef<Proofs>(undefined)
  const getPhoto = () => (sending.current === 'expirationDate' ? undefined : sending.current)
  const isOtherThere = (side: Side) => missing === side || !!accepted.current[getOtherSide(side)]
  const isOver = (date?: Date) => !date || date < today

  const { upload, ...state } = useUpload({
    changes: ['identity'],
    toastId: 'VerifyIdentityToast',
    success: () =>
      getPhoto()
        ? t('profile.verifications.identity.verificationSuccessMessage')
        : t('profile.verifications.identity.dateSavedMessage'),
    getSubject() {
      const side = getPhoto()
      return side && t(`profile.verifications.identity.${side}FilePickerTitle`)
    },
    onSuccess() {
      const side = getPhoto()
      if (side && isOtherThere(side)) noteMissingPhoto()
    },
    onFailure(_, __, refusal) {
      if (noMoreWanted.includes(getReason(refusal))) noteMissingPhoto()
    },
  })

  const form = useForm<IdentityValues>({
    initialValues: { expirationDate: undefined, idFront: undefined, idBack: undefined },
    // Photos may be of a new document, whose date nobody knows but the player.
    validate: ({ expirationDate = missing && expiresOn }) => ({
      expirationDate: isOver(expirationDate) ? t('common.validation.expirationDate.required') : undefined,
    }),
    async onSubmit(values) {
      const changed = fields.filter(field => values[field] && values[field] !== accepted.current[field])
      if (!changed.length) return
      const isDone = await upload(async step => {
        known.current = undefined
        for (const field of changed) {
          sending.current = field
          if (field === 'expirationDate') await step(() => sendDate(values.expirationDate!))
          else await sendPhoto(field, values[field]!, step)
          accepted.current = { ...accepted.current, [field]: values[field] }
        }
        return true
      })
      if (!isDone || !getPhoto()) return
      // If the staff wants others later, they are new ones.
      accepted.current = {}
      form.resetForm()
    },
  })
  /** What the back end has already. */
  const accepted = useRef<IdentityValues>({})

  function sendDate(date: Date) {
    // The app may be closed before a photo has gone.
    if (oldStatus) noteMissingPhoto({ documentCount: current && countDocuments(current) + 1, oldStatus })
    return updateDate({ expirationDate: format(date, 'yyyy-MM-dd') })
  }

  function sendPhoto(side: Side, file: PickedFile, step: Step) {
    const lookUp = {
      ...identityLookUp,
      /** Reads may lag: the first photo could show up late, and would be taken for the second. */
      async before() {
        known.current = known.current
          ? { isUnderReview: true, documentCount: known.current.documentCount + 1 }
          : await identityLookUp.before()
        return known.current
      },
    }
    function request() {
      // The app may be closed before the other one has gone.
      const documentCount = known.current && known.current.documentCount + 1
      if (!isOtherThere(side)) noteMissingPhoto({ side: getOtherSide(side), documentCount, oldStatus })
      return uploadFile({ fileType: side === 'idFront' ? 'IdFront' : 'IdBack', file })
    }
    return step(request, lookUp, [side, getFileMark(file)])
  }

  const { idFront, idBack, expirationDate: date } = form.values
  const isNewDate = !!date && !isSameDay(date, expiresOn ?? 0)
  return { form, hasNews: !!idFront || !!idBack || (isNewDate && !oldStatus), ...state }
}
