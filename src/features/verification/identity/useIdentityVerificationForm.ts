import { format } from 'date-fns/format'
import { isSameDay } from 'date-fns/isSameDay'
import { useRef } from 'react'
import { getFileMark, type PickedFile } from '@/common/files/PickedFile'
import { useForm } from '@/core/base/forms/useForm'
import { useTranslation } from '@/i18n/useTranslation'
import { useUpdateIdentityExpirationDateHook, useUploadVerificationFileHook } from '@/store/api/account'
import type { EUploadVerificationFileErrorReason } from '@/store/enums'
import { getReason } from '@/store/helpers/getReason'
import type { UnixSeconds } from '@/store/records/common'
import type { Proofs } from '../upload/proofs'
import { useUpload } from '../upload/useUpload'
import { noteMissingPhoto } from './missingPhoto'
import { useIdentityLookUp } from './useIdentityLookUp'

type IdentityValues = { expirationDate?: Date; idFront?: PickedFile; idBack?: PickedFile }

/** In the order of sending. The date comes first, because the photos are assigned to the document with that date. */
const fields = ['expirationDate', 'idFront', 'idBack'] as const

/** Refusals after which no photo is missing any more. */
const noMoreWanted: unknown[] = [
  'NoUploadNeeded',
  'UserVerificationStatusInvalid',
  'MaxAmountOfDocumentsReached',
] satisfies EUploadVerificationFileErrorReason[]

/** Sends what is new in the form, one after the other. After a refusal the next try leaves out what was accepted. */
export function useIdentityVerificationForm(expirationDate?: UnixSeconds) {
  const { t } = useTranslation()
  const updateDate = useUpdateIdentityExpirationDateHook()
  const uploadFile = useUploadVerificationFileHook()
  const identityLookUp = useIdentityLookUp()
  const { upload, ...state } = useUpload({
    changes: ['identity'],
    toastId: 'VerifyIdentityToast',
    success: t('profile.verifications.identity.verificationSuccessMessage'),
    onSuccess: () => noteMissingPhoto(),
    onFailure(_, __, refusal) {
      if (noMoreWanted.includes(getReason(refusal))) noteMissingPhoto()
      // The front goes first. While the back end lacks it too, it still asks for both.
      else if (accepted.current.idFront && known.current) noteMissingPhoto(known.current.documentCount)
    },
  })
  /** What the back end has while the photo on its way is not there. */
  const known = useRef<Proofs>(undefined)

  const form = useForm<IdentityValues>({
    initialValues: {
      expirationDate: expirationDate ? new Date(expirationDate * 1000) : undefined,
      idFront: undefined,
      idBack: undefined,
    },
    validate: values => ({
      expirationDate: values.expirationDate ? undefined : t('common.validation.expirationDate.required'),
    }),
    async onSubmit(values) {
      const changed = fields.filter(field => values[field] && values[field] !== accepted.current[field])
      if (!changed.length) return
      await upload(async step => {
        known.current = undefined
        for (const field of changed) {
          if (field === 'expirationDate') await step(() => send(field, values))
          else await step(() => send(field, values), photoLookUp, [field, getFileMark(values[field]!)])
          accepted.current = { ...accepted.current, [field]: values[field] }
        }
      })
    },
  })
  /** What the back end has already. */
  const accepted = useRef<IdentityValues>({ expirationDate: form.values.expirationDate })

  const photoLookUp = {
    ...identityLookUp,
    /** Reads may lag: the first photo could show up late, and would be taken for the second. */
    async before() {
      known.current = known.current
        ? { isUnderReview: true, documentCount: known.current.documentCount + 1 }
        : await identityLookUp.before()
      return known.current
    },
  }
  function send(field: (typeof fields)[number], values: IdentityValues) {
    if (field === 'expirationDate') return updateDate({ expirationDate: format(values.expirationDate!, 'yyyy-MM-dd') })
    const fileType = field === 'idFront' ? 'IdFront' : 'IdBack'
    return uploadFile({ fileType, file: values[field]! })
  }
  const { idFront, idBack, expirationDate: date } = form.values
  const hasNews = !!idFront || !!idBack || !isSameDay(date ?? 0, (expirationDate ?? 0) * 1000)
  return { form, hasNews, ...state }
}
