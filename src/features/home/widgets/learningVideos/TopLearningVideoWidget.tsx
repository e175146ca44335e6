import {useState} from 'react';
import {openOutside} from '@/platform/linkOpener';
import {useGQLQuery} from '@/runtime/graphql';
import {VideoOverlay} from '@/shell/webview/VideoOverlay';
import {Widget} from '../../frame/Widget';
import {WidgetBody} from '../../frame/WidgetBody';
import {headerBars, WidgetHeader} from '../../frame/WidgetHeader';
import {labels, reportClick} from '../../targets';
import {GET_VIDEO_WIDGET} from './requests';
import {type LearningVideo} from './requests.types';
import {VideoGrid} from './VideoGrid';

/** Short lessons. Videos play over the dashboard, webinars open outside the app. */
export function TopLearningVideoWidget() {
  const [request, {fetch}] = useGQLQuery(GET_VIDEO_WIDGET, {
    variables: {widgetId: 'learning_videos'},
  });
  const widget = request.data?.homepageWidget;
  const [videoId, setVideoId] = useState('');
  const [isPlaying, setPlaying] = useState(false);
  const videos = widget?.data ?? [];

  const open = ({type, title, cta}: LearningVideo, index: number) => {
    const link = cta?.link;
    if (link && type === 'webinar') openOutside(link).catch(() => {});
    else if (link) {
      setVideoId(link);
      setPlaying(true);
    }
    reportClick(labels.VIDEO_WIDGET, {Video_title: title ?? '', Video_index: index});
  };

  return (
    <Widget
      dataLoaded={videos.length > 0}
      requests={[request]}
      onRefresh={fetch}
      skeleton={skeleton}>
      <WidgetHeader title={widget?.title} icon={widget?.icon_url} />
      <WidgetBody>
        <VideoGrid videos={videos} onPress={open} />
      </WidgetBody>
      <VideoOverlay videoId={videoId} playing={isPlaying} onClose={() => setPlaying(false)} />
    </Widget>
  );
}

const video = {bars: [{width: 120, height: 64}, {width: 176}]};

const skeleton = [...headerBars, video, video];
