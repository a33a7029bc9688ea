export const BONUS_111_TARIFF = 'bonus111';
export const BONUS_150_TARIFF = 'bonus150';

const normalise = (tariff?: string) => tariff?.toLowerCase().replace(/[\s._-]/g, '');

export const isBonus111Tariff = (tariff?: string) => normalise(tariff) === BONUS_111_TARIFF;
export const isBonus150Tariff = (tariff?: string) => normalise(tariff) === BONUS_150_TARIFF;
export const isBonusTariff = (tariff?: string) =>
  isBonus111Tariff(tariff) || isBonus150Tariff(tariff);
