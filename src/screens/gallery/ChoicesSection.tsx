import { useState } from 'react';
import { View } from 'react-native';
import { AppCheckBox } from '@/components/selection/AppCheckBox';
import { AppRadioButton } from '@/components/selection/AppRadioButton';
import { AppSwitch } from '@/components/selection/AppSwitch';
import { DateDropdownSelection } from '@/components/selection/DateDropdownSelection';
import { SelectButton } from '@/components/selection/SelectButton';
import { SelectorView } from '@/components/selection/SelectorView';
import {
  SimpleListBottomSheet,
  type SimpleListItem,
} from '@/components/selection/SimpleListBottomSheet';
import { SimpleListSelectionSection } from '@/components/selection/SimpleListSelectionSection';
import { useAppTranslation } from '@/localization/i18n';
import { toEndOfDay, toStartOfDay } from '@/utils/dates';
import { Sample, Samples } from './Samples';

const currencies: SimpleListItem[] = [
  { id: 'USD', title: 'USD', sign: '$' },
  { id: 'EUR', title: 'EUR', sign: '€' },
  { id: 'IDR', title: 'IDR' },
];

export function ChoicesSection() {
  const t = useAppTranslation();
  const [currency, setCurrency] = useState<SimpleListItem>();
  const [from, setFrom] = useState<Date>();
  const [to, setTo] = useState<Date>();
  const [isChecked, setChecked] = useState(true);
  const [chosen, setChosen] = useState('copyingModeAllOrders');
  const label = t('leverage');
  const hint = t('selectLeverageDescription');

  return (
    <Samples>
      <Sample title="Select fields">
        <SelectButton onPress={() => {}} placeholder={label} />
        <SelectButton onPress={() => {}} placeholder={label} value="1:500" />
        <SelectButton disabled onPress={() => {}} placeholder={label} value="1:500" />
        <SelectButton errorText={hint} onPress={() => {}} placeholder={label} value="1:500" />
        <SelectButton hintText={hint} onPress={() => {}} placeholder={label} />
        <SelectButton
          onPress={() => {}}
          placeholder={label}
          values={['a', 'b', 'c']}
          valuesTitle={t('accounts')}
        />
      </Sample>
      <Sample title="Choice in a sheet">
        <SimpleListSelectionSection
          items={currencies}
          onSelect={setCurrency}
          selected={currency}
          title="chooseCurrency"
        />
      </Sample>
      <Sample title="Dates">
        <DateDropdownSelection
          date={from}
          displayFormat="yyyy.MM.dd"
          maxDate={to && toEndOfDay(to)}
          onSelect={setFrom}
          title="dateFrom"
        />
        <DateDropdownSelection
          date={to}
          displayFormat="yyyy.MM.dd"
          minDate={from && toStartOfDay(from)}
          onSelect={setTo}
          title="dateTo"
        />
      </Sample>
      <Sample title="Checkboxes">
        <AppCheckBox isChecked={isChecked} onChange={setChecked} title={hint} />
        <AppCheckBox hintMessage={hint} isChecked={isChecked} onChange={setChecked} title={label} />
        <AppCheckBox style={{ opacity: 0.5 }} title={label} />
      </Sample>
      <Sample title="Radio buttons">
        <View role="radiogroup">
          {['copyingModeAllOrders', 'copyingModeNewOrders'].map((title) => (
            <AppRadioButton
              hintMessage={hint}
              hintTitle={label}
              isSelected={title === chosen}
              key={title}
              onPress={() => setChosen(title)}
              title={title}
            />
          ))}
          <AppRadioButton disabled onPress={() => {}} title="leverage" />
        </View>
      </Sample>
      <Sample title="Chips">
        <SelectorView
          accessibilityLabel={t('chooseCurrency')}
          items={[...currencies, { title: 'BTC', disabled: true }]}
          onSelect={(index) => setCurrency(currencies[index])}
          selected={currencies.findIndex(({ id }) => id === currency?.id)}
        />
      </Sample>
      <Sample title="Switch, off and on">
        <AppSwitch value={false} />
        <AppSwitch value />
      </Sample>
      <Sample title="List, loading list">
        <SimpleListBottomSheet
          items={currencies.map((item) => ({ ...item, selected: item.id === currency?.id }))}
          onSubmit={(_, item) => setCurrency(item)}
          scrollEnabled={false}
        />
        <SimpleListBottomSheet isLoading items={[]} onSubmit={() => {}} />
      </Sample>
    </Samples>
  );
}
