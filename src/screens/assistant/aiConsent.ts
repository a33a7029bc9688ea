/** Every way to the assistant leads through here. Nothing has to be agreed to at present. */
export function requireAiConsent(action: () => void, _onRefused?: () => void) {
  action();
}

export const hasAcceptedAiConsent = () => true;
