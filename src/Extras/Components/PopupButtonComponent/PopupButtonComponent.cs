using System;
using System.Collections.Generic;
using System.Linq;
using java.lang;
using zorva.framework.view;
using zorva.vessa.surface;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace zorva.framework.component;

/// <summary>
/// A row of buttons that pop up one after the other at the lower edge, and sink away in the same manner when the list closes.
/// </summary>
public partial class PopupButtonComponent : ComponentBase
{
	/// <summary>Hears of touches beside the buttons.</summary>
	public static readonly int TOUCH_BACK = ZvGameView.CreateTouchComponent(0, 0, 0, 0, false, true, CallOnTouchBack);

	/// <summary>Milliseconds after which a single button rests in its place.</summary>
	private const long OPEN_TIME = 650;

	/// <summary>Milliseconds between two buttons.</summary>
	private const long SHIFT_TIME = 50;

	/// <summary>A list that closes leaves out so many of the milliseconds in which nothing moves.</summary>
	private const long REST_TIME = 300;

	private static readonly List<ButtonModel> buttonModels_ = [];

	private bool open_;
	private long lastTime_;

	/// <summary>Milliseconds that it has been opening, less those that it has been closing.</summary>
	private long openTime_;

	/// <summary>The strip that has the buttons while any can be seen, or null.</summary>
	private SwipeComponent swipeBox_;

	/// <param name="option">Whatever its owner needs.</param>
	public PopupButtonComponent(string name, object option)
		: base(name) =>
		Option = option;

	public enum States
	{
		Hide = 0,
		Open = 1,
		Close = 2,
		Show = 3,
	}

	/// <summary>Where a caption begins on its button.</summary>
	public Point TextOffset { get; set; } = new(8, 7, 0);

	public Button[] Buttons { get; private set; } = [];
	public int Count => Buttons.Length;

	/// <summary>The button that was chosen, or -1.</summary>
	public int DecidedIndex { get; set; } = NONE;

	public Button DecidedButton => Buttons.ElementAtOrDefault(DecidedIndex);

	/// <summary>Does a touch beside the buttons close the list?</summary>
	public bool AutoClose { get; set; }

	public States State => open_
		? openTime_ < Count * SHIFT_TIME + OPEN_TIME ? States.Open : States.Show
		: openTime_ > 0 ? States.Close : States.Hide;

	/// <summary>Makes a look for buttons.</summary>
	/// <param name="text">May be without a text.</param>
	/// <param name="image">The frame of the sprite.</param>
	/// <returns>Its number.</returns>
	public static int Regist(TextContents text, int image)
	{
		buttonModels_.Add(new ButtonModel(buttonModels_.Count, text, image));
		return buttonModels_.Count - 1;
	}

	/// <summary>Closes a list that wants it.</summary>
	/// <param name="sender">The list.</param>
	public static void CallOnTouchBack(object sender, SurfaceBase surface, int id, int type, int v, TouchEvent e)
	{
		if (type == TouchEvent.TYPE_DOWN && sender is PopupButtonComponent { AutoClose: true } list)
			list.Close(false);
	}

	/// <summary>Adds a button.</summary>
	/// <param name="id">A model, or a frame of the sprite when there is no such model.</param>
	public Button Add(int id)
	{
		Button button = new(this, id);
		Buttons = [.. Buttons, button];
		swipeBox_?.AddItem(button);
		return button;
	}

	public void Clear()
	{
		Buttons = [];
		DecidedIndex = NONE;
		RemoveSwipeBox();
	}

	/// <param name="skip">Show all buttons at once?</param>
	public void Open(bool skip)
	{
		Turn(true);
		if (skip)
			openTime_ = Count * SHIFT_TIME + OPEN_TIME;
	}

	/// <param name="skip">Hide all buttons at once?</param>
	public void Close(bool skip)
	{
		Turn(false);
		openTime_ = skip ? 0 : Math.Min(openTime_, Count * SHIFT_TIME + OPEN_TIME - REST_TIME);
	}

	public void CancelDecide() => DecidedIndex = NONE;

	/// <summary>A button was chosen.</summary>
	/// <returns>Shall the list close?</returns>
	protected virtual bool OnDecided(Button button) => false;

	/// <summary>Comes after a button was drawn.</summary>
	protected virtual void OnItemRender(Graphics g, int x, int y, int width, int height, Button button)
	{
	}

	private void Turn(bool open)
	{
		open_ = open;
		lastTime_ = JSystem.CurrentTimeMillis();
		DecidedIndex = NONE;
		if (swipeBox_ != null)
			swipeBox_.Selectable = open;
	}

	private void RemoveSwipeBox()
	{
		swipeBox_?.Dispose();
		swipeBox_ = null;
	}

	private bool OnSwipeDecided(SwipeComponent com, SwipeComponent.Item item)
	{
		DecidedIndex = item.Index;
		if (OnDecided(Buttons[item.Index]))
			Close(false);
		return false;
	}
}
