import { Children, type PropsWithChildren } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AppText, ms } from '@/theme';

/** A page of states, one below the other. */
export function Samples({ children }: PropsWithChildren) {
  return (
    <ScrollView contentContainerStyle={styles.page} keyboardShouldPersistTaps="handled">
      {children}
    </ScrollView>
  );
}

export function Sample({ title, children }: PropsWithChildren<{ title: string }>) {
  return (
    <View style={styles.sample}>
      <AppText color="gray550" fontFamily="f12w400">
        {title}
      </AppText>
      {Children.toArray(children)}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: ms(20), padding: ms(16), paddingBottom: ms(48) },
  sample: { gap: ms(8) },
});
