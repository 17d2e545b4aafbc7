import { randomUUID } from 'node:crypto';

type Entry = [id: number, content: unknown[]];

/** Every piece is preceded by its length. */
function frame(content: unknown): string {
  const text = JSON.stringify(content);
  return `${text.length}\n${text}`;
}

const encoder = new TextEncoder();

/**
 * Firestore's WebChannel, one lasting exchange over plain requests: the client posts its messages, and reads ours from
 * a response that stays open. When that breaks off it asks anew, from the last message it has seen.
 */
export class Channel {
  readonly id = randomUUID();
  lastUse = Date.now();
  private lastEntry = 0;
  private lastTaken = -1;
  private unseen: Entry[] = [];
  private reader?: ReadableStreamDefaultController<Uint8Array>;
  /** Behind a proxy that holds answers back, each answer must end for its client to see it. */
  private endsAnswers = false;

  constructor(readonly user: string | undefined) {}

  send(...messages: unknown[]) {
    const entries = messages.map((message): Entry => [++this.lastEntry, [message]]);
    this.unseen.push(...entries);
    this.write(entries);
  }

  /** A client posts its messages again when the receipt got lost. They are numbered, and each counts once. */
  isNew(messageNumber: number): boolean {
    if (messageNumber <= this.lastTaken) return false;
    this.lastTaken = messageNumber;
    return true;
  }

  /** The answer to a request that brought messages. */
  receipt = () => frame([this.reader ? 1 : 0, this.lastEntry, 0]);

  opening = () => frame([[0, ['c', this.id, '', 8, 12, 30_000]]]);

  forgetUntil(lastSeen: number) {
    this.lastUse = Date.now();
    this.unseen = this.unseen.filter(([id]) => id > lastSeen);
  }

  read(endsAnswers: boolean): ReadableStream<Uint8Array> {
    this.hangUp();
    let reader: typeof this.reader;
    return new ReadableStream({
      start: (controller) => {
        reader = this.reader = controller;
        this.endsAnswers = endsAnswers;
        this.write(this.unseen);
      },
      cancel: () => {
        if (this.reader === reader) this.reader = undefined;
      },
    });
  }

  /** Keeps the open response from being taken for a dead one. Tells whether somebody still reads. */
  keepAlive(): boolean {
    if (this.reader) this.send('noop');
    return !!this.reader || Date.now() - this.lastUse < 90_000;
  }

  hangUp() {
    this.reader?.close();
    this.reader = undefined;
  }

  private write(entries: Entry[]) {
    if (!this.reader || entries.length === 0) return;
    this.reader.enqueue(encoder.encode(frame(entries)));
    if (this.endsAnswers) this.hangUp();
  }
}
