import { runByLayout } from '@/localization/direction';
import { translate, translateText } from '@/localization/i18n';
import { fixRateLabel, platformToUI, tariffToLocale } from '@/utils/money';

interface AccountKindFields {
  platform?: string;
  tariffName?: string;
  isFixRate?: boolean;
  fixRateValue?: string | number;
}

/** What an account is, under its name in a list: "MT5 Standard, Rate 1:10,000". */
export function accountKind({ platform, tariffName, isFixRate, fixRateValue }: AccountKindFields) {
  const kind = [
    platform && platformToUI(platform),
    tariffName && translateText(tariffToLocale(tariffName)),
  ]
    .filter(Boolean)
    .join(' ');
  return isFixRate
    ? runByLayout(`${kind}${translate('comma')}${fixRateLabel(fixRateValue)}`)
    : kind;
}
