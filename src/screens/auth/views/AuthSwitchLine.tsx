import { StyleSheet, View } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { AppText, ms } from '@/theme';

interface AuthSwitchLineProps {
  question: string;
  answer: string;
  onPress: () => void;
}

/** Leads from sign-up to sign-in and back. */
export function AuthSwitchLine({ question, answer, onPress }: AuthSwitchLineProps) {
  return (
    <View style={styles.line}>
      <AppText color="textSecondary">{question} </AppText>
      <AppTouchable accessibilityRole="link" hitSlop={ms(12)} onPress={onPress}>
        <AppText fontFamily="f14w500" color="textLink">
          {answer}
        </AppText>
      </AppTouchable>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
});
