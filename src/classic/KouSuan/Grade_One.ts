/*
 * Draws one row of the grade list, where `init_Data` writes the name and marks the row if its
 * grade is the current one.
 */
import { ink, tint } from '../../art/drawing/palette';
import { drawing, rect } from '../../art/drawing/shapes';
import { component, label, node, pictureNode, prefab } from '../../engine';
import { Scene_Base } from '../../store/base/Scene_Base';
import { type Grade, KouSuan_Data } from './KouSuan_Data';

export const gradeSize = [400, 88] as const;
const [width, height] = gradeSize;

/** One grade of the drop-down list. */
export class Grade_One extends Scene_Base {
  override _sceneName = 'Grade_One';
  _Grade_Data?: Grade;

  /**
   * Without a grade the row stays as it was. The mark is worked out here alone, so it needs
   * another call after the current grade changes.
   */
  init_Data(grade?: Grade): void {
    if (!grade) return;
    this._Grade_Data = grade;
    this.set_Label(this._view.lbl_Grade, grade.name);
    this._view.grade_Selected_Bg.active = grade.id === KouSuan_Data.Instance._Cur_Grade_Data?.id;
  }
}

/**
 * Inset from the row's edges: 400 x 88 leaves a mark of 384 x 80.
 */
const chosen = () =>
  drawing('chosen grade', [0, 0, width, height], () => rect(8, 4, width - 16, height - 8, 24, tint.sun), 0);

export const gradePrefab = prefab('Grade_One', () =>
  node('Grade_One', { size: gradeSize }, [
    component(Grade_One),
    pictureNode('grade_Selected_Bg', chosen(), { active: false }),
    node('lbl_Grade', {}, [label('', 42, { color: ink })]),
  ]),
);
