/*
 * Turns each entry of DebugForm.STATES into a page, so a new state needs no change here.
 */
using System.Linq;
using form;
using ui;
using zorva.framework.form;

namespace Album;

/// <summary>The pages of the developers' menu.</summary>
internal sealed class Developer : Chapter
{
	/// <summary>
	/// The cast needs the form just pushed on top.
	/// </summary>
	protected override Page[] Pages => [.. DebugForm.STATES.Select(static state => new Page(
		state.Name.ToLowerInvariant(),
		static () => AppData.GetInstance().Push(new DebugForm()),
		() => ((DebugForm)FormManager.GetInstance().GetTopForm()).ChangeState(state)))];
}
