import {type ReactNode} from 'react';
import {ScrollView, StyleSheet} from 'react-native';
import {Page} from '@/ui/page';
import {type Theme, useTheme} from '@/ui/theme';

/** The frame of the logged-out screens. A touch beside their controls puts the keyboard away. */
export function LoginPage({children}: {children: ReactNode}) {
  const [{style}] = useTheme(styles);
  return (
    <Page>
      <Page.Body>
        <ScrollView
          keyboardShouldPersistTaps="handled"
          style={style.page}
          contentContainerStyle={style.content}>
          {children}
        </ScrollView>
      </Page.Body>
    </Page>
  );
}

const styles = ({container}: Theme) =>
  StyleSheet.create({
    page: {backgroundColor: container.lightBackground},
    content: {flexGrow: 1, padding: 24},
  });
