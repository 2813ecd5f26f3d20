using zorva.vessa.ui;

namespace game;

/// <summary>While it lasts, changes of a map don't have the widgets painted anew.</summary>
internal readonly ref struct RefreshPause
{
	private readonly bool before_;

	public RefreshPause()
	{
		before_ = UIComponent.RefreshLock;
		UIComponent.RefreshLock = true;
	}

	public void Dispose() => UIComponent.RefreshLock = before_;
}
