import {type ReactNode} from 'react';
import {StyleSheet} from 'react-native';
import {textMatch} from '@/kits/insightSearch';
import {useGQLQuery} from '@/runtime/graphql';
import {Photo} from '@/ui/display';
import {Row} from '@/ui/layout';
import {GET_SELECTION_RECOMMENDATIONS} from '../requests';
import {getFormattedImageUrl} from './getFormattedImageUrl';

/** How many pictures each vertical gets, by the number of verticals: five at most in all. */
const shares = [[5], [3, 2], [2, 2, 1]];

interface ImageContainerProps {
  verticals: readonly string[];
  insightType?: string | null;
}

/** Recommended products of up to three verticals. */
export const ImageContainer = ({verticals, insightType}: ImageContainerProps) => (
  <ImageStrip>
    {verticals.map((vertical, index) => (
      <VerticalImages
        key={vertical}
        vertical={vertical}
        insightType={insightType ?? 'best_seller_recommendation'}
        pageSize={shares[verticals.length - 1][index]}
      />
    ))}
  </ImageStrip>
);

interface VerticalImagesProps {
  vertical: string;
  insightType: string;
  pageSize: number;
}

function VerticalImages({vertical, insightType, pageSize}: VerticalImagesProps) {
  const [{data}] = useGQLQuery(GET_SELECTION_RECOMMENDATIONS, {
    variables: {
      filters: [textMatch('insight_sub_type', insightType), textMatch('vertical', vertical)],
      sort: {field_name: 'priority_score', order: 'DESC'},
      pageNumber: 0,
      pageSize,
    },
  });
  return data?.getSelectionRecommendations?.map(
    ({firstImageUrl}, index) =>
      firstImageUrl && (
        <Photo
          key={index}
          source={{uri: getFormattedImageUrl(firstImageUrl)}}
          style={styles.image}
        />
      ),
  );
}

const SIZE = 50;

const styles = StyleSheet.create({
  strip: {minHeight: SIZE, marginHorizontal: 12, marginBottom: 8},
  image: {width: SIZE, height: SIZE, borderRadius: 4, resizeMode: 'cover'},
});

/** The pictures' room, also while they are not known. */
export const ImageStrip = ({children}: {children?: ReactNode}) => (
  <Row spacing={2} style={styles.strip}>
    {children}
  </Row>
);
