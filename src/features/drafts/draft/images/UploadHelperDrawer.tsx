import {DottedDivider} from '@/ui/display';
import {remoteImage} from '@/ui/format';
import {Column} from '@/ui/layout';
import {DrawerContent, ImageRow} from '@/ui/overlays';
import {Button} from '@/ui/buttons';
import {Text} from '@/ui/text';
import {OvColors} from '@/ui/theme';

const picture = {uri: remoteImage('click-camera.png')};

const steps = [
  'Click on "Upload Photo button',
  'Adjust the camera to fit the square',
  'Click the image and re-size or scale',
  'When you are done, click on upload',
];

/** Shown once, before a seller's first photo. */
export const UploadHelperDrawer = ({onRead}: {onRead: () => void}) => (
  <DrawerContent title="How to upload correct images">
    <ImageRow source={picture} />
    <Column spacing={8}>
      {steps.map((text, index) => (
        <Column key={text}>
          <Text fontWeight="bold" color={OvColors.Black}>{`Step ${index + 1}`}</Text>
          <Text>{text}</Text>
        </Column>
      ))}
    </Column>
    <DottedDivider />
    <Button variant="text" onPress={onRead}>
      Ok! Got It
    </Button>
  </DrawerContent>
);
