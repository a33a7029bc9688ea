/** Trading conditions by tariff, the same words in every language. */
export const TariffConditions: Partial<Record<string, TariffCondition>> = {
  cent: {
    commission: '0',
    spread: 'Floating from 0.3',
    orderVolume: 'From 0.01 to 1000 cent lots',
    maxOpenPositions: '150',
    marketExecution: 'from 0.16 sec',
  },
  standard: {
    commission: '0',
    spread: 'Floating from 0.3',
    orderVolume: 'From 0.01 to 500 lots',
    maxOpenPositions: '500',
    marketExecution: 'from 0.16 sec',
  },
  pro: {
    commission: 'Up to $1.5 each side per lot',
    spread: 'Floating from 0',
    orderVolume: 'From 0.1 to unlimited lots',
    maxOpenPositions: 'unlimited',
    marketExecution: 'from 0.16 sec',
  },
};

interface TariffCondition {
  commission: string;
  spread: string;
  orderVolume: string;
  maxOpenPositions: string;
  marketExecution: string;
}
