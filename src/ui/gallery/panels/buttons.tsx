/*
 * Draws the kit's three button components in their various states. Variants and colours are
 * crossed, which gives six samples of three buttons each, while sizes, icons and full width have
 * samples of their own. Nothing here holds state and no button is given a press handler, so this
 * panel shows looks and not behaviour.
 */
import {View} from 'react-native';
import {Button} from '../../buttons/Button';
import {FloatingButton} from '../../buttons/FloatingButton';
import {SimpleButton} from '../../buttons/SimpleButton';
import {AddIcon, ChevronRight, DownloadIcon} from '../../icons/glyphs';
import {Text} from '../../text/Text';
import {OvColors} from '../../theme/colours';
import {Sample} from '../Sample';

/**
 * as const keeps the literal types of these lists; widened to string, the entries would not fit
 * props that accept only certain names.
 */
const variants = ['contained', 'outline', 'text'] as const;
/**
 * Each colour is drawn for each variant, and the two names joined, such as outlineprimary, make a
 * key that is unique among the six samples.
 */
const colors = ['primary', 'secondary'] as const;
const sizes = ['sm', 'md', 'lg'] as const;

/**
 * flatMap turns the two samples of each variant into one flat list. The FloatingButton stands in a
 * box with a set height of 80, so its sample keeps that room however the button places itself.
 */
export const ButtonsPanel = () => (
  <>
    {variants.flatMap(variant =>
      colors.map(color => (
        <Sample
          key={variant + color}
          title={`Button ${variant}, ${color}: usual, disabled, loading`}
          inRow>
          <Button variant={variant} color={color}>
            Create label
          </Button>
          <Button variant={variant} color={color} disabled>
            Create label
          </Button>
          <Button variant={variant} color={color} loading>
            Create label
          </Button>
        </Sample>
      )),
    )}
    <Sample title="Sizes" inRow>
      {sizes.map(size => (
        <Button key={size} size={size}>
          {size}
        </Button>
      ))}
    </Sample>
    <Sample title="With icons" inRow>
      <Button LeftIcon={<DownloadIcon size={20} />}>Download</Button>
      <Button variant="outline" RightIcon={<ChevronRight size={20} color={OvColors.Blue} />}>
        Next
      </Button>
    </Sample>
    <Sample title="Full width">
      <Button fullWidth>Dispatch 24 orders</Button>
    </Sample>
    <Sample title="SimpleButton: primary, secondary, transparent, outline, disabled" inRow>
      <SimpleButton title="Primary" primary />
      <SimpleButton title="Secondary" secondary />
      <SimpleButton title="Transparent" secondary transparent />
      <SimpleButton title="Outline" variant="outline" />
      <SimpleButton title="Disabled" disabled />
    </Sample>
    <Sample title="SimpleButton, full width">
      <SimpleButton title="Retry" fullWidth />
    </Sample>
    <Sample title="FloatingButton">
      <View style={{height: 80}}>
        <FloatingButton>
          <AddIcon color={OvColors.White} />
          <Text color={OvColors.White}>Add Listing</Text>
        </FloatingButton>
      </View>
    </Sample>
  </>
);
