// The phone's line to the sandbox.

/** Runs within the engine, as the next one: what `fetch` stands on. */
const createResponse = (SharedObject) =>
  class NativeResponse extends SharedObject {
    answer = {};
    get _rawHeaders() {
      return this.answer.headers ?? [];
    }
    get status() {
      return this.answer.status ?? -1;
    }
    get url() {
      return this.answer.url ?? '';
    }
    async text() {
      return this.answer.text;
    }
  };

const createRequest = (SharedObject, send) =>
  class NativeRequest extends SharedObject {
    constructor(response) {
      super();
      this.response = response;
    }
    async start(url, options, body) {
      this.response.answer = await send(url, options, body);
    }
    cancel() {}
  };

export function createNetwork({ engine, server, world, report, emit }) {
  const network = { inFlight: 0 };

  async function send(url, { method = 'GET', headers = [], body }) {
    const address = url
      .replace(/^https:\/\/services\.velmora\.test/, `${server}/api/sandbox/outside`)
      .replace(/^https:\/\/(api\.)?velmora\.test/, server);
    if (!address.startsWith(server)) report(`The app asks for ${url}`);
    network.inFlight += 1;
    try {
      const response = await fetch(address, {
        method,
        headers: [...headers, ['cookie', `sandbox-world=${world}`]],
        body,
      });
      const text = await response.text();
      return { status: response.status, url, headers: [...response.headers], text };
    } finally {
      network.inFlight -= 1;
    }
  }

  const tell = (name, ...details) => emit(name, details);
  network.react = {
    Networking: {
      sendRequest(method, url, id, headers, { string }) {
        send(url, { method, headers, body: string || undefined }).then(
          (answer) => {
            const { status, headers: received, text } = answer;
            tell('didReceiveNetworkResponse', id, status, Object.fromEntries(received), url);
            tell('didReceiveNetworkData', id, text);
            tell('didCompleteNetworkResponse', id, null, false);
          },
          (error) => tell('didCompleteNetworkResponse', id, String(error), false),
        );
      },
      clearCookies: (done) => done(true),
    },
  };
  network.expo = {
    ExpoFetchModule: {
      NativeResponse: (SharedObject) => engine.run(createResponse, SharedObject),
      NativeRequest: (SharedObject) =>
        engine.run(createRequest, SharedObject, (url, options, body) =>
          engine.promise(async () =>
            engine.take(await send(url, { ...options, body: body ?? undefined })),
          ),
        ),
    },
  };
  return network;
}
