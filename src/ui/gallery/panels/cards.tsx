/*
 * Draws the kit's cards and its expandable list with made-up content. The cards are static, while
 * the expandable items are steered by ListHandler, which passes isExpanded and onExpand to its
 * child function. Each item asks by its index whether it is open and reports back with the same
 * index, so the items need no state from this panel.
 */
import {Animated} from 'react-native';
import {rupees} from '@/ui/format';
import {Card, CardLayout} from '../../display/Card';
import {Expandable} from '../../display/Expandable';
import {ListingCardContent, ListingCardText, ListingsCard, TopBar} from '../../display/ListingCard';
import {ISSUE_STATUS, StatusBadge} from '../../display/StatusBadge';
import {ChevronUpIcon} from '../../icons/glyphs';
import {Row} from '../../layout/Row';
import {Text} from '../../text/Text';
import {Sample} from '../Sample';

/**
 * An SVG written into the code, so the picture needs no network. Its mark-up is percent-encoded:
 * %3C and %3E are the angle brackets, and %23 is the # of the colour, which would otherwise begin
 * a fragment and cut the picture short.
 */
const picture =
  "data:image/svg+xml,%3Csvg xmlns='http://www.w3.org/2000/svg' viewBox='0 0 4 4'%3E%3Cpath fill='%23f5a623' d='M0 0h4v4H0z'/%3E%3Ccircle fill='white' cx='2' cy='2' r='1'/%3E%3C/svg%3E";
/**
 * Some 90 characters, to see what a card does with a title that is too long for one line on a
 * phone.
 */
const longTitle =
  'Nandi hand-block printed cotton kurta for men, regular fit, mandarin collar, indigo, size XL';

/**
 * The second ListingsCard has no top bar, picture or title, which shows the content with a text
 * alone. initialExpand names index 0, so Fees begins open and Taxes closed. The icon also hands
 * its style to a child function; that style goes on an Animated.View, which can follow animated
 * values where a plain View can't.
 */
export const CardsPanel = () => (
  <>
    <Sample title="CardLayout">
      <CardLayout>
        <Text>Next payment</Text>
        <Text fontWeight="700">{rupees(24518.4)}</Text>
      </CardLayout>
    </Sample>
    <Sample title="ListingsCard with a picture and a long title, and without either">
      <ListingsCard>
        <TopBar
          primaryComponent={<StatusBadge type={ISSUE_STATUS.SUCCESS}>Active</StatusBadge>}
          secondaryComponent={<Text>12 in stock</Text>}
        />
        <ListingCardContent imageUrl={picture} title={longTitle} imageCaption={<Text>XL</Text>}>
          <ListingCardText>SKU NK-204-XL</ListingCardText>
          <Text>{rupees(1499)}</Text>
        </ListingCardContent>
      </ListingsCard>
      <ListingsCard>
        <ListingCardContent>
          <ListingCardText>SKU NK-204-XL</ListingCardText>
        </ListingCardContent>
      </ListingsCard>
    </Sample>
    <Sample title="Card">
      <Card>
        <Card.Header>
          <Text>Order 4170</Text>
          <Text>2 March</Text>
        </Card.Header>
        <Card.Footer>
          <Text>Ship by tomorrow</Text>
        </Card.Footer>
      </Card>
    </Sample>
    <Sample title="Expandable, in a list with one open item">
      <Expandable.ListHandler type="SINGLE" initialExpand={[0]}>
        {({isExpanded, onExpand}) =>
          ['Fees', 'Taxes'].map((title, index) => (
            <Expandable
              key={title}
              shouldExpand={isExpanded(index)}
              onExpand={() => onExpand(index)}>
              <Expandable.Header>
                <Row justify="space-between">
                  <Text>{title}</Text>
                  <Expandable.Icon expanded={isExpanded(index)}>
                    {({rotatingStyle}) => (
                      <Animated.View style={rotatingStyle}>
                        <ChevronUpIcon />
                      </Animated.View>
                    )}
                  </Expandable.Icon>
                </Row>
              </Expandable.Header>
              <Expandable.Body>
                <Text>{rupees(120)}</Text>
              </Expandable.Body>
            </Expandable>
          ))
        }
      </Expandable.ListHandler>
    </Sample>
  </>
);
