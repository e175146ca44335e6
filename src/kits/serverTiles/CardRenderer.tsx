import {type ReactNode} from 'react';
import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native';
import {Column} from '@/ui/layout';
import {ErrorBoundary} from '@/ui/overlays';
import {Card} from './Card';
import {type CardConfig} from './records';

interface CardRendererProps {
  cardData?: readonly CardConfig[];
  containerStyle?: StyleProp<ViewStyle>;
  ListFooterComponent?: ReactNode;
}

/** Cards as the server describes them, one below the other. Their screen scrolls them. */
export const CardRenderer = ({
  cardData = [],
  containerStyle,
  ListFooterComponent,
}: CardRendererProps) => (
  <Column style={[styles.list, containerStyle]}>
    {cardData.map(card => (
      <ErrorBoundary key={card.id}>{({error}) => !error && <Card {...card} />}</ErrorBoundary>
    ))}
    {ListFooterComponent}
  </Column>
);

const styles = StyleSheet.create({list: {margin: 10}});
