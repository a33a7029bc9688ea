import { StyleSheet, View } from 'react-native';
import { IconView } from '@/icons/IconView';
import { appTheme, ms } from '@/theme';
import { TextField } from './TextField';
import { type InputProps, useInput } from './useInput';

export function PrimarySearchInput({ containerStyle, nativeID, ...input }: InputProps) {
  const { isFocused, field } = useInput(input);
  const color = appTheme.color(isFocused ? 'primary500' : 'gray400');

  return (
    <View nativeID={nativeID} style={containerStyle}>
      <View style={[styles.frame, { borderColor: color }]}>
        <IconView icon="ic_search" size={ms(24)} color={color} />
        <TextField {...field} role="searchbox" style={styles.field} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {
    flexDirection: 'row',
    alignItems: 'center',
    height: ms(36),
    paddingStart: ms(12),
    borderRadius: ms(4),
    borderWidth: ms(1),
    overflow: 'hidden',
  },
  field: { paddingHorizontal: ms(12) },
});
