import {useState} from 'react';
import {openOutside} from '@/platform/linkOpener';
import {VideoOverlay} from '@/shell/webview/VideoOverlay';
import {Skeleton} from '@/ui/display';
import {useGetWidgetData} from '../../frame/useGetWidgetData';
import {Widget} from '../../frame/Widget';
import {WidgetBody} from '../../frame/WidgetBody';
import {WidgetHeader} from '../../frame/WidgetHeader';
import {homepageTracker, labels} from '../../targets';
import {GET_VIDEO_WIDGET} from './requests';
import {type LearningVideo} from './requests.types';
import {VideoGrid} from './VideoGrid';

/** Short lessons. Videos play over the dashboard, webinars open outside the app. */
export function TopLearningVideoWidget() {
  const [{widgetParsedData: widget, loading, error}, {retry}] = useGetWidgetData({
    query: GET_VIDEO_WIDGET,
    params: {widgetId: 'learning_videos'},
    parser: answer => answer.homepageWidget,
  });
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
    const params = {Video_title: title ?? '', Video_index: index};
    homepageTracker.target('', labels.VIDEO_WIDGET, params).click();
  };

  return (
    <Widget
      dataLoaded={videos.length > 0}
      loader={loading && <Skeleton rows={skeleton} />}
      error={error}
      onRefresh={retry}>
      <WidgetHeader title={widget?.title} icon={widget?.icon_url} />
      <WidgetBody>
        <VideoGrid videos={videos} onPress={open} />
      </WidgetBody>
      <VideoOverlay videoId={videoId} playing={isPlaying} onClose={() => setPlaying(false)} />
    </Widget>
  );
}

const video = {bars: [{width: 120, height: 64}, {width: 176}]};

const skeleton = [
  {bars: [{width: 24, height: 24, radius: 12}, {width: 146}]},
  {bars: []},
  video,
  video,
];
