using System;
using System.Collections.Generic;
using System.Linq;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace zorva.framework.component;

/// <summary>
/// A row or column of items that the player drags and flicks, and of which he chooses one. Its owner draws the items. A choice
/// can be asked for one frame after it was made, or goes to <see cref="OnDecided"/>.
/// </summary>
public partial class SwipeComponent : ComponentBase
{
	private int select_ = NONE;
	private int decide_ = NONE;

	/// <summary>Frames until a choice counts.</summary>
	private int decideDelay_;

	/// <summary>The item that the strip shows first.</summary>
	private int firstSelect_;

	/// <summary>Has it been drawn so that it could be touched?</summary>
	private bool drawn_;

	/// <summary>The item that is pressed, or null.</summary>
	private Item focusItem_;

	/// <param name="itemWidth">The size of items that have none of their own, as <paramref name="itemHeight"/>.</param>
	/// <param name="itemMargin">Room between items, and at both ends.</param>
	/// <param name="itemRenderer">Draws an item; may be null.</param>
	public SwipeComponent(
		string name, int itemWidth, int itemHeight, int itemMargin, ItemRenderDelegate itemRenderer, Directions direction)
		: base(name)
	{
		ItemSize = new Size(itemWidth, itemHeight);
		ItemMargin = itemMargin;
		ItemRenderer = itemRenderer;
		Direction = direction;
	}

	public delegate void ItemRenderDelegate(Graphics g, int x, int y, int width, int height, Item item);

	/// <summary>Hears of a choice.</summary>
	/// <returns>Is the strip done with?</returns>
	public delegate bool DecidedDelegate(SwipeComponent c, Item item);

	/// <summary>Sets a new strip up.</summary>
	public delegate void CreateDelegate(SwipeComponent c);

	public enum Directions
	{
		Horizontal = 0,
		Vertical = 1,
	}

	/// <summary>The size of items that have none of their own, and the distance between all of them.</summary>
	public Size ItemSize { get; set; }

	/// <summary>Room between items, and at both ends.</summary>
	public int ItemMargin { get; set; }

	public Directions Direction { get; set; }
	public Item[] Items { get; set; } = [];
	public int Count => Items.Length;

	/// <summary>Can items be pressed?</summary>
	public bool Selectable { get; set; } = true;

	/// <summary>Can it be dragged?</summary>
	public bool Scollable { get; set; } = true;

	/// <summary>How far around it the background and what can be touched reach.</summary>
	public Padding SwipeSpace { get; set; }

	/// <summary>How far around an item it can be touched.</summary>
	public Padding ItemSpace { get; set; }

	public ItemRenderDelegate ItemRenderer { get; set; }

	/// <summary>Lights up the item that is pressed; null for the usual way.</summary>
	public ItemRenderDelegate LightingRenderer { get; set; }

	/// <summary>Null when the owner asks for choices.</summary>
	public DecidedDelegate OnDecided { get; set; }

	/// <summary>Is the item that is pressed lit?</summary>
	public bool FocusLight { get; set; } = true;

	/// <summary>Does it shrink?</summary>
	public bool FocusScale { get; set; } = true;

	/// <summary>Does the first tap only mark an item, and the second choose it?</summary>
	public bool UserMarker { get; set; }

	public Item MarkingItem { get; set; }

	/// <summary>The one that was marked when the present touch began.</summary>
	public Item OnMarkingItem { get; set; }

	/// <summary>Is an item chosen as soon as it is touched?</summary>
	public bool SingleTouch { get; set; }

	/// <summary>The item that was last pressed, or -1. Set before the strip is first shown, it comes into the middle.</summary>
	public int SelectedIndex
	{
		get => select_;
		set
		{
			if (drawn_)
				select_ = value;
			else
				firstSelect_ = value;
		}
	}

	public Item SelectedItem => Items.ElementAtOrDefault(select_);

	/// <summary>The item that was chosen, or -1.</summary>
	public int DecidedIndex => decideDelay_ > 0 ? NONE : decide_;

	public Item DecidedItem => Items.ElementAtOrDefault(DecidedIndex);

	/// <summary>The size of all items together.</summary>
	public Size ItemArea
	{
		get
		{
			(int width, int height) = (0, 0);
			(int widest, int highest) = (ItemSize.Width, ItemSize.Height);
			foreach (Item item in Items)
			{
				width += item.Width;
				height += item.Height;
				widest = Math.Max(widest, item.Width);
				highest = Math.Max(highest, item.Height);
			}
			int margins = ItemMargin * Math.Max(Count - 1, 0);
			return Direction == Directions.Horizontal ? new Size(width + margins, highest) : new Size(widest, height + margins);
		}
	}

	/// <summary>Draws a strip, and makes it the first time, for the widget or form that is being drawn.</summary>
	/// <param name="name">By which it is found again.</param>
	/// <param name="area">Where it is.</param>
	/// <param name="items">What its items stand for; taken over once.</param>
	/// <param name="onCreate">May be null.</param>
	/// <param name="onDecided">May be null.</param>
	/// <inheritdoc cref="SwipeComponent(string, int, int, int, ItemRenderDelegate, Directions)"/>
	public static void Draw<T>(
		Graphics g, string name, Rect area, int itemWidth, int itemHeight, int itemMargin, IList<T> items,
		ItemRenderDelegate itemRenderer, CreateDelegate onCreate, DecidedDelegate onDecided, Directions direction)
	{
		IComponentContainer container = Current ?? (IComponentContainer)FormManagerBase.GetInstance().GetCurrentForm();
		SwipeComponent strip = container.GetComponent<SwipeComponent>(name);
		if (strip == null)
		{
			strip = new SwipeComponent(name, itemWidth, itemHeight, itemMargin, itemRenderer, direction) { OnDecided = onDecided };
			strip.AddItems(items);
			onCreate?.Invoke(strip);
			container.AddComponent(strip, DisplayModes.Manual, 0);
		}
		strip.SetPosition(area.X, area.Y, area.Width, area.Height);
		strip.Draw(g);
	}

	public void Clear()
	{
		Items = [];
		focusItem_ = null;
		select_ = decide_ = NONE;
	}

	public Item AddItem(object data) => AddItem(data, ItemSize.Width, ItemSize.Height);

	public Item AddItem(object data, int width, int height)
	{
		Item item = new() { Index = Count, Width = width, Height = height, Data = data };
		Items = [.. Items, item];
		return item;
	}

	/// <summary>Adds items without data.</summary>
	public void AddItems(int num)
	{
		for (int i = 0; i < num; i++)
			AddItem(null);
	}

	public void AddItems<T>(ICollection<T> list)
	{
		foreach (T data in list)
			AddItem(data);
	}

	/// <summary>Forgets the choice.</summary>
	public void CancelDecide()
	{
		focusItem_ = null;
		decide_ = NONE;
	}

	/// <param name="index">-1 for none.</param>
	public void SetMarker(int index) => MarkingItem = Items.ElementAtOrDefault(index);

	public void SetItemRender(ItemRenderDelegate renderer) => ItemRenderer = renderer;

	public void SetLightingRender(ItemRenderDelegate renderer) => LightingRenderer = renderer;

	protected override void OnUpdate()
	{
		if (OnDecided == null || DecidedItem is not { } item)
			return;
		if (OnDecided(this, item))
			Dispose();
		else
			CancelDecide();
	}
}
