import {StyleSheet, type ViewProps} from 'react-native';
import {Column, Row} from '@/ui/layout';
import {Text} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {type ImageField} from '../../shared/requests';

interface DraftGuidelinesProps extends ViewProps {
  list: ImageField[];
}

/** What pictures have to be like to pass the quality check. */
export const DraftGuidelines = ({list, ...rest}: DraftGuidelinesProps) => (
  <Column spacing={8} {...rest}>
    {list.map(({title, guidelines}, position) => (
      <Column key={position} spacing={8}>
        <Title>{title}</Title>
        {guidelines?.map(guideline => (
          <Column key={guideline.title}>
            <Title>{guideline.title}</Title>
            {guideline.default_value?.map(({value}, _index, {length}) => (
              <Row key={value} align="flex-start" spacing={8} style={length > 1 && styles.item}>
                {length > 1 && <Text>•</Text>}
                <Text style={styles.text}>{value}</Text>
              </Row>
            ))}
          </Column>
        ))}
      </Column>
    ))}
  </Column>
);

const Title = ({children}: {children?: string | null}) => (
  <Text role="heading" fontWeight="bold" color={OvColors.Black}>
    {children}
  </Text>
);

const styles = StyleSheet.create({item: {marginLeft: 8}, text: {flex: 1}});
