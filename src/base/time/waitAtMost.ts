/** What the work brings; nothing if that takes longer. */
export function waitAtMost<Result>(milliseconds: number, work: Promise<Result>) {
  let timer: ReturnType<typeof setTimeout>
  const end = new Promise<undefined>(resolve => {
    timer = setTimeout(() => resolve(undefined), milliseconds)
  })
  return Promise.race([work, end]).finally(() => clearTimeout(timer))
}
