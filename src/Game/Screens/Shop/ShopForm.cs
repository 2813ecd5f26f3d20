using zorva.framework.form;

namespace form;

/// <summary>The shop from inside.</summary>
public partial class ShopForm() : MyFormBase(FormStyles.Game);
