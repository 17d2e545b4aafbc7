/*
 * Carries a two-way conversation over separate HTTP requests: POSTs bring the client's messages
 * in, and a GET carries the server's messages out. A POST without an SID creates a channel and the
 * Listen or Write stream that its path names, and both are kept as a pair in one map under the
 * channel's id. Later requests find the pair by that id, pass the client's AID to the channel, and
 * then feed the stream or read from the channel. A pair leaves the map when the client terminates
 * it or the channel fails its periodic check.
 */
import { parseJson, type Router } from '../http';
import { onlyReads } from '../store';
import { Channel } from './channel';
import { documentUser, registerSignIn } from './signIn';
import { openListenStream, openWriteStream, type Stream } from './streams';

const STREAMS: Record<string, (channel: Channel) => Stream> = { Listen: openListenStream, Write: openWriteStream };

const open = new Map<string, { channel: Channel; stream: Stream }>();

function close(id: string) {
  const closed = open.get(id);
  // With the entry removed first, closing the same id again, or one never opened, does nothing.
  open.delete(id);
  closed?.stream.end();
  closed?.channel.hangUp();
}

setInterval(() => {
  // A Map may lose entries while it is being iterated, so closing inside the loop skips none of
  // the others.
  for (const [id, { channel }] of open) if (!channel.keepAlive()) close(id);
}, 25_000).unref();

function connect(streamName: string, form: URLSearchParams) {
  // The token comes from header lines inside the form body: "Authorization: Bearer abc" gives
  // "abc", and without such a line the user is looked up with undefined.
  const token = /authorization: *bearer +(\S+)/i.exec(form.get('headers') ?? '')?.[1];
  const channel = new Channel(documentUser(token));
  // The name must be a key of STREAMS, which the POST handler checks before it calls connect.
  const connected = { channel, stream: STREAMS[streamName]!(channel) };
  open.set(channel.id, connected);
  // The client then fetches a new token and connects again.
  if (token && !channel.user) {
    channel.send({ error: { status: 'UNAUTHENTICATED', code: 16, message: 'The token has expired' } });
  }
  return connected;
}

/** The store of chats and counters. It speaks Firestore's protocol as the web SDK does, live queries included. */
export function registerDocuments(router: Router) {
  registerSignIn(router);

  const path = '/google.firestore.v1.Firestore/{stream}/channel';
  const text = (body: BodyInit) =>
    new Response(body, { headers: { 'content-type': 'text/plain; charset=utf-8', 'cache-control': 'no-store' } });
  const unknown = () => new Response('Unknown SID', { status: 400 });

  /** The client posts its messages here. Its first request opens the channel. */
  router.on('POST', path, async (request, { stream: streamName = '' }) => {
    const { searchParams: query } = new URL(request.url);
    const form = new URLSearchParams(await request.text());
    const id = query.get('SID');
    if (query.get('TYPE') === 'terminate') {
      close(id ?? '');
      return text('');
    }
    if (!STREAMS[streamName]) return unknown();
    const known = id ? open.get(id) : connect(streamName, form);
    if (!known) return unknown();

    const { channel, stream } = known;
    const answer = id ? undefined : channel.opening();
    channel.forgetUntil(Number(query.get('AID') ?? 0));
    // Message numbers start at `ofs`, field names at 0: with ofs=4 and count=2, req0 is message 4
    // and req1 is message 5. A missing count reads as 0, so such a request only gets its answer.
    for (let index = 0; index < Number(form.get('count')); index += 1) {
      if (!channel.isNew(Number(form.get('ofs')) + index)) continue;
      stream.take(parseJson<never>(form.get(`req${index}___data__`) ?? ''));
    }
    return text(answer ?? channel.receipt());
  });

  /** The client reads the server's messages from this response, for as long as it stays open. */
  router.on('GET', path, (request) => {
    onlyReads(request);
    const { searchParams: query } = new URL(request.url);
    const id = query.get('SID') ?? '';
    if (query.get('TYPE') === 'terminate') {
      close(id);
      return text('');
    }
    const channel = open.get(id)?.channel;
    if (!channel) return unknown();
    channel.forgetUntil(Number(query.get('AID') ?? 0));
    return text(channel.read(query.get('CI') === '1'));
  });
}
