import {
  type KeyboardEvent,
  type Ref,
  type RefObject,
  use,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import {
  Platform,
  StyleSheet,
  TextInput,
  type TextInputChangeEvent,
  type TextInputProps,
  type TextStyle,
} from 'react-native';
import { appDirection, inputTextAlign } from '@/localization/direction';
import { appTheme, FONTS, ms } from '@/theme';
import { toLatinDigits } from '@/utils/numbers';
import { FormLock } from './FormLock';
import { keyboardState } from './KeyboardSpacer';

interface TextFieldProps extends TextInputProps {
  ref?: Ref<TextInput>;
}

const byContent: Partial<Record<string, TextInputProps['autoComplete']>> = {
  emailAddress: 'email',
  familyName: 'family-name',
  givenName: 'given-name',
  newPassword: 'new-password',
  oneTimeCode: 'one-time-code',
  password: 'current-password',
  telephoneNumber: 'tel',
  username: 'username',
};

const byKeyboard: Partial<Record<string, TextInputProps['autoComplete']>> = {
  'email-address': 'email',
  'phone-pad': 'tel',
};

/** What Android, browsers and their password managers may fill in; a field without a hint: nothing. */
const autoFill = ({ textContentType, keyboardType }: TextInputProps) =>
  byContent[textContentType ?? ''] ?? byKeyboard[keyboardType ?? ''] ?? 'off';

const numberKeyboards: unknown[] = ['number-pad', 'decimal-pad', 'numeric', 'phone-pad'];

/** Numbers may be typed in the digits of other keyboards, and a code copied with blanks in it. */
function readTyped(text: string, { textContentType, keyboardType }: TextInputProps) {
  if (textContentType === 'oneTimeCode') return toLatinDigits(text).replace(/\s/g, '');
  return numberKeyboards.includes(keyboardType) ? toLatinDigits(text) : text;
}

/** Browsers take the direction from the text; an empty field shows its placeholder from the start. */
const emptyDirection = (): object => ({ dir: appDirection() });

/** A browser sends off the form, and loads the page anew, unless somebody takes the Enter key. */
const takeEnter = () => {};

/**
 * The browser's toolkit leaves a field by the Enter key, which closes a keyboard on the screen. Without one
 * the focus stays: whoever types, or listens, goes on from there.
 */
const keepsFocus = () => Platform.OS === 'web' && !keyboardState.value.isPresent;

/**
 * Android's keyboards may leave a word open, for which the browser's toolkit ignores the Enter key. The
 * one that ends a Chinese or Japanese word has another code.
 */
const submitOpenWord =
  (submit: NonNullable<TextInputProps['onSubmitEditing']>) => (event: unknown) => {
    const press = event as KeyboardEvent;
    const { key, keyCode, isComposing } = press.nativeEvent;
    if (key !== 'Enter' || keyCode !== 13 || !isComposing) return;
    press.preventDefault();
    submit(event as Parameters<typeof submit>[0]);
  };

/** What ends in a word that the keyboard has left open, in a browser: many do, in any language. */
const openWord = ({ nativeEvent }: TextInputChangeEvent) =>
  'isComposing' in nativeEvent && nativeEvent.isComposing ? nativeEvent.text : undefined;

const onceClosed = ({ target }: TextInputChangeEvent, run: () => void) =>
  (target as unknown as HTMLElement).addEventListener('compositionend', run, { once: true });

/** Safari before 26.2 leaves it to the page to let a field grow with its text. */
const isSizedByHand = Platform.OS === 'web' && !CSS.supports('field-sizing', 'content');

function useGrowth(field: RefObject<TextInput | null>, text = '') {
  // biome-ignore lint/correctness/useExhaustiveDependencies: the text is what changes the height
  useLayoutEffect(() => {
    const element = field.current as unknown as HTMLElement | null;
    if (!element) return;
    element.style.height = '0';
    element.style.height = `${element.scrollHeight}px`;
  }, [field, text]);
}

/** The bare text field inside a frame, which shows the focus. */
export function TextField({
  multiline,
  returnKeyType,
  style,
  onChange,
  onChangeText,
  onSubmitEditing = takeEnter,
  editable = true,
  ref,
  ...rest
}: TextFieldProps) {
  const sized = useRef<TextInput>(null);
  const isLocked = use(FormLock);
  const [open, setOpen] = useState<{ word: string; value?: string }>();
  // The value that was made of the word: once it is another, a press elsewhere has set it.
  if (open && open.value === undefined) setOpen({ ...open, value: rest.value ?? '' });
  const isMeasured = multiline === true && isSizedByHand;
  useGrowth(sized, rest.value);
  useImperativeHandle(isMeasured ? ref : undefined, () => sized.current as TextInput);
  return (
    <TextInput
      ref={isMeasured ? sized : ref}
      numberOfLines={isMeasured ? 1 : undefined}
      autoCapitalize="none"
      autoComplete={autoFill(rest)}
      autoCorrect={multiline === true}
      blurOnSubmit={keepsFocus() ? false : undefined}
      cursorColor={appTheme.colors.primary500}
      // A phone would close the keyboard of a field that can't be edited.
      editable={editable && !(isLocked && Platform.OS === 'web')}
      multiline={multiline}
      onChange={(event) => {
        const word = openWord(event);
        setOpen(word ? { word } : undefined);
        if (word) onceClosed(event, () => setOpen(undefined));
        onChange?.(event);
      }}
      onChangeText={(text) => {
        if (!isLocked) onChangeText?.(readTyped(text, rest));
      }}
      onKeyPress={Platform.OS === 'web' && !multiline ? submitOpenWord(onSubmitEditing) : undefined}
      onSubmitEditing={onSubmitEditing}
      placeholderTextColor={appTheme.colors.textTertiary}
      returnKeyType={returnKeyType}
      // An iPhone colours its cursor by this one.
      selectionColor={Platform.OS === 'ios' ? appTheme.colors.primary500 : undefined}
      // The keyboard stays while the return key moves on to the next field.
      submitBehavior={returnKeyType === 'next' ? 'submit' : undefined}
      {...(rest.value ? undefined : emptyDirection())}
      {...rest}
      // An open word that is put right meanwhile is written again behind itself: "50" became "550".
      value={open && rest.value && open.value === rest.value ? open.word : rest.value}
      style={[
        styles.field,
        browserStyle,
        multiline && growing,
        { textAlign: inputTextAlign() },
        style,
      ]}
    />
  );
}

/** An iPhone's browser enlarges the page for a field with smaller letters than 16. */
export const fieldFontSize = Platform.OS === 'web' ? Math.max(ms(16), 16) : ms(16);

const styles = StyleSheet.create({
  field: {
    flex: 1,
    alignSelf: 'stretch',
    paddingVertical: 0,
    paddingHorizontal: 0,
    fontFamily: FONTS.regular,
    fontSize: fieldFontSize,
    color: appTheme.colors.textPrimary,
  },
});

// What phones do by themselves or by a property.
const browserStyle =
  Platform.OS === 'web' &&
  ({
    minWidth: 0,
    // What brings the field into view brings its frame and its message along.
    scrollMarginTop: ms(8),
    scrollMarginBottom: ms(36),
    caretColor: appTheme.colors.primary500,
    outlineStyle: 'none',
    textOverflow: 'ellipsis',
  } as unknown as TextStyle);

// A phone's field of several lines grows with its text.
const growing = Platform.OS === 'web' && ({ fieldSizing: 'content' } as unknown as TextStyle);
