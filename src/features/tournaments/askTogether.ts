/** Gathers the ids that are asked for in one moment, such as by all cards of a page, into one request. */
export function askTogether<Answer>() {
  let ids: number[] = []
  let answer: Promise<Answer> | undefined

  return (id: number, ask: (ids: number[]) => Promise<Answer>) => {
    ids.push(id)
    answer ??= new Promise(resolve => setTimeout(resolve)).then(() => {
      const asked = [...new Set(ids)]
      ids = []
      answer = undefined
      return ask(asked)
    })
    return answer
  }
}
