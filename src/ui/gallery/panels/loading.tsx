/*
 * Shows what stands in for content while it loads, and the dividers between pieces of content.
 * Everything is fixed: the progress stays at 0.45 and nothing ever finishes loading.
 */
import {DividerComponent, DottedDivider, ThinDivider} from '../../display/dividers';
import {Loader} from '../../display/Loader';
import {AvatarLoader, TextLoader} from '../../display/placeholders';
import {ProgressBar} from '../../display/ProgressBar';
import {Skeleton} from '../../display/Skeleton';
import {Row} from '../../layout/Row';
import {Text} from '../../text/Text';
import {Sample} from '../Sample';

/**
 * The middle skeleton row has no bars, which covers the empty case between two filled rows. The
 * upright divider has no length of its own here: it sits in a Row with a height of 48 and
 * align="stretch", and without its wrapper.
 */
export const LoadingPanel = () => (
  <>
    <Sample title="Loader">
      <Loader />
    </Sample>
    <Sample title="AvatarLoader, TextLoader: usual, 30 characters" inRow>
      <AvatarLoader />
      <TextLoader />
      <TextLoader chars={30} />
    </Sample>
    <Sample title="ProgressBar">
      <ProgressBar progress={0.45} />
    </Sample>
    <Sample title="Skeleton of a card">
      <Skeleton
        rows={[
          {bars: [{width: 24, height: 24, radius: 12}, {width: 146}]},
          {bars: []},
          {bars: [{width: 280}]},
        ]}
      />
    </Sample>
    <Sample title="Dividers: thin, usual, dotted, dotted upright">
      <ThinDivider />
      <Text>Ordered</Text>
      <DividerComponent />
      <Text>Shipped</Text>
      <DottedDivider color="#607080" />
      <Text>Delivered</Text>
      <Row align="stretch" spacing={8} style={{height: 48}}>
        <Text>From</Text>
        <DottedDivider orientation="vertical" color="#607080" addWrapper={false} />
        <Text>To</Text>
      </Row>
    </Sample>
  </>
);
