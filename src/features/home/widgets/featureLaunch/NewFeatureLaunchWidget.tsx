import {StyleSheet} from 'react-native';
import {useGQLQuery} from '@/runtime/graphql';
import {openURL} from '@/runtime/links';
import {Photo} from '@/ui/display';
import {Row, Touchable} from '@/ui/layout';
import {Text} from '@/ui/text';
import {type Theme, useTheme} from '@/ui/theme';
import {Carousel} from '../../carousel/Carousel';
import {Widget} from '../../frame/Widget';
import {headerBars, WidgetHeader} from '../../frame/WidgetHeader';
import {GET_FEATURE_LAUNCH_WIDGET} from './requests';

/** What is new in the app and in the marketplace. */
export function NewFeatureLaunchWidget() {
  const [{style}] = useTheme(styles);
  const [request] = useGQLQuery(GET_FEATURE_LAUNCH_WIDGET);
  const news = request.data?.featureLaunchData;
  const launches = news?.data ?? [];
  return (
    <Widget dataLoaded={launches.length > 0} requests={[request]} skeleton={skeleton}>
      <WidgetHeader title={news?.title} icon={news?.icon_url} />
      <Carousel
        hasLoneDot
        data={launches}
        renderItem={({title, image_url, cta}, index) => (
          <Touchable onPress={() => openURL(cta?.link)} style={style.slide}>
            <Row justify="space-between" spacing={12}>
              <Text fontWeight="600" style={style.title}>
                {title}
              </Text>
              {cta?.title && (
                <Text fontWeight="500" style={style.button}>
                  {cta.title}
                </Text>
              )}
            </Row>
            <Photo
              source={{uri: image_url?.[0]}}
              accessibilityLabel={`Feature launch ${index}`}
              resizeMode="cover"
              style={style.picture}
            />
          </Touchable>
        )}
      />
    </Widget>
  );
}

const skeleton = [
  ...headerBars,
  {justify: 'space-between', bars: [{width: 170}, {width: 90, height: 36}]},
  {bars: [{width: 330, height: 144}]},
] as const;

const styles = ({core, input}: Theme) =>
  StyleSheet.create({
    slide: {gap: 12, paddingHorizontal: 16, paddingTop: 12, paddingBottom: 32},
    title: {maxWidth: '60%'},
    button: {
      minWidth: 80,
      paddingHorizontal: 8,
      paddingVertical: 5,
      borderRadius: 6,
      overflow: 'hidden',
      textAlign: 'center',
      color: core.primary,
      backgroundColor: input.primaryDisabled,
    },
    picture: {
      width: '100%',
      height: 130,
      borderWidth: 1,
      borderRadius: 8,
      borderColor: input.borderDark,
    },
  });
