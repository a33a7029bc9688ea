import { type Ref, useState } from 'react';
import {
  type StyleProp,
  StyleSheet,
  type TextInput,
  type TextInputProps,
  View,
  type ViewStyle,
} from 'react-native';
import { IconView } from '@/icons/IconView';
import { appTheme, ms } from '@/theme';
import { TextField } from './TextField';

interface PrimarySearchInputProps
  extends Pick<
    TextInputProps,
    | 'autoCapitalize'
    | 'keyboardType'
    | 'nativeID'
    | 'returnKeyType'
    | 'secureTextEntry'
    | 'textContentType'
  > {
  ref?: Ref<TextInput>;
  value?: string;
  onChange?: (text: string) => void;
  placeholder?: string;
  onSubmitPress?: () => void;
  onFocus?: () => void;
  onBlur?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
}

export function PrimarySearchInput({
  value = '',
  onChange,
  placeholder,
  onSubmitPress,
  onFocus,
  onBlur,
  containerStyle,
  nativeID,
  ...field
}: PrimarySearchInputProps) {
  const [isFocused, setFocused] = useState(false);
  const color = appTheme.color(isFocused ? 'primary500' : 'gray400');

  return (
    <View nativeID={nativeID} style={containerStyle}>
      <View style={[styles.frame, { borderColor: color }]}>
        <IconView icon="ic_search" size={ms(24)} color={color} />
        <TextField
          {...field}
          accessibilityLabel={placeholder}
          onBlur={() => {
            setFocused(false);
            onBlur?.();
          }}
          onChangeText={onChange}
          onFocus={() => {
            setFocused(true);
            onFocus?.();
          }}
          onSubmitEditing={onSubmitPress}
          placeholder={placeholder}
          role="searchbox"
          style={styles.field}
          value={value}
        />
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
