using data;
using R;
using zorva.framework.data;
using zorva.framework.form;
using zorva.vessa.ui;

namespace form;

/// <summary>Shows who speaks as everybody is seen in the game.</summary>
public class TalkFormEngine : ZvTalkFormEngine
{
	/// <summary>Of all windows only the top one is seen.</summary>
	public override bool PreDraw(Graphics g)
	{
		if (!Form.IsTop())
			return false;
		SubForm.DrawShade(g);
		return base.PreDraw(g);
	}

	protected override void DrawChara(Graphics g, int x, int y, ZvDataPack chara)
	{
		if (chara.Get<Character>() is { } speaker)
			speaker.Draw(g, x, y, speaker.type_ == Character.TYPE_ANIMAL ? BodyAnimal.WAIT_D : Body.WAIT_D, 0, -1, -1);
	}
}
