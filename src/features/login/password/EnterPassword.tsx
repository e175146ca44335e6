import {Button} from '@/ui/buttons';
import {EditIcon} from '@/ui/icons';
import {EmailInput, Title} from '@/ui/inputs';
import {useTheme} from '@/ui/theme';
import {PasswordInput} from '../shared/PasswordInput';
import {StepFooter, TextButton} from '../shared/StepFooter';
import {targets, tracker} from './targets';
import {usePassword} from './usePassword';

export function EnterPassword() {
  const [{accountName, password, fieldError, isLoggingIn}, actions] = usePassword();
  const [{theme}] = useTheme();
  const visibility = tracker.target(targets.PASSWORD_VISIBILITY, 'PASS_SCREEN');
  return (
    <>
      <Title>Welcome</Title>
      <EmailInput
        accessibilityLabel="email-input"
        autoComplete="username"
        value={accountName}
        // It acts on focus: the Tab key passes it by, and finds the pencil.
        tabIndex={-1}
        onFocus={actions.gotoEnterAccountName}
        RightIcon={
          <EditIcon color={theme.svgIcon.content.medium} onPress={actions.gotoEnterAccountName} />
        }
      />
      <PasswordInput
        label="Password"
        placeholder="Enter password"
        accessibilityLabel="password-input"
        autoComplete="current-password"
        autoFocus
        value={password}
        error={fieldError}
        onChangeText={actions.setPassword}
        onSubmitEditing={actions.submit}
        onToggleVisibility={isVisible => (isVisible ? visibility.show() : visibility.hide())}
      />
      <StepFooter>
        <TextButton onPress={actions.gotoForgotPassword}>Forgot Password?</TextButton>
        <Button accessibilityLabel="login-button" loading={isLoggingIn} onPress={actions.submit}>
          LOG IN
        </Button>
      </StepFooter>
    </>
  );
}
