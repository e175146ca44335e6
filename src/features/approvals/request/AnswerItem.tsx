import {StyleSheet, View} from 'react-native';
import {type SchemaField} from '@/kits/serverForm';
import {getBaseURL} from '@/runtime/net';
import {SessionImage} from '@/ui/thumbnails';
import {LinkText, Text, TextType} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {documentPath, openDocument} from './documents';

/** One answer of an application, and what the reviewer says about it. */
export function AnswerItem({answer}: {answer: SchemaField}) {
  const {type, title, default_value, errors} = answer;
  const values = (default_value ?? []).map(({value}) => String(value ?? ''));
  return (
    <View style={styles.answer}>
      <Text type={TextType.CAPTION}>{title}</Text>
      {type === 'TEXTFIELD' || type === 'OPTIONS'
        ? values.map((value, position) => <Text key={position}>{value}</Text>)
        : null}
      {type === 'BUTTON' ? <Documents title={title ?? ''} ids={values.filter(Boolean)} /> : null}
      {errors?.map(({message}) => (
        <Text key={message} type={TextType.ERROR}>
          {message}
        </Text>
      ))}
    </View>
  );
}

const Documents = ({title, ids}: {title: string; ids: string[]}) =>
  title === 'Brand Logo' && ids.length ? (
    <SessionImage
      url={`${getBaseURL()}/${documentPath(ids[0])}`}
      resizeMode="contain"
      aria-label={title}
      style={styles.logo}
    />
  ) : (
    ids.map(id => (
      <LinkText key={id} aria-label={`Download ${title}`} onPress={() => void openDocument(id)}>
        Download
      </LinkText>
    ))
  );

const styles = StyleSheet.create({
  answer: {paddingHorizontal: 12, gap: 4},
  logo: {
    width: 80,
    height: 80,
    borderWidth: 1,
    borderColor: OvColors.Gray2,
    borderRadius: 8,
  },
});
