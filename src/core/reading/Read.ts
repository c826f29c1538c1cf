/** What a screen needs to know of a read. One without an answer or an error is under way, or waits for a connection. */
export type Read<Data> = { data: Data | undefined; isError: boolean; refetch: () => Promise<unknown> }

export type AnswerOf<Source> = Source extends { data: infer Data } ? Exclude<Data, undefined> : never
