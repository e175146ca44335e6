import {ChevronRight} from '../icons/glyphs';
import {SideBySide} from '../layout/SideBySide';
import {Text} from '../text/Text';
import {OvColors} from '../theme/colours';
import {CardItem} from './OrderCardLayout';

interface Fact {
  title?: string | null;
  value?: string | number | null;
  /** Leads to where the seller can change it. */
  onEdit?: () => void;
}

/** For the longest word of a title. */
const ROOM = 100;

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
      <SideBySide room={ROOM} flex={1} spacing={8}>
        <Text>{title}</Text>
        <Text selectable={!onEdit} color={OvColors.Black}>
          {value}
        </Text>
      </SideBySide>
      {onEdit && <ChevronRight size={24} color={OvColors.Gray5} />}
    </CardItem>
  ));
