using System;
using System.Collections.Generic;
using System.Linq;
using Host;
using zorva.framework.view;
using zorva.vessa.panel;
using zorva.vessa.surface;
using zorva.vessa.ui;
using zvw.panel;

namespace Gallery;

/// <summary>
/// Writes down what the player does. M asks him something, and N for a name. With "end", the page compares it all with what the
/// play of its name does, and fails if anything is missing or came otherwise.
/// </summary>
internal sealed class InputPage : Page
{
	/// <summary>In the game's pixels, of which each has 3 x 3 in a window of 1280 x 720.</summary>
	private const string EXPECTED =
		"typed はい Camp 7, up, down, left, right, select, tapped 100 50, dragged 60 -20 from 100 100, "
		+ "pinched 48, pinched -48, answered 4, answered 8, named River camp";

	/// <summary>The whole view.</summary>
	private static readonly int TOUCH_MEADOW = ZvGameView.CreateTouchComponent(0, 0, 0, 0, false, true, OnTouch);

	private static readonly (int Key, string Name)[] KEYS =
	[
		(Canvas.KEY_UP, "up"), (Canvas.KEY_DOWN, "down"), (Canvas.KEY_LEFT, "left"), (Canvas.KEY_RIGHT, "right"),
		(Canvas.KEY_SELECT, "select"),
	];

	private readonly List<string> heard_ = [];
	private string drag_ = "";

	/// <summary>Without a word for it, the back key asks whether to quit.</summary>
	public InputPage()
		: base(static page => page.AddComponent(new Land()), keys: false)
	{
	}

	public override bool Update()
	{
		IInput input = Machine.Current.Input;
		if (input.Typed.Length > 0)
			heard_.Add($"typed {input.Typed}");
		heard_.AddRange(KEYS.Where(key => canvas_.CheckKeyPulse(key.Key)).Select(static key => key.Name));
		if (input.IsPressed(Key.M))
			heard_.Add($"answered {Dialog.Show(Dialog.DIALOG_YESNO, "確認", "撤去の影響範囲内に施設があります。撤去を実行しますか？")}");
		if (input.IsPressed(Key.N))
			heard_.Add($"named {new MainPanel("名前", "森のキャンプ", 16, TextBox.ALPHA, null).Show(canvas_)}");
		string heard = string.Join(", ", heard_);
		if (input.IsPressed(Key.End) && heard != EXPECTED)
			throw new InvalidOperationException($"This came:\n{heard}\ninstead of:\n{EXPECTED}");
		return base.Update();
	}

	public override void Draw(Graphics g)
	{
		const int LINE = 12;
		base.Draw(g);
		ZvGameView view = ZvGameView.GetInstance();
		ZvGameView.AddTouch(g, TOUCH_MEADOW, 0, 0, view.GetGameWidth(), view.GetGameHeight(), 0);
		g.SetColor(Graphics.BLACK);
		for (int i = 0; i < heard_.Count; i++)
			g.DrawString(heard_[i], 8, 8 + LINE * i);
	}

	private static void OnTouch(object sender, SurfaceBase surface, int id, int type, int v, TouchEvent e)
	{
		InputPage page = (InputPage)sender;
		switch (type)
		{
			case TouchEvent.TYPE_DOWN:
				page.drag_ = "";
				break;
			case TouchEvent.TYPE_DRAG when (e.dx, e.dy) != (0, 0):
				page.drag_ = $"dragged {e.dx} {e.dy} from {e.x - e.dx} {e.y - e.dy}";
				break;
			case TouchEvent.TYPE_PINCH:
				page.heard_.Add($"pinched {e.pinch}");
				break;
			case TouchEvent.TYPE_UP:
				page.heard_.Add(page.drag_ != "" ? page.drag_ : $"tapped {e.x} {e.y}");
				break;
		}
	}

	/// <summary>Over a world, the wheel is two fingers that pinch.</summary>
	private sealed class Land() : UIComponent("land")
	{
		public override bool IsWorld => true;
	}
}
