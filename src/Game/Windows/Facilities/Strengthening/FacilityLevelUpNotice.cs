using data;
using map;
using R;
using ui;
using zorva.framework.component;
using zorva.vessa.ui;
using static form.MyFormBase;

namespace form;

/// <summary>A facility has reached its next level. Its numbers rise one after the other.</summary>
internal sealed class FacilityLevelUpNotice() : LineNotice(39, 50)
{
	private StrengthPanel panel_;

	private ChipModel Model => panel_.Model;

	public override void Init()
	{
		Form.jingle_ = Sound.CAMP_JINGLE_POWERUP;
		panel_ = new StrengthPanel(Form.chipModel_, null, true);
		SetLine(LT("強化が完了しました!!"));
	}

	public override WindowUpdate Update()
	{
		WindowUpdate done = base.Update();
		panel_.Frame = frame_;
		return done;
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
		line_.Draw(g, window.Box.Left, window.Footer.Y);
		if (IsEnd)
			Com.Push.Draw(g, window.Box.Right - 4, window.Bottom - 16);
		base.Draw(g);
	}
}
