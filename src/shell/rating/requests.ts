/*
 * Posts one written feedback: the category goes into the path, and the body's three lists are sent
 * empty.
 */
import {apiPath, MakeRequest} from '@/runtime/net';

export const submitFeedback = (
  category: string,
  componentName: string,
  rating: number,
  comment: string,
) =>
  MakeRequest({
    method: 'post',
    changes: 'nobody sees',
    path: apiPath`/feedback/${category}/capture`,
    body: {component_name: componentName, rating, comment, urls: [], likes: [], dislikes: []},
  });
