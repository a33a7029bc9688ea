import type { TradingAccount } from '../../src/core/accounts/types.ts';
import type { AvailableLeverage } from '../../src/core/api/types.ts';
import { convert, isLess } from '../payments/money.ts';
import { leveragesOfTariff } from './tariffs.ts';

/** The equity in dollars beyond which a high leverage is not given. */
const equityLimits: Partial<Record<string, string>> = {
  1000: '20000',
  2000: '5000',
  210000000: '1000',
};

/** The leverages of an account's tariff, each with what speaks against it. */
export function leveragesOf(account: TradingAccount): AvailableLeverage[] {
  const items = leveragesOfTariff(account.tariffName) ?? [account.leverage];
  const equity = convert(account.balance, account, 'USD');
  return items.map((leverage) => {
    const limit = equityLimits[leverage];
    const isUnavailable = limit !== undefined && isLess(limit, equity);
    return {
      leverage,
      isUnavailable,
      unavailableReason: isUnavailable
        ? `For equity up to $${Number(limit).toLocaleString('en')}`
        : undefined,
    };
  });
}
