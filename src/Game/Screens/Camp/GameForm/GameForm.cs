using system.form;
using zorva.framework.form;
using zorva.vessa.surface;
using zorva.vessa.ui;

namespace form;

/// <summary>The camp. While it is open, the whole game goes on.</summary>
public partial class GameForm : MapFormBase
{
	public static readonly Id STATE_BUILD_KUKAKU = State<MapFormBase>(ZvSoftLabel.NONE, ZvSoftLabel.MODORU);
	public static readonly Id STATE_REPLACE_KUKAKU = State<MapFormBase>(ZvSoftLabel.NONE, ZvSoftLabel.MODORU);

	/// <summary>The player says where the guest of a tour shall stay.</summary>
	public static readonly Id STATE_SELECT_SYOUTAIKYAKU = State<MapFormBase>(ZvSoftLabel.NONE, ZvSoftLabel.NONE);

	/// <summary>Is it shown what all sites offer?</summary>
	public bool showBuildInfo_;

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

	protected override bool OnTouchEvent(TouchEvent e) => LanguageForm.OnTouchEvent(e);
}
