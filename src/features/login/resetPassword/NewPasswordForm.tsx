import {useRef} from 'react';
import {StyleSheet, type TextInput} from 'react-native';
import {Button} from '@/ui/buttons';
import {Text, TextType} from '@/ui/text';
import {PasswordInput} from '../shared/PasswordInput';
import {StepFooter} from '../shared/StepFooter';
import {PasswordValidator} from './PasswordValidator';
import {targets, tracker} from './targets';
import {type useNewPassword} from './useNewPassword';

interface NewPasswordFormProps {
  newPassword: ReturnType<typeof useNewPassword>;
}

export function NewPasswordForm({newPassword: [form, actions]}: NewPasswordFormProps) {
  const confirmation = useRef<TextInput>(null);
  const submitPassword = () => {
    confirmation.current?.focus();
    tracker.target(targets.SUBMIT_PASSWORD).submit();
  };
  return (
    <>
      <Text type={TextType.TITLE} style={styles.title}>
        Set New Password
      </Text>
      <Text>
        New password for <Text fontWeight="bold">{form.loginId}</Text> should be combination of
      </Text>
      <PasswordValidator validationRules={form.checklist} />
      <PasswordInput
        label="New Password"
        placeholder="Enter password here"
        accessibilityLabel="Enter new password"
        autoComplete="new-password"
        submitBehavior="submit"
        value={form.password}
        onChangeText={actions.changePassword}
        onSubmitEditing={submitPassword}
        onToggleVisibility={() => tracker.target(targets.PASSWORD_VISIBILITY).click()}
      />
      <PasswordInput
        ref={confirmation}
        label="Confirm New Password"
        placeholder="Enter password here"
        accessibilityLabel="Confirm new password"
        autoComplete="new-password"
        disabled={!form.passwordValidated}
        value={form.confirmation}
        error={form.confirmationError}
        onChangeText={actions.changeConfirmation}
        onSubmitEditing={() => tracker.target(targets.SUBMIT_CONFIRM_PASSWORD).submit()}
        onToggleVisibility={() => tracker.target(targets.CONFIRM_PASSWORD_VISIBILITY).click()}
      />
      <StepFooter justify="flex-end">
        <Button
          disabled={form.loginButtonDisabled}
          loading={form.isSending}
          onPress={actions.submit}>
          Submit
        </Button>
      </StepFooter>
    </>
  );
}

const styles = StyleSheet.create({title: {marginVertical: 24, textAlign: 'center'}});
