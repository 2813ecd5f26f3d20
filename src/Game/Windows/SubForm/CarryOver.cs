/*
 * Gives SubForm one more type, with MODORU as its only soft label.
 */
using zorva.framework.form;
using zorva.vessa.ui;

namespace form;

public partial class SubForm
{
	public static readonly Id TYPE_HIKITSUGI = Type<SubForm>(ZvSoftLabel.NONE, ZvSoftLabel.MODORU);
}
