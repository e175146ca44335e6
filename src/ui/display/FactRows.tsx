import {ChevronRight} from '../icons/glyphs';
import {Flex} from '../layout/Row';
import {Text} from '../text/Text';
import {OvColors} from '../theme/colours';
import {CardItem} from './OrderCardLayout';

interface Fact {
  title?: string | null;
  value?: string | number | null;
  /** Leads to where the seller can change it. */
  onEdit?: () => void;
}

/** What there is to know, a row of the card for each thing. */
export const FactRows = ({facts}: {facts: readonly Fact[]}) =>
  facts.map(({title, value, onEdit}, index) => (
    <CardItem
      key={index}
      align="flex-start"
      spacing={8}
      isLast={index === facts.length - 1}
      accessibilityLabel={onEdit && `${title}, ${value}, edit`}
      onPress={onEdit}>
      <Flex>
        <Text>{title}</Text>
      </Flex>
      <Flex>
        <Text selectable={!onEdit} color={OvColors.Black}>
          {value}
        </Text>
      </Flex>
      {onEdit && <ChevronRight size={24} color={OvColors.Gray5} />}
    </CardItem>
  ));
