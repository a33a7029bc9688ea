import { useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { CodeInput } from '@/components/inputs/CodeInput';
import { InputCounterButton } from '@/components/inputs/InputCounterButton';
import { InputIconButton } from '@/components/inputs/InputIconButton';
import { KeyboardSpacer } from '@/components/inputs/KeyboardSpacer';
import { PhoneNumberInput } from '@/components/inputs/PhoneNumberInput';
import { PrimaryInput, type PrimaryInputProps } from '@/components/inputs/PrimaryInput';
import { PrimarySearchInput } from '@/components/inputs/PrimarySearchInput';
import { useAppTranslation } from '@/localization/i18n';
import { Sample, Samples } from './Samples';

function Input({ value: first = '', ...rest }: PrimaryInputProps) {
  const [value, setValue] = useState(first);
  return <PrimaryInput {...rest} onChange={setValue} value={value} />;
}

function Password() {
  const t = useAppTranslation();
  const [isHidden, setHidden] = useState(true);
  return (
    <Input
      endComponents={[
        <InputIconButton
          accessibilityLabel={t('showPassword')}
          isOn={!isHidden}
          icon={isHidden ? 'ic_password_hide' : 'ic_password_show'}
          key="eye"
          onPress={() => setHidden(!isHidden)}
        />,
      ]}
      placeholder={t('passwordPlaceholder')}
      secureTextEntry={isHidden}
      textContentType="password"
      value="Velmora2026"
    />
  );
}

function MailCode() {
  const t = useAppTranslation();
  const [counter, setCounter] = useState({ counter: 10 });
  return (
    <Input
      endComponents={[
        <InputCounterButton
          counter={counter}
          icon="ic_clock"
          key="resend"
          onPress={() => setCounter({ counter: 10 })}
          text={t('send')}
          textColor="primary500"
          tint="primary500"
        />,
      ]}
      keyboardType="number-pad"
      placeholder={t('emailVerificationCodePlaceholder')}
      textContentType="oneTimeCode"
    />
  );
}

function Phone() {
  const t = useAppTranslation();
  const [phone, setPhone] = useState('+6281234567890');
  const [isValid, setValid] = useState(true);
  return (
    <PhoneNumberInput
      error={isValid ? undefined : t('enterValidContactPhoneNumber')}
      onChange={(text, isComplete) => {
        setPhone(text);
        setValid(isComplete);
      }}
      phone={phone}
      placeholder={t('profilePhoneNumber')}
    />
  );
}

export function InputsSection() {
  const t = useAppTranslation();
  const lastName = useRef<TextInput>(null);
  const [code, setCode] = useState('123456');
  const [query, setQuery] = useState('');
  const [isRefused, setRefused] = useState(false);
  const email = t('emailPlaceholder');

  return (
    <Samples>
      <Sample title="Empty, filled, disabled">
        <Input keyboardType="email-address" placeholder={email} textContentType="emailAddress" />
        <Input keyboardType="email-address" placeholder={email} value="demo@velmora.test" />
        <Input disabled placeholder={email} value="demo@velmora.test" />
        <Phone />
      </Sample>
      <Sample title="Errors and hints">
        <Input errorText={t('emailError')} placeholder={email} value="demo@" />
        <Input
          errorText={t('emailError')}
          onLoginPress={() => {}}
          placeholder={email}
          startIcon="ic_mail"
          value="demo@velmora.test"
        />
        <Input hintText={t('passwordLength')} placeholder={email} withBottomText />
        <Input errorText="" placeholder={email} value="demo@velmora.test" />
        <Input
          errorText={isRefused ? t('emailError') : undefined}
          placeholder={email}
          withBottomText
        />
        <PrimaryButton
          onPress={() => setRefused(!isRefused)}
          size="tiny"
          title="Toggle the error"
          type="secondary"
        />
      </Sample>
      <Sample title="The return key moves on">
        <Input
          autoCapitalize="sentences"
          onSubmitPress={() => lastName.current?.focus()}
          placeholder={t('profileFirstNamePlaceholder')}
          returnKeyType="next"
          textContentType="givenName"
        />
        <Input
          autoCapitalize="sentences"
          placeholder={t('profileLastNamePlaceholder')}
          ref={lastName}
          textContentType="familyName"
        />
      </Sample>
      <Sample title="Password, codes">
        <Password />
        <MailCode />
        <CodeInput onChange={setCode} placeholder={t('6DigitField')} value={code} />
      </Sample>
      <Sample title="Start icon, prefix, no label, white">
        <Input placeholder={t('amount')} startIcon="ic_search" value="1500" />
        <Input keyboardType="decimal-pad" placeholder={t('amount')} startPrefix="$" value="1500" />
        <Input placeholder={t('amount')} startPrefix="$" value="1500" withoutLabel />
        <Input placeholder={t('amount')} white />
      </Sample>
      <Sample title="Several lines">
        <Input multiline placeholder={t('description')} />
        <Input
          maxLength={512}
          multiline
          placeholder={t('description')}
          value={t('profileUploadDocumentDescription')}
        />
      </Sample>
      <Sample title="Search">
        <PrimarySearchInput onChange={setQuery} placeholder={t('searchStrategy')} value={query} />
      </Sample>
      <KeyboardSpacer />
    </Samples>
  );
}
