using zorva.framework.component;

namespace ui;

/// <summary>The notices at the lower edge.</summary>
public class PopupMessage(string name, ZvPopupMessageComponent.PopupStyles type) : ZvPopupMessageComponent(name, type)
{
}
