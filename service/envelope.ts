// The form of every answer of the API.
type Envelope<Data = unknown> = {status: 1 | 0; data: Data; msg: string};

export const answer = <Data>(data: Data, msg = ''): Envelope<Data> => ({status: 1, data, msg});

/** The user reads `msg`. */
export const refuse = (msg: string, data: unknown = null): Envelope => ({status: 0, data, msg});

export const notFound = refuse('Không tìm thấy nội dung');
