/** In a browser the sandbox's page plays the push service. */
export function onPushedPage(show: (html: string) => void) {
  new BroadcastChannel('velmora-push').onmessage = ({ data }) => show(String(data));
}
