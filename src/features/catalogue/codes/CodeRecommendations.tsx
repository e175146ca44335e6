import {StyleSheet, View} from 'react-native';
import {type PageTracker} from '@/runtime/analytics';
import {type Loaded} from '@/runtime/net';
import {Button} from '@/ui/buttons';
import {CardLayout, StateMessage} from '@/ui/display';
import {Flex, Row, Touchable} from '@/ui/layout';
import {Page, TitledPage} from '@/ui/page';
import {Text} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {type TaxationCode} from './requests';

interface CodeRecommendationsProps {
  title: string;
  /** What the codes are called. */
  kind: string;
  tracker: PageTracker;
  codes: Loaded<TaxationCode[]>;
  /** What a press on a code does. */
  action?: {label: string; onPress: (code: string) => void};
}

/** The codes for taxes that suit a product or a seller. */
export const CodeRecommendations = ({
  title,
  kind,
  tracker,
  codes: {loading, data, error, reload},
  action,
}: CodeRecommendationsProps) => (
  <TitledPage title={title} tracker={tracker}>
    <Page.Body loading={loading}>
      <Page.Scroll contentContainerStyle={styles.list}>
        {error ? (
          <StateMessage title={error.message || 'Something went wrong! Please try again.'}>
            <Button variant="text" onPress={reload}>
              RETRY
            </Button>
          </StateMessage>
        ) : data?.length ? (
          data.map(({code, description}) => {
            const card = (
              <CardLayout>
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
              </CardLayout>
            );
            return action ? (
              <Touchable
                key={code}
                aria-label={`${action.label} ${code}`}
                onPress={() => action.onPress(code)}>
                {card}
              </Touchable>
            ) : (
              <View key={code}>{card}</View>
            );
          })
        ) : (
          <StateMessage title="No Recommendations" />
        )}
      </Page.Scroll>
    </Page.Body>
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
