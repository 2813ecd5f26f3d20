using System.Collections.Generic;
using data;
using map;
using R;
using ui;
using zorva.framework.component;
using zorva.framework.view;
using zorva.vessa.surface;
using zorva.vessa.ui;
using static form.MyFormBase;

namespace form;

/// <summary>A facility has reached its next level. Its numbers rise one after the other.</summary>
internal sealed class FacilityLevelUpNotice : GameWindow
{
	// When things happen, in frames.
	private const int TEXT = 40;
	private const int END = 50;

	private readonly TextLayout text_ = new();
	private StrengthPanel panel_;
	private int frame_;

	private ChipModel Model => panel_.Model;

	public override void Init()
	{
		Form.jingle_ = Sound.CAMP_JINGLE_POWERUP;
		List<Building> built = apdat_.map_.GetBuildingList(Form.chipModel_);
		panel_ = new StrengthPanel(Form.chipModel_, built.Count == 1 ? built[0] : null, true);
		text_.SetSize(222, 14);
		text_.SetSpeed(1000);
		text_.SetColor(GUtil.COLOR_BLUE);
		text_.SetAnchor(Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE);
		text_.SetText(LT("強化が完了しました!!"));
	}

	public override WindowUpdate Update()
	{
		panel_.Frame = ++frame_;
		if (frame_ >= TEXT)
			text_.Frame();
		if (!canvas_.CheckKeyPulse(Canvas.KEY_SELECT))
			return WindowUpdate.GoOn;
		if (frame_ >= END && text_.IsEnd())
			Form.Pop();
		else
		{
			frame_ = END;
			text_.Flush();
		}
		return WindowUpdate.Done;
	}

	/// <summary>On the map they all are as good as new.</summary>
	public override void Finish()
	{
		foreach (Building building in apdat_.map_.GetBuildingList(Model))
			building.recentlyBuild_ = 5 + AppData.Random(5);
		apdat_.map_.ClearCacheValue();
	}

	public override void Draw(Graphics g)
	{
		WindowInfo window = DrawWindow(g, "", 27);
		AppDraw.DrawLevelUp(g, window.Center, window.Top - 4);
		panel_.DrawNumbers(g, panel_.DrawPicture(g, window));
		text_.Draw(g, window.Box.Left, window.Footer.Y);
		if (frame_ >= END && text_.IsEnd())
			Com.Push.Draw(g, window.Right - 8, window.Bottom - 16);
		ZvGameView.AddTouch(ZvGameView.ID_DLGCMD, TouchOption.Create(TouchOption.FLAG_MIN_PRIORITY));
	}
}
