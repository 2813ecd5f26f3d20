using System;
using zorva.framework.form;
using zorva.framework.view;
using zorva.vessa.ui;

namespace Gallery;

/// <summary>A page on a meadow.</summary>
/// <param name="fill">Puts widgets on it, or opens other screens over it; null for none.</param>
/// <param name="paint">Draws on the meadow, below all widgets; null for nothing.</param>
/// <param name="keys">Has it words for the soft keys?</param>
internal class Page(Action<ZvFormBase>? fill, Action<Graphics>? paint = null, bool keys = true) : ZvFormBase(FormStyles.Game)
{
	private static readonly int MEADOW = Graphics.GetColorOfRGB(131, 189, 84);

	public override bool Init()
	{
		fill?.Invoke(this);
		return true;
	}

	public override bool Update()
	{
		UpdateComponents();
		return true;
	}

	public override void Draw(Graphics g)
	{
		ZvGameView view = ZvGameView.GetInstance();
		// The last pixel may be cut.
		g.FillRect(0, 0, view.GetGameWidth() + 1, view.GetGameHeight() + 1, MEADOW);
		paint?.Invoke(g);
		DrawComponents(g);
	}

	protected override void OnUpdateSoftLabel(ref int softL, ref int softR)
	{
		if (keys)
			(softL, softR) = (ZvSoftLabel.MENU.Id, ZvSoftLabel.MODORU.Id);
	}
}
