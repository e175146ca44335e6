import {envConfig} from '@/runtime/config';
import {Button} from '@/ui/buttons';
import {DottedDivider} from '@/ui/display';
import {capitalizeSnakeCase, counted} from '@/ui/format';
import {DrawerContent, MessageRow} from '@/ui/overlays';
import {Text} from '@/ui/text';

interface VariantsInfoDrawerProps {
  vertical?: string | null;
  variantCount: number;
  onCancel: () => void;
}

/** Where a product with several variants can be worked on. */
export const VariantsInfoDrawer = ({vertical, variantCount, onCancel}: VariantsInfoDrawerProps) => (
  <DrawerContent title="Variants not available on Mobile">
    <Text fontWeight="500">{capitalizeSnakeCase(vertical)}</Text>
    <Text>{counted(variantCount, 'variant')}</Text>
    <MessageRow>
      Variants feature is currently not available on mobile. To view or create variants for your
      listings log on to <Text fontWeight="500">{envConfig.APP_HOST_SELLERS}</Text> on web.
    </MessageRow>
    <DottedDivider />
    <Button variant="text" onPress={onCancel}>
      Ok! Got It
    </Button>
  </DrawerContent>
);
