import { type Ref, useState } from 'react';
import type { StyleProp, TextInput, TextInputProps, ViewStyle } from 'react-native';

/** What every input takes. */
export interface InputProps
  extends Pick<
    TextInputProps,
    | 'autoCapitalize'
    | 'keyboardType'
    | 'nativeID'
    | 'returnKeyType'
    | 'secureTextEntry'
    | 'textContentType'
  > {
  /** The text field itself, to focus or blur it. */
  ref?: Ref<TextInput>;
  value?: string;
  onChange?: (text: string) => void;
  placeholder?: string;
  onSubmitPress?: () => void;
  onFocus?: () => void;
  onBlur?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
}

type FieldProps = Omit<InputProps, 'containerStyle' | 'nativeID'>;

/** What an input hands to its text field, and whether that has the focus. */
export function useInput<Props extends FieldProps>({
  value = '',
  onChange,
  onSubmitPress,
  onFocus,
  onBlur,
  ...rest
}: Props) {
  const [isFocused, setFocused] = useState(false);
  const field = {
    accessibilityLabel: rest.placeholder,
    ...rest,
    value,
    onChangeText: onChange,
    onSubmitEditing: onSubmitPress && (() => onSubmitPress()),
    onFocus() {
      setFocused(true);
      onFocus?.();
    },
    onBlur() {
      setFocused(false);
      onBlur?.();
    },
  };
  return { isFocused, field };
}
