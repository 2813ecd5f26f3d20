using zorva.framework.view;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace zorva.framework.component;

/// <summary>A widget of the framework. It begins as large as the game view, and can be touched.</summary>
public abstract class ComponentBase : UIComponent
{
	protected ComponentBase(string name)
		: base(name)
	{
		ZvGameView view = ZvGameView.GetInstance();
		size_ = new SizeF(view.GetGameWidth(), view.GetGameHeight());
		Enable = true;
	}
}
