using zorva.vessa.ui;

namespace zorva.framework.component;

/// <summary>The menu bar.</summary>
public class ZvMenuComponent() : UIComponent(nameof(ZvMenuComponent));
