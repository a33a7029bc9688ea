import type { KeyboardEvent, PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { FormLock } from './FormLock';

/** Of a form that is being sent, the keyboard changes no more than the finger. */
const ignoreKeys = {
  onKeyDownCapture(event: KeyboardEvent) {
    // These lead on, or out.
    if (['Tab', 'Escape'].includes(event.key)) return;
    event.preventDefault();
    event.stopPropagation();
  },
} as ViewProps;

interface LockedFieldsProps extends PropsWithChildren {
  isSending: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The fields of a form: while they are being sent, they take no changes. */
export const LockedFields = ({ isSending, style, children }: LockedFieldsProps) => (
  <FormLock value={isSending}>
    <View {...(isSending && ignoreKeys)} style={[style, isSending && styles.untouched]}>
      {children}
    </View>
  </FormLock>
);

const styles = StyleSheet.create({ untouched: { pointerEvents: 'none' } });
