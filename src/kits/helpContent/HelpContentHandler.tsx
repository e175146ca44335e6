import {type ComponentProps} from 'react';
import {useHasBottomTabs} from '@/runtime/remote';
import {createIcon, InfoIcon} from '@/ui/icons';
import {Page} from '@/ui/page';

const CustomInfoIcon = createIcon('CustomInfoIcon', {
  path: 'M8 1.5a6.5 6.5 0 1 0 0 13 6.5 6.5 0 0 0 0-13zm0 12a5.5 5.5 0 1 1 0-11 5.5 5.5 0 0 1 0 11zM7.5 7h1v4h-1zm0-2h1v1h-1z',
  viewBox: '0 0 16 16',
  size: 20,
  fill: ({grey, color}) => grey || color || 'white',
});

interface HelpContentHandlerProps extends Omit<
  ComponentProps<typeof Page.NavbarIcon>,
  'Icon' | 'onPress'
> {
  openModal: () => void;
}

/** The bar's way to `ModalWithHelpContent`. */
export function HelpContentHandler({openModal, ...rest}: HelpContentHandlerProps) {
  const hasBottomTabs = useHasBottomTabs();
  return (
    <Page.NavbarIcon
      accessibilityLabel="Help"
      {...rest}
      Icon={hasBottomTabs ? CustomInfoIcon : InfoIcon}
      onPress={openModal}
    />
  );
}
