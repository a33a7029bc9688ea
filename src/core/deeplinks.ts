let partnerLabel: string | undefined;

/** Keeps the partner label of the newest link for the next registration or social sign-in. */
export function keepAdjLabel(label: string) {
  partnerLabel = label;
}

/** Hands the partner label out once. */
export function getAdjLabel() {
  const label = partnerLabel;
  partnerLabel = undefined;
  return label;
}
