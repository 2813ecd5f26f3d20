using game;
using system.form;
using zorva.framework.form;
using zorva.vessa.surface;
using zorva.vessa.ui;

namespace form;

/// <summary>The camp.</summary>
public partial class GameForm() : MyFormBase(FormStyles.Game)
{
	public static readonly Id STATE_MAIN = State<GameForm>(ZvSoftLabel.NONE, ZvSoftLabel.MENU);

	/// <summary>The guest whom the player has chosen, or null.</summary>
	public Human catchHuman_;

	private static readonly int GRASS_COLOR = Graphics.GetColorOfRGB(131, 189, 84);

	public override bool Init()
	{
		base.Init();
		ChangeState(STATE_MAIN);
		return true;
	}

	public override bool Update()
	{
		base.Update();
		if (ZvSoftLabel.MENU.IsPush())
			Push(new SubForm(SubForm.TYPE_MAIN_MENU));
		return true;
	}

	public override void Draw(Graphics g)
	{
		base.Draw(g);
		g.SetColor(GRASS_COLOR);
		g.FillRect(0, 0, view_.GetGameWidth() + 1, view_.GetGameHeight() + 1);
	}

	/// <summary>Buys the next piece of land, if there is one.</summary>
	public void PurchaseLot() => throw new System.NotImplementedException();

	protected override bool OnTouchEvent(TouchEvent e) => LanguageForm.OnTouchEvent(e);
}
