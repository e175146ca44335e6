import {useRef} from 'react';
import {
  type LayoutRectangle,
  type ScrollView,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
} from 'react-native';
import {getSteps, Stepper} from '@/kits/addListing';
import {ServerFields, useTaxLinks} from '@/kits/serverForm';
import {NumberBadge} from '@/ui/display';
import {Row} from '@/ui/layout';
import {
  type SectionLabel,
  ScrollableTabView,
  ScrollableTabViewSection,
  TAB_STRIP_HEIGHT,
} from '@/ui/tabs';
import {Text} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {TutorialView} from '@/ui/tutorial';
import {ErrorBox} from './ErrorBox';
import {ProductImages} from './images/ProductImages';
import {tutorialSteps} from './tutorialSteps';
import {type Draft} from './useDraft';
import {useUploadHelp} from './useUploadHelp';

interface DraftTabsProps {
  draft: Draft;
  draftId: string;
  /** Shows how far the seller is on the way to a new listing. */
  hasSteps: boolean;
  initialActiveIndex?: number;
}

/** All that the marketplace wants to know of the product, a tab for each kind of it. */
export function DraftTabs({draft, draftId, hasSteps, initialActiveIndex}: DraftTabsProps) {
  const {request, tabs, form, images, globalErrors, summary} = draft;
  const {hsn} = useTaxLinks({vertical: summary.vertical}, form);
  const page = useRef<ScrollView>(null);
  const places = useRef<{images?: LayoutRectangle; guidelines?: LayoutRectangle}>({});
  useUploadHelp();

  const showGuidelines = () => {
    const {images: tab, guidelines} = places.current;
    if (tab && guidelines) page.current?.scrollTo({y: tab.y + guidelines.y - TAB_STRIP_HEIGHT});
  };
  return (
    <ScrollableTabView
      ref={page}
      mountHeaderAt={1}
      headerStyle={styles.strip}
      initialActiveIndex={initialActiveIndex}
      keyboardShouldPersistTaps="handled">
      <View>
        <ErrorBox title="Errors:" errors={globalErrors} style={styles.errors} />
        {hasSteps && <Stepper steps={getSteps(summary)} selectedIndex={2} />}
      </View>
      {tabs.map(({key, title, errorCount, fields}) => {
        const tabLabel: SectionLabel = ({styles: {tabLabel}}) => (
          <TabLabel title={title} errorCount={errorCount} style={tabLabel} />
        );
        return key === 'IMAGE_ATTRIBUTES' ? (
          <ScrollableTabViewSection
            key={key}
            tabLabel={tabLabel}
            onLayout={({nativeEvent}) => void (places.current.images = nativeEvent.layout)}>
            <TutorialView {...tutorialSteps.addPhoto}>
              <ProductImages
                images={images}
                draftId={draftId}
                // A list of drafts may write it in another way.
                vertical={request.data?.server_data?.vertical ?? summary.vertical}
                onShowGuidelines={showGuidelines}
                onGuidelinesLayout={({nativeEvent}) =>
                  void (places.current.guidelines = nativeEvent.layout)
                }
              />
            </TutorialView>
          </ScrollableTabViewSection>
        ) : (
          <ScrollableTabViewSection key={key} tabLabel={tabLabel} style={styles.fields}>
            <ServerFields form={form} fields={fields} links={{hsn}} marksMandatory />
          </ScrollableTabViewSection>
        );
      })}
    </ScrollableTabView>
  );
}

interface TabLabelProps {
  title: string;
  errorCount: number;
  style: StyleProp<TextStyle>;
}

const TabLabel = ({title, errorCount, style}: TabLabelProps) => (
  <Row spacing={4}>
    <Text style={style}>{title}</Text>
    {errorCount > 0 && (
      <NumberBadge type="warn" style={styles.badge}>
        {errorCount}
      </NumberBadge>
    )}
  </Row>
);

const styles = StyleSheet.create({
  strip: {borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: OvColors.GrayBottomBorder},
  errors: {margin: 12},
  fields: {padding: 12},
  badge: {borderRadius: 2, paddingHorizontal: 4, paddingVertical: 0},
});
