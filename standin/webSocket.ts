import { createHash } from 'node:crypto'
import type { IncomingMessage } from 'node:http'
import type { Duplex } from 'node:stream'

const TEXT = 1
const CLOSE = 8

/** A frame from the server's side. */
function encode(opcode: number, data: Buffer) {
  const head = data.length < 126 ? Buffer.of(0x80 | opcode, data.length) : Buffer.of(0x80 | opcode, 126, 0, 0)
  if (data.length >= 126) head.writeUInt16BE(data.length, 2)
  return Buffer.concat([head, data])
}

/** The first whole frame that a browser has sent, and what follows it. Its messages are short and come in one piece. */
function decode(buffer: Buffer) {
  const isLong = (buffer[1]! & 0x7f) === 126
  const start = isLong ? 8 : 6
  if (buffer.length < start) return undefined
  const end = start + (isLong ? buffer.readUInt16BE(2) : buffer[1]! & 0x7f)
  if (buffer.length < end) return undefined
  const mask = buffer.subarray(start - 4, start)
  const data = buffer.subarray(start, end).map((byte, index) => byte ^ mask[index % 4]!)
  return { opcode: buffer[0]! & 0x0f, text: Buffer.from(data).toString(), rest: buffer.subarray(end) }
}

/** The server's end of a web socket that carries short texts. */
export function acceptWebSocket({ headers }: IncomingMessage, socket: Duplex, onText: (text: string) => void) {
  const key = `${headers['sec-websocket-key']}258EAFA5-E914-47DA-95CA-C5AB0DC85B11`
  const accept = createHash('sha1').update(key).digest('base64')
  const answer = ['HTTP/1.1 101 Switching Protocols', 'Upgrade: websocket', 'Connection: Upgrade']
  socket.write([...answer, `Sec-WebSocket-Accept: ${accept}`, '', ''].join('\r\n'))

  let received: Buffer = Buffer.alloc(0)
  socket.on('data', (data: Buffer) => {
    received = Buffer.concat([received, data])
    for (let frame = decode(received); frame; frame = decode(received)) {
      received = frame.rest
      if (frame.opcode === TEXT) onText(frame.text)
      if (frame.opcode === CLOSE) socket.end(encode(CLOSE, Buffer.alloc(0)))
    }
  })
  socket.on('error', () => socket.destroy())
  return { send: (text: string) => socket.write(encode(TEXT, Buffer.from(text))) }
}
