/*
 * Starts the engine with a Boot form, whose first update hands over to a SceneForm. Each SceneForm
 * keeps the scene that was current when it was made. When Photographer has moved Scenes on, the
 * next update sees the difference and puts a fresh form in place, so widgets never carry over from
 * one scene to another.
 */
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

	/// <summary>Shows the present scene, and makes way when there is another.</summary>
	private sealed class SceneForm() : ZvFormBase(FormStyles.Game)
	{
		private readonly Scene scene_ = Scenes.Current;

		public override bool Init()
		{
			scene_.Open?.Invoke(this);
			return true;
		}

		public override bool Update()
		{
			UpdateComponents();
			// Scene is a record, so this compares values; differing names are enough to tell two
			// scenes apart.
			if (scene_ != Scenes.Current)
				FormManager.GetInstance().ChangeCurrentForm(new SceneForm(), false);
			return true;
		}

		public override void Draw(Graphics g)
		{
			scene_.Draw(g);
			DrawComponents(g);
		}

		protected override void OnUpdateSoftLabel(ref int softL, ref int softR) =>
			(softL, softR) = (ZvSoftLabel.KETTEI.Id, ZvSoftLabel.MODORU.Id);
	}
}
