using System.Collections.Generic;
using System.Linq;
using zorva.vessa.ui;

/// <summary>A real frame loop with a surface of 200 x 200 that draws the forms.</summary>
public abstract class FormsTest : ApplicationTest
{
	private protected readonly List<string> notes_ = [];
	private protected readonly TestSurface surface_ = new();
	private protected readonly FormManagerBase forms_;

	protected FormsTest()
	{
		forms_ = app_.GetFormManager();
		machine_.Window.Resize(200, 200);
		surface_.SetSize(200, 200);
		surface_.Drawing = forms_.Draw;
		Canvas.GetInstance().SetSurfaceManager(new SingleSurface(surface_));
		Start();
		app_.RunsForms = true;
	}

	/// <summary>The forms from the bottom up.</summary>
	private protected string Stack => string.Concat(Enumerable.Range(0, forms_.Count).Select(forms_.GetForm));

	private protected NotingForm Make(string name) => new(name, notes_);

	/// <summary>Leaves only these forms on the stack, from the bottom up, and forgets what they did until they were ready.</summary>
	private protected void Show(params NotingForm[] forms)
	{
		forms_.ChangeCurrentForm(forms[0], false);
		foreach (NotingForm form in forms[1..])
			forms_.Push(form);
		machine_.Step(3);
		notes_.Clear();
	}

	/// <summary>What the forms have done since it was last asked for.</summary>
	private protected string Read()
	{
		string notes = string.Join(' ', notes_);
		notes_.Clear();
		return notes;
	}
}
