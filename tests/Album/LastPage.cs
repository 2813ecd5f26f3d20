using form;
using zorva.framework.form;

namespace Album;

/// <summary>Says by its name that the tour is over.</summary>
internal sealed class LastPage() : MyFormBase(FormStyles.Game);
