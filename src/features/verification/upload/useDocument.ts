import { useState } from 'react'
import { getFileMark, type PickedFile } from '@/common/files/PickedFile'
import { useUploadVerificationFileHook } from '@/store/api/account'
import type { VerificationFile } from '@/store/operations/account'
import { useDocumentLookUp } from './useDocumentLookUp'
import { type UploadOptions, useUpload } from './useUpload'

type DocumentOptions = Omit<UploadOptions, 'changes'> & {
  /** What the document proves. */
  proof: Omit<VerificationFile, 'file'>
  /** Whether more documents may follow. The field is then emptied after each accepted one. */
  isRepeatable?: boolean
}

/** A form that holds one document and sends it. Without a document it does nothing. */
export function useDocument({ proof, isRepeatable = false, ...options }: DocumentOptions) {
  const [file, setFile] = useState<PickedFile>()
  const send = useUploadVerificationFileHook()
  const lookUp = useDocumentLookUp(proof)
  const { upload, forgetRefusal, ...state } = useUpload({ changes: ['verificationFile', proof.fileType], ...options })

  function pick(picked?: PickedFile) {
    setFile(picked)
    forgetRefusal()
  }

  async function submit() {
    if (!file) return
    await upload(async step => {
      await step(() => send({ ...proof, file }), lookUp, [proof, getFileMark(file)])
      if (isRepeatable) setFile(current => (current === file ? undefined : current))
    })
  }
  return { file, pick, submit, ...state }
}
