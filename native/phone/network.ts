import type { ClientRequest } from 'node:http';
import { DeviceEventEmitter, Platform } from 'react-native';
import { type Answer, type Exchange, exchange } from './exchange';

interface XhrCall extends Omit<Exchange, 'body'> {
  data?: { string?: string };
  responseType: string;
}

let lastId = 0;
const running = new Map<number, ClientRequest>();

async function send(id: number, { data, responseType, ...call }: XhrCall) {
  const emit = (event: string, ...args: unknown[]) => DeviceEventEmitter.emit(event, [id, ...args]);
  try {
    const body = data?.string;
    const { status, headers, content } = await exchange({ ...call, body }, (request) =>
      running.set(id, request),
    );
    emit('didReceiveNetworkResponse', status, headers, call.url);
    if (content.length)
      emit('didReceiveNetworkData', content.toString(responseType === 'base64' ? 'base64' : 'utf8'));
    emit('didCompleteNetworkResponse', null, false);
  } catch (error) {
    emit('didCompleteNetworkResponse', (error as Error).message, false);
  }
  running.delete(id);
}

const abortRequest = (id: number) => running.get(id)?.destroy();

/** Below React Native's XMLHttpRequest. */
export const networking =
  Platform.OS === 'ios'
    ? {
        sendRequest(call: XhrCall, tellId: (id: number) => void) {
          lastId += 1;
          tellId(lastId);
          send(lastId, call);
        },
        abortRequest,
      }
    : {
        sendRequest: (
          method: string,
          url: string,
          id: number,
          headers: [string, string][],
          data: XhrCall['data'],
          responseType: string,
        ) => send(id, { method, url, headers: Object.fromEntries(headers), data, responseType }),
        abortRequest,
      };

class NativeResponse {
  answer?: Answer;

  get status() {
    return this.answer?.status;
  }
  get _rawHeaders() {
    return Object.entries(this.answer?.headers ?? {});
  }
  async text() {
    return this.answer?.content.toString();
  }
  async arrayBuffer() {
    return new Uint8Array(this.answer?.content ?? []).buffer;
  }
  addListener() {}
  removeListener() {}
  removeAllListeners() {}
}

class NativeRequest {
  private request?: ClientRequest;

  constructor(private response: NativeResponse) {}

  async start(url: string, call: { method: string; headers: [string, string][] }, body: Uint8Array | null) {
    const headers = Object.fromEntries(call.headers);
    this.response.answer = await exchange({ method: call.method, url, headers, body }, (request) => {
      this.request = request;
    });
  }
  cancel() {
    this.request?.destroy();
  }
}

/** Below fetch, which is Expo's own on phones. */
export const fetchModule = { NativeRequest, NativeResponse };
