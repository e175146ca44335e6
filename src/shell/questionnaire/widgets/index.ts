import {type ComponentType} from 'react';
import {AnswerButtons} from './AnswerButtons';
import {type AnswerWidgetProps} from './AnswerWidgetProps';
import {Comment} from './CommentBox';
import {SmileyRating, StarRating} from './ratings';
import {CheckBoxRadioSelector, CheckBoxSelector, OptionSelector} from './selectors';

/** What a question is answered with, by its option type. The server may know types that we don't. */
export const answerWidgets: Record<string, ComponentType<AnswerWidgetProps> | undefined> = {
  BUTTON: AnswerButtons,
  NUMBER: AnswerButtons,
  TEXT: Comment,
  STAR: StarRating,
  SMILEY: SmileyRating,
  CHECKBOX: CheckBoxSelector,
  CHECKBOXWITHTEXT: CheckBoxSelector,
  OPTIONS: OptionSelector,
  OPTIONSWITHTEXT: OptionSelector,
  CHECKBOXORRADIO: CheckBoxRadioSelector,
  CHECKBOXWITHTEXTORRADIO: CheckBoxRadioSelector,
};
