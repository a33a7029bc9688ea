import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { AppCheckBox } from '@/components/selection/AppCheckBox';
import { useAppTranslation } from '@/localization/i18n';
import { ms } from '@/theme';
import { type Frequency, frequencies } from './StatementsStore';

interface FrequencyChoiceProps {
  /** What the choice is for, to screen readers. */
  title: string;
  isChosen: (frequency: Frequency) => boolean;
  onPress: (frequency: Frequency) => void;
}

export const FrequencyChoice = observer(function FrequencyChoice({
  title,
  isChosen,
  onPress,
}: FrequencyChoiceProps) {
  const t = useAppTranslation();
  return (
    <View aria-label={title} role="group" style={styles.row}>
      {(Object.keys(frequencies) as Frequency[]).map((frequency) => (
        <AppCheckBox
          key={frequency}
          isChecked={isChosen(frequency)}
          onChange={() => onPress(frequency)}
          title={t(frequencies[frequency])}
        />
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: ms(16) },
});
