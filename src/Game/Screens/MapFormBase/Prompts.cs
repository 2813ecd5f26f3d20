using System;
using System.Globalization;
using data;
using map;
using ui;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace form;

// The bar below the map says what the player can do, and what it costs.
public partial class MapFormBase
{
	protected const string NOT_THERE = "そこには設置できません";
	private const string TIMES_THE_PRICE = "値段が<0>倍です！";

	/// <summary>What is to be put where, and the text that says so.</summary>
	private (ChipModel Model, int Xi, int Yi, string Text) address_;

	/// <summary>Does the bar have something to say? Whoever only looks on with a finger sees more of the map without it.</summary>
	private bool HasBottomBar => !IsWatching && (IsKeyMode() || state_ != STATE_MAIN);

	/// <summary>Draws the bar, and what there is to say in the present state.</summary>
	public void DrawBottomInfo(Graphics g)
	{
		const int NARROW = 217;
		const int SMALL_LETTERS = 10;
		if (!HasBottomBar)
			return;
		Rect free = AppDraw.DrawBottomBar(g);
		bool isNarrow = free.Width <= NARROW;
		if (isNarrow)
			g.PushFont(SMALL_LETTERS);
		Location cell = GetCursorLocation();
		DrawPrompt(
			new InfoBar(g, free.Left, free.Top, free.Width, isNarrow ? 6 : 5),
			map_.CheckLot2(cell.Xi, cell.Yi) && !press_.IsLookingAround ? map_.Mapchips[cell.Yi][cell.Xi] : null);
		if (isNarrow)
			g.PopFont();
	}

	/// <param name="chip">The cell that the player points at; null while he looks around, and beyond his land.</param>
	protected virtual void DrawPrompt(in InfoBar bar, MapChip chip)
	{
		if (state_ == STATE_BUILD)
			AskWhereToBuild(bar, chip);
		else if (state_ == STATE_BUILD_RANGE && Placed.Corner.IsEmpty)
			bar.Write(LT("どこから <0> を敷きますか？", Placed.Model.name_));
		else if (state_ == STATE_BUILD_RANGE)
			bar.Write(LT("どこまで敷きますか？"), GetBuildPrice(Placed.Model));
		else if (state_ == STATE_DESTRUCT && !Placed.Corner.IsEmpty)
			bar.Write(LT("どこまで撤去しますか？"));
		else if (state_ == STATE_DESTRUCT)
			NameRemoved(bar, chip);
		else if (state_ == STATE_REPLACE)
			AskWhereToMove(bar, chip);
	}

	/// <summary>What stands on a cell.</summary>
	protected virtual string GetName(MapChip chip) => (chip.Building as Building)?.GetModelName() ?? chip.Model.name_;

	/// <summary>What it costs to remove that.</summary>
	protected virtual int GetRemovalPrice(MapChip chip) => chip.Model.GetRemovalPrice();

	/// <summary>What it costs to move that.</summary>
	protected virtual int GetReplacePrice(MapChip chip) => chip.Model.GetReplacePrice();

	private void AskWhereToBuild(in InfoBar bar, MapChip chip)
	{
		int price = Placed.Price;
		if (buildEffectWait_ || press_.IsLookingAround)
			return;
		if (chip == null || !CanEdit(chip))
			bar.Refuse(LT(NOT_THERE));
		else if (price > Placed.UsualPrice)
			bar.Write(LT(TIMES_THE_PRICE, price / Placed.UsualPrice), price, Paper.WORD);
		else
			bar.Write(GetAddress(chip), price);
	}

	private string GetAddress(MapChip chip)
	{
		if ((address_.Model, address_.Xi, address_.Yi) != (Placed.Model, chip.Xi, chip.Yi))
			address_ = (Placed.Model, chip.Xi, chip.Yi,
				string.Create(CultureInfo.InvariantCulture, $"{LT(Placed.Model.name_)} ({chip.Xi},{chip.Yi})"));
		return address_.Text;
	}

	private void AskWhereToMove(in InfoBar bar, MapChip chip)
	{
		if (Placed.Model != null)
		{
			bool isBack = chip != null && (chip.Xi, chip.Yi) == (Placed.From.Xi, Placed.From.Yi);
			bool isTurned = isBack && Placed.Model.Core.GetRotation(Placed.Frame) != Placed.Model.Core.GetRotation(chip.Frame);
			if (!press_.IsLookingAround && (chip == null || (!isBack || isTurned) && !CanEdit(chip)))
				bar.Refuse(LT(NOT_THERE));
			else
				bar.Write(
					LT(!isBack ? "どこに配置しますか？" : isTurned ? "その場で回転します" : "どこに移動しますか？"), Placed.Price);
		}
		else if (chip != null && CanEdit(chip))
			bar.Write(LT("『<0>』を配置換え", GetName(chip)), GetReplacePrice(chip));
		else
			bar.Write(LT("どの施設を配置換えしますか？"));
	}

	private void NameRemoved(in InfoBar bar, MapChip chip)
	{
		if (chip?.Model == null || IsBare(chip))
			bar.Write(LT("どの施設を撤去しますか？"));
		else if (CanEdit(chip))
			bar.Write(LT("『<0>』を撤去", GetName(chip)), GetRemovalPrice(chip));
		else
			bar.Refuse(LT("撤去できません"));
	}

	/// <summary>A bar with room for a text on its left side and a number on its right one.</summary>
	/// <param name="Top">Its upper edge.</param>
	/// <param name="Indent">From there to the text.</param>
	protected readonly record struct InfoBar(Graphics Graphics, int Left, int Top, int Width, int Indent)
	{
		private const int MARGIN = 4;

		/// <summary>What a price takes of the width, and what remains for the text at least.</summary>
		private const int PRICE_WIDTH = 83;
		private const int SHORTEST = 60;

		/// <summary>Where texts begin, and where numbers end.</summary>
		public int TextX => Left + MARGIN;
		public int TextY => Top + Indent;
		public int NumberX => Left + Width - MARGIN;
		public int NumberY => Top + 6;

		/// <summary>What is left of the width beside a price.</summary>
		public int ShortWidth => Math.Max(Width - PRICE_WIDTH, SHORTEST);

		/// <summary>Writes a text, and a price beside it. One that the player can't pay is red.</summary>
		/// <param name="price">0 for none.</param>
		public void Write(string text, int price = 0, int color = GUtil.COLOR_BLACK)
		{
			Write(text, TextX, price > 0 ? ShortWidth : Width - 2 * MARGIN, color);
			if (price > 0)
				GUtil.DrawMoneyImage2(Graphics, price, NumberX, NumberY, Graphics.ANCHOR_RIGHT);
		}

		/// <summary>Shows who somebody is.</summary>
		/// <param name="named">With his name?</param>
		public void Write(Character person, bool named)
		{
			const int FACE = 14;
			const int NAME = 24;
			person.DrawBustUp(Graphics, Left + FACE, Top + BOTTOM_BAR_HEIGHT - 4, -1, -1);
			if (named)
				Write(person.name_, Left + NAME, ShortWidth, GUtil.COLOR_BLACK);
		}

		/// <summary>Says why something can't be done.</summary>
		public void Refuse(string text) => Write(text, 0, Paper.WARNING);

		/// <summary>Writes a text elsewhere in the bar.</summary>
		public void Write(string text, int x, int width, int color)
		{
			Graphics.SetColor(color);
			Graphics.DrawText(text, x, TextY, width, 0);
		}
	}
}
