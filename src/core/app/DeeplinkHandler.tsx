export function DeeplinkHandler() {
  return null;
}
