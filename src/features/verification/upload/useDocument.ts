import { useState } from 'react'
import { getFileMark, type PickedFile } from '@/common/files/PickedFile'
import { useUploadVerificationFileHook } from '@/store/api/account'
import type { VerificationFile } from '@/store/operations/account'
import { useDocumentLookUp } from './useDocumentLookUp'
import { type UploadOptions, useUpload } from './useUpload'

type DocumentOptions = Omit<UploadOptions, 'changes'> & {
  /** What the document proves. */
  proof: Omit<VerificationFile, 'file'>
}

/**
 * A form that holds one document until it is accepted. The reads may know of it only later, and whoever presses once more
 * must not send it again. Without a document the form does nothing.
 */
export function useDocument({ proof, ...options }: DocumentOptions) {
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
      setFile(current => (current === file ? undefined : current))
    })
  }
  return { file, pick, submit, ...state }
}
