// A unit test talks only to servers that it has started. Any other request is held back and fails
// the test, also when the code under test swallows the error.
const allowed = new Set<string>();
const strays: string[] = [];

export function allowRequestsTo(server: string) {
  allowed.add(new URL(server).host);
}

function check(address: string | URL) {
  const url = new URL(address, 'http://localhost');
  if (!/^(http|ws)s?:$/.test(url.protocol) || allowed.has(url.host)) return;
  strays.push(url.href);
  throw new Error(`A test must not reach ${url.href}`);
}

export function guardNetwork() {
  const {fetch, WebSocket, XMLHttpRequest} = globalThis;
  if (fetch) {
    globalThis.fetch = async (request, options) => {
      check(typeof request === 'object' && 'url' in request ? request.url : request);
      return fetch(request, options);
    };
  }
  if (WebSocket) {
    globalThis.WebSocket = new Proxy(WebSocket, {
      construct(target, args) {
        check(args[0]);
        return Reflect.construct(target, args);
      },
    });
  }
  if (XMLHttpRequest) {
    XMLHttpRequest.prototype.open = new Proxy(XMLHttpRequest.prototype.open, {
      apply(target, request, args) {
        check(args[1]);
        return Reflect.apply(target, request, args);
      },
    });
  }

  afterEach(() => {
    const reached = strays.splice(0);
    if (reached.length > 0) throw new Error(`The test reached the network: ${reached.join(', ')}`);
  });
}
