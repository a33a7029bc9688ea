// The phone's line to the sandbox.
import { readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';

/** Runs within the engine, as the next one: what `fetch` stands on. */
const createResponse = (SharedObject) =>
  class NativeResponse extends SharedObject {
    /**
     * The app may hold the response before the request has run. Until then the getters fall back
     * to status -1, an empty address and no headers.
     */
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
    /**
     * This resolves when the whole text has arrived, as `send` reads the body to its end. From
     * then on the response, which the app passed to the constructor, shows the answer.
     */
    async start(url, options, body) {
      this.response.answer = await send(url, options, body);
    }
    cancel() {}
  };

/** A form names its files by their addresses. */
function toForm(parts) {
  const form = new FormData();
  // A part with an address becomes a file, read at once from disk, so it must be a file address;
  // any other part goes in as its string.
  for (const { fieldName, string, uri, type, name } of parts)
    form.append(
      fieldName,
      uri ? new File([readFileSync(fileURLToPath(uri))], name, { type }) : string,
    );
  return form;
}

export function createNetwork({ engine, server, world, report, emit }) {
  const network = { inFlight: 0 };

  const cookie = `sandbox-world=${world}`;
  // The services host leads to the sandbox's path for outside services, the app's own hosts to the
  // server itself. Path and query stay, and other addresses come back unchanged.
  const toSandbox = (url) =>
    url
      .replace(/^https:\/\/services\.velmora\.test/, `${server}/api/sandbox/outside`)
      .replace(/^https:\/\/(api\.)?velmora\.test/, server);

  async function send(url, { method = 'GET', headers = [], body }) {
    const address = toSandbox(url);
    if (!address.startsWith(server)) report(`The app asks for ${url}`);
    // The count covers the reading of the body too, and `finally` lowers it after a failure as
    // well, so 0 means that nothing from `send` is under way.
    network.inFlight += 1;
    try {
      const response = await fetch(address, {
        method,
        headers: [...headers, ['cookie', cookie]],
        body,
      });
      const text = await response.text();
      // The app is given the address it asked for, not the one in the sandbox.
      return { status: response.status, url, headers: [...response.headers], text };
    } finally {
      network.inFlight -= 1;
    }
  }

  /** Sends the form of a page in a browser, and gives the address to which that leads. */
  network.submit = async (url, fields) => {
    const body = new URLSearchParams(fields);
    // The redirect is not followed, so that its location header can be read; without one the
    // result is null.
    const options = { method: 'POST', headers: { cookie }, body, redirect: 'manual' };
    return (await fetch(toSandbox(url), options)).headers.get('location');
  };

  /** Sets what only a backend can set, as the sandbox's own page does. */
  network.steer = (path, wish) =>
    fetch(`${server}/api/sandbox/${path}`, {
      method: 'POST',
      headers: { cookie, 'content-type': 'application/json' },
      body: JSON.stringify(wish),
    });

  const tell = (name, ...details) => emit(name, details);
  network.react = {
    Networking: {
      sendRequest(method, url, id, headers, { string, formData }) {
        // An empty string becomes undefined, because fetch refuses a body on a GET even when it is
        // empty.
        const body = formData ? toForm(formData) : string || undefined;
        // A form brings its own type.
        const sent = headers.filter(([name]) => !formData || !/^content-type$/i.test(name));
        // The call returns at once, and the app matches the later events by their id. They must
        // come in the order of response, data and completion; a failure brings the completion
        // alone, with the error as text.
        send(url, { method, headers: sent, body }).then(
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
      // The class is evaluated within the engine and sees nothing of this module, so its base
      // class goes in as an argument, as does the way to `send` for the request below.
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
