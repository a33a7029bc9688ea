let partnerLabel: string | undefined;
let isRamadanLinkOpened = false;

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

/** It has reached nobody: the next call takes it, unless a newer link has brought another. */
export function returnAdjLabel(label?: string) {
  partnerLabel ??= label;
}

/** A link into the Ramadan campaign waits until the home tab knows the campaign. */
export function keepRamadanLabel() {
  isRamadanLinkOpened = true;
}

/** Whether such a link waits; the next call says no. */
export function getRamadanLabel() {
  const isOpened = isRamadanLinkOpened;
  isRamadanLinkOpened = false;
  return isOpened;
}

interface RamadanCampaign {
  /** Name of the home banner that announces it. */
  banner?: string;
}

/** The Ramadan campaign, once its data has loaded. Its feature puts the real answer here. */
export const ramadanLinks = {
  campaign: (): RamadanCampaign | undefined => undefined,
};

/** The Zoroda Zov promotion is over. */
export const isGoldenMayPromoEnabled: boolean = false;
