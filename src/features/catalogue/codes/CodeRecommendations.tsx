import {type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {type PageTracker} from '@/runtime/analytics';
import {type Loaded} from '@/runtime/net';
import {CardLayout, StateMessage} from '@/ui/display';
import {Flex, Row, WithPress} from '@/ui/layout';
import {Page, TitledPage} from '@/ui/page';
import {Text} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {type TaxationCode} from './requests';

const CodeCard = WithPress(CardLayout, () => ({feedback: 'ripple'}));

interface CodeRecommendationsProps {
  title: string;
  /** What the codes are called. */
  kind: string;
  tracker: PageTracker;
  codes: Loaded<TaxationCode[]>;
  /** Tells why there are none; without it the page's usual dialog says that they can't be had. */
  failure?: ReactNode;
  /** What a press on a code does. */
  action?: {label: string; onPress: (code: string) => void};
}

/** The codes for taxes that suit a product or a seller. */
export const CodeRecommendations = ({
  title,
  kind,
  tracker,
  codes,
  failure,
  action,
}: CodeRecommendationsProps) => (
  <TitledPage title={title} tracker={tracker} request={failure ? undefined : codes}>
    <Page.Scroll contentContainerStyle={styles.list}>
      {failure ||
        (codes.data?.length ? (
          codes.data.map(({code, description}) => (
            <CodeCard
              key={code}
              aria-label={action && `${action.label} ${code}`}
              onPress={action && (() => action.onPress(code))}>
              <Row>
                <Flex>
                  <Text selectable={!action} color={OvColors.Black}>{`${kind}: ${code}`}</Text>
                </Flex>
                {action ? (
                  <View style={styles.action}>
                    <Text color={OvColors.Blue}>{action.label}</Text>
                  </View>
                ) : null}
              </Row>
              <Text>{description}</Text>
            </CodeCard>
          ))
        ) : (
          <StateMessage title="No Recommendations" />
        ))}
    </Page.Scroll>
  </TitledPage>
);

const styles = StyleSheet.create({
  list: {gap: 4},
  action: {
    paddingHorizontal: 8,
    borderWidth: 2,
    borderRadius: 4,
    borderColor: OvColors.Blue,
  },
});
