/*
 * Draws the approval form from a questionnaire that useApplication loads, and lets the seller
 * submit it from the navbar. The hook owns the answers, the documents and the submission; the form
 * is passed down to ServerFields, while the documents travel by context to the inputs that need
 * them. Once submitted, the hook calls back and the screen steps away.
 */
import {type NavigationProp, type ParamListBase, useNavigation} from '@react-navigation/native';
import {StyleSheet} from 'react-native';
import {stepsBack} from '@/kits/listings';
import {type FieldInput, OptionsInput, ServerFields} from '@/kits/serverForm';
import {type ListingsScreens, type ScreenProps} from '@/routes';
import {withScreenTracking} from '@/runtime/analytics';
import {CheckIcon} from '@/ui/icons';
import {BackdropLoader} from '@/ui/overlays';
import {Page, stepBack, TitledPage} from '@/ui/page';
import {OvColors} from '@/ui/theme';
import {DocumentInput, DocumentsContext} from './DocumentInput';
import {tracker} from './targets';
import {useApplication} from './useApplication';

/**
 * Inputs this form supplies to ServerFields in place of, or besides, its own.
 */
const inputs: Record<string, FieldInput> = {
  BUTTON: DocumentInput,
  // Taking onChange out of the props lets the wrapper stand in for it: a missing value is passed
  // on as [{}], a list with one empty entry, and anything else goes through unchanged.
  OPTIONS: ({onChange, ...props}) => (
    <OptionsInput
      {...props}
      searchAbove={5}
      // What the seller takes back does not return to what the server holds.
      onChange={values => onChange(values ?? [{}])}
    />
  ),
};
const fileTracker = tracker.target('');

type Params = NonNullable<ListingsScreens['BrandApprovalForm']>;

/** Asks for the approval to sell in a vertical, or a brand there. */
function Application({vertical, brand, sourceid}: Params) {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  // How far to go back depends on where the seller came from; the page's own exit and the finish
  // after submitting share this number.
  const steps = stepsBack(sourceid);

  const finish = () => {
    // The submission may end after the seller has moved to another screen; stepping back then
    // would take them off that one.
    if (!navigation.isFocused()) return;
    tracker.back();
    stepBack(navigation, steps);
  };
  const {questionnaire, form, documents, isSubmitting, submit} = useApplication({
    vertical,
    brand,
    onSubmitted: finish,
  });

  return (
    <TitledPage
      title={`Apply for ${brand ? 'Brand' : 'Vertical'} approval`}
      variant="form"
      exit="cross"
      tracker={tracker}
      steps={steps}
      request={questionnaire}
      actions={
        questionnaire.data && (
          <Page.NavbarIcon aria-label="Submit" Icon={CheckIcon} onPress={submit} />
        )
      }
      style={styles.body}>
      <DocumentsContext value={documents}>
        <Page.Scroll contentContainerStyle={styles.questions}>
          <ServerFields form={form} inputs={inputs} fileTracker={fileTracker} />
        </Page.Scroll>
      </DocumentsContext>
      <BackdropLoader visible={isSubmitting} />
    </TitledPage>
  );
}

type Props = ScreenProps<ListingsScreens['BrandApprovalForm']>;

/** Answers never pass from one application to another. */
export default withScreenTracking(function ApplicationScreen({route: {params = {}}}: Props) {
  // A changed key makes React mount a fresh Application, dropping all its state. With vertical
  // "shoes" and no brand the key is "shoes undefined", which differs from "shoes acme".
  return <Application key={`${params.vertical} ${params.brand}`} {...params} />;
}, tracker);

const styles = StyleSheet.create({
  body: {backgroundColor: OvColors.White},
  questions: {paddingBottom: 100},
});
