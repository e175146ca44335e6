import {useState} from 'react';
import {View} from 'react-native';
import {Flex, Row} from '@/ui/layout';
import {Text, TextType} from '@/ui/text';
import {ActionPill} from './ActionPill';

interface ListingErrorsProps {
  errors: string[];
  /** One line, for lists. */
  summary: boolean;
}

/** What is wrong with a listing: the first thing in view, the others behind a pill. */
export function ListingErrors({errors: [first, ...others], summary}: ListingErrorsProps) {
  const [expanded, setExpanded] = useState(false);
  const hasMore = others.length > 0;
  const more = `${others.length} MORE`;
  if (summary) {
    return (
      <Row spacing={8}>
        <Flex>
          <Text type={TextType.ERROR} numberOfLines={1}>
            {first}
          </Text>
        </Flex>
        {hasMore && <ActionPill>{more}</ActionPill>}
      </Row>
    );
  }
  return (
    <View style={{gap: 8}}>
      <Text type={TextType.ERROR} numberOfLines={2}>
        {first}
      </Text>
      {expanded &&
        others.map((error, index) => (
          <Text key={index} type={TextType.ERROR}>
            {error}
          </Text>
        ))}
      {hasMore && (
        <Row>
          <ActionPill aria-expanded={expanded} hitSlop={6} onPress={() => setExpanded(!expanded)}>
            {expanded ? 'SHOW LESS' : more}
          </ActionPill>
        </Row>
      )}
    </View>
  );
}
