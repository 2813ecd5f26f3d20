using System;
using map;
using zorva.vessa.ui;

namespace data;

// Its picture, and the marks around it while it is being placed.
public partial class KukakuData
{
	/// <summary>Draws it as it would stand.</summary>
	/// <param name="frame">Of its building.</param>
	/// <param name="ground_model">What lies under it; may be null.</param>
	/// <param name="sample_model">The tent on it; may be null.</param>
	public void Draw(Graphics g, int x, int y, int frame, GameMap map, ChipModel ground_model, ChipModel sample_model) =>
		throw new NotImplementedException();

	/// <param name="scale">In percent.</param>
	/// <inheritdoc cref="Draw(Graphics, int, int, int, GameMap, ChipModel, ChipModel)"/>
	public void Draw(Graphics g, int x, int y, GameMap map, int scale, ChipModel ground_model, ChipModel sample_model) =>
		throw new NotImplementedException();

	/// <summary>Marks the cells whose facilities please the guests of a site: marks that draw together.</summary>
	/// <param name="xii">Its last cell.</param>
	/// <param name="yii">Its last cell.</param>
	public void DrawMapChipRange(
		Graphics g, int xii, int yii, int height, bool blue, int kukaku_width, int kukaku_height, int kukaku_range) =>
		throw new NotImplementedException();

	/// <summary>The same with marks that spread from the corners.</summary>
	/// <inheritdoc cref="DrawMapChipRange"/>
	public void DrawMapChipRange2(
		Graphics g, int xii, int yii, int height, bool blue, int kukaku_width, int kukaku_height, int kukaku_range) =>
		throw new NotImplementedException();

	/// <summary>Marks how far from a site a way may begin.</summary>
	/// <param name="xii">Its last cell.</param>
	/// <param name="yii">Its last cell.</param>
	public static void DrawWalkRange(Graphics g, int xii, int yii, int height, int kukaku_width, int kukaku_height, int kukaku_range) =>
		throw new NotImplementedException();
}
