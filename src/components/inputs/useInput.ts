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

type Handlers = Pick<InputProps, 'onChange' | 'onSubmitPress' | 'onFocus' | 'onBlur'>;

/** Whether the field of an input has the focus, and the handlers of the field. */
export function useInput({ onChange, onSubmitPress, onFocus, onBlur }: Handlers) {
  const [isFocused, setFocused] = useState(false);
  return {
    isFocused,
    handlers: {
      onChangeText: onChange,
      onSubmitEditing: () => onSubmitPress?.(),
      onFocus() {
        setFocused(true);
        onFocus?.();
      },
      onBlur() {
        setFocused(false);
        onBlur?.();
      },
    },
  };
}
