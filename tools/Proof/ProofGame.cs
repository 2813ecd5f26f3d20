using zorva.framework;
using zorva.framework.form;
using zorva.vessa.ui;

namespace Proof;

/// <summary>A game that only has screens to look at.</summary>
public sealed class ProofGame : ZvAppData
{
	public ProofGame() => ZorvaEngine.GetInstance().Start(new Boot());

	private sealed class Boot() : ZvFormBase(FormStyles.Boot)
	{
		public override bool Update()
		{
			FormManager.GetInstance().ChangeCurrentForm(new SceneForm(), false);
			return true;
		}
	}

	/// <summary>Draws the present scene.</summary>
	private sealed class SceneForm() : ZvFormBase(FormStyles.Game)
	{
		public override void Draw(Graphics g) => Scenes.Current.Draw(g);

		protected override void OnUpdateSoftLabel(ref int softL, ref int softR) =>
			(softL, softR) = (ZvSoftLabel.KETTEI.Id, ZvSoftLabel.MODORU.Id);
	}
}
