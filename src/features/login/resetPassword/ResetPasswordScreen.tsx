import {useIsFocused} from '@react-navigation/native';
import {type LoginScreens, type ScreenProps} from '@/routes';
import {Button} from '@/ui/buttons';
import {Loader} from '@/ui/display';
import {Snackbar} from '@/ui/overlays';
import {LoginPage} from '../shared/LoginPage';
import {Logo} from '../shared/Logo';
import {SOMETHING_WENT_WRONG} from '../shared/showFailure';
import {LinkProblem} from './LinkProblem';
import {NewPasswordForm} from './NewPasswordForm';
import {useResetLink} from './useResetLink';
import {useNewPassword} from './useNewPassword';

export default function ResetPasswordScreen({route}: ScreenProps<LoginScreens['ResetPassword']>) {
  const token = route.params?.token ?? '';
  const [{loading, error, data: link}, {retry, leave, requestNewLink}] = useResetLink(token);
  // Held here, so that a second link leaves in the fields what the seller has typed.
  const newPassword = useNewPassword(token, link);
  const isFocused = useIsFocused();

  const draw = () => {
    if (loading) return <Loader />;
    if (error) {
      return (
        <LinkProblem text={SOMETHING_WENT_WRONG}>
          <Button onPress={retry}>Retry</Button>
          <Button variant="text" onPress={leave}>
            GO TO LOGIN
          </Button>
        </LinkProblem>
      );
    }
    if (!link?.loginId) {
      return (
        <LinkProblem text="We are sorry, this password reset link has expired. Please request a new link.">
          <Button onPress={requestNewLink}>RESEND LINK</Button>
        </LinkProblem>
      );
    }
    return <NewPasswordForm newPassword={newPassword} />;
  };

  return (
    <>
      <LoginPage>
        <Logo />
        {draw()}
      </LoginPage>
      {/* Below the form it would push the button out of a small phone's sight. */}
      {isFocused && <Snackbar within="center" />}
    </>
  );
}
