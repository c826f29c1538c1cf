/** An answer of the back end, read to its end. */
export type Answer = { status: number; isSuccess: boolean; isJson: boolean; text: string }

export async function exchange(address: string, request: RequestInit): Promise<Answer> {
  const response = await fetch(address, request)
  return {
    status: response.status,
    isSuccess: response.status >= 200 && response.status < 300,
    isJson: !!response.headers.get('content-type')?.toLowerCase().startsWith('application/json'),
    text: await response.text(),
  }
}

/** The answer's body. A refusal whose JSON is broken is passed on as text, so that its status still counts. */
export function parseAnswer({ isSuccess, isJson, text }: Answer): unknown {
  if (!isJson || !text.trim()) return text
  try {
    return JSON.parse(text)
  } catch (error) {
    if (isSuccess) throw error
    return text
  }
}
