/*
 * Turns the disable types and texts of tariffs and platforms into the one reason to show, or
 * undefined when there is nothing to say. The three exported functions prefer a useful type to
 * free text, and differ in whose reasons they weigh: a group of tariffs, one tariff with its
 * disabled platforms, or one platform.
 */
import type { DisableReasonType, Tariff, TariffPlatform } from '@/core/api/types';

/** Why something can't be opened: a reason that the app explains, or the backend's own words. */
export type UnavailabilityReason = { reasonType: DisableReasonType } | { reason: string };

export const isUsefulDisableReasonType = (type?: DisableReasonType): type is DisableReasonType =>
  type !== undefined && type !== 'DISABLE_REASON_TYPE_INVALID';

type Reasoned = Pick<TariffPlatform, 'disableReason' | 'disableReasonType'>;

/**
 * The `Set` drops repeats, so ten items that share one type still count as one reason.
 */
const typesOf = (items: Reasoned[]) => [
  ...new Set(items.map((item) => item.disableReasonType).filter(isUsefulDisableReasonType)),
];

const firstText = (items: Reasoned[]) =>
  items.find(({ disableReason }) => disableReason)?.disableReason;

const inWords = (reason?: string) => (reason ? { reason } : undefined);

const several = { reasonType: 'DISABLE_REASON_TYPE_LIMIT_EXCEEDED' } as const;

export function reasonOfKind(tariffs: Tariff[]): UnavailabilityReason | undefined {
  const [reasonType, ...others] = typesOf(tariffs);
  if (!reasonType) return inWords(firstText(tariffs));
  return others.length > 0 ? several : { reasonType };
}

export function reasonOfTariff(tariff?: Tariff): UnavailabilityReason | undefined {
  if (!tariff) return undefined;
  const disabled = tariff.platforms.filter(({ isDisabled }) => isDisabled);
  const [reasonType, ...others] = typesOf(disabled);
  // Disabled platforms that agree outrank the tariff's own type. If they give two types, the
  // tariff's type decides, and without a useful one the answer is `several`.
  if (reasonType && others.length === 0) return { reasonType };
  const { disableReasonType, disableReason } = tariff;
  if (isUsefulDisableReasonType(disableReasonType)) return { reasonType: disableReasonType };
  return reasonType ? several : inWords(disableReason ?? firstText(disabled));
}

export function reasonOfPlatform(platform?: Reasoned): UnavailabilityReason | undefined {
  const { disableReasonType, disableReason } = platform ?? {};
  if (isUsefulDisableReasonType(disableReasonType)) return { reasonType: disableReasonType };
  return inWords(disableReason);
}
