import {type ReactNode} from 'react';
import {type StyleProp, View, type ViewStyle} from 'react-native';
import {Page} from '@/ui/page';
import {useCollapsingScroll} from '@/ui/tabs';

interface TabContentProps {
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** What a tab shows. The claim above makes room for it: beside an open keyboard there is little. */
export function TabContent({style, children}: TabContentProps) {
  const scroll = useCollapsingScroll();
  return (
    <Page.Scroll {...scroll} contentContainerStyle={[{padding: 0}, scroll?.contentContainerStyle]}>
      <View style={style}>{children}</View>
    </Page.Scroll>
  );
}
