import {useEffect, useEffectEvent, useState} from 'react';
import {StyleSheet} from 'react-native';
import {type RequestError, serverWords, useAction, useLostAnswer, useRequest} from '@/runtime/net';
import {ModalWithWebView} from '@/shell/webview';
import {Row} from '@/ui/layout';
import {Dialog, OverlayWrapper, snackbar} from '@/ui/overlays';
import {PressableText, Text} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {fetchCheckTnCAccepted, submitTnCAccepted} from './requests';
import {targets, tracker} from './targets';

const {TnC} = targets;

const NOT_CHECKED = 'Failed to check Terms and Conditions. Please retry';

const tellProblem = (text: string, error: RequestError, retry: () => void) =>
  snackbar.show({
    text: serverWords(error, text),
    error,
    duration: 'medium',
    action: {title: 'RETRY', onPress: retry},
  });

/** The terms of advertising, which have to be accepted once. The screen draws `popup`. */
export function useTerms() {
  const [terms, {fetch, setState}] = useRequest(fetchCheckTnCAccepted);
  const acceptance = useAction(submitTnCAccepted);
  const [shown, setShown] = useState<'question' | 'page' | null>(null);

  const check = async () => {
    const {data, error} = await fetch();
    if (error === 'CANCELLED') return;
    if (error) {
      tellProblem(NOT_CHECKED, error, () => void check());
    } else if (!data?.accepted) {
      tracker.target(TnC.Viewed).plain();
      setShown('question');
    }
  };
  const accept = async () => {
    const result = await acceptance.run();
    if (!result) return;
    const {error} = result;
    if (error) {
      tracker.target(TnC.Accept).failure();
      const text = 'Something went wrong. Please Accept the Terms and Conditions later';
      return tellProblem(text, error, () => void accept());
    }
    tracker.target(TnC.Accept).success();
    setState({data: {...terms.data, accepted: true}});
    await check();
  };

  const begin = useEffectEvent(() => void check());
  useEffect(() => begin(), []);
  useLostAnswer(terms.error?.isLost, check);

  const answer = (target: string) => {
    tracker.target(target).click();
    setShown(null);
  };
  const popup = (
    <>
      <OverlayWrapper
        visible={shown === 'question'}
        containerStyle={styles.box}
        onDismiss={() => {
          tracker.target(TnC.Closed).plain();
          setShown(null);
        }}>
        <Dialog.Title>Terms and Conditions</Dialog.Title>
        <Row wrap="wrap">
          <Text>I have read & accepted the </Text>
          <PressableText
            role="link"
            color={OvColors.Blue}
            hitSlop={12}
            onPress={() => {
              tracker.target(TnC.Terms).click();
              if (terms.data?.tnc) setShown('page');
            }}>
            Terms & Conditions
          </PressableText>
        </Row>
        <Dialog.Buttons
          buttons={[
            {title: 'SKIP', onPress: () => answer(TnC.Skip)},
            {
              title: 'ACCEPT',
              onPress() {
                answer(TnC.Accept);
                void accept();
              },
            },
          ]}
        />
      </OverlayWrapper>
      {terms.data?.tnc && (
        <ModalWithWebView
          visible={shown === 'page'}
          headerTitle="Terms and Conditions"
          source={{uri: terms.data.tnc}}
          onDismiss={() => setShown('question')}
        />
      )}
    </>
  );
  const isAccepted = terms.data?.accepted === true;
  return {
    isAccepted,
    loading: (terms.loading && !isAccepted) || acceptance.busy,
    /** What keeps the seller from going on, and the way to mend it. */
    hint: terms.error
      ? NOT_CHECKED
      : 'Please accept Terms and Conditions for creating an Ads Campaign',
    ask: () => (terms.error ? void check() : setShown('question')),
    popup,
  };
}

const styles = StyleSheet.create({
  box: {gap: 16, margin: 24, padding: 24, borderRadius: 12, backgroundColor: OvColors.White},
});
