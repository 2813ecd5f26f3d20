using zorva.framework.form;

namespace form;

/// <summary>The camp.</summary>
public partial class GameForm() : MyFormBase(FormStyles.Game);
