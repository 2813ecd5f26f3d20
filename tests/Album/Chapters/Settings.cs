/*
 * Shows the settings form twice, the second time with select_ at 1.
 */
using form;

namespace Album;

internal sealed class Settings : Chapter
{
	protected override Page[] Pages =>
	[
		Show("all", static () => new SubForm(SubForm.TYPE_CONFIG)),
		Show("speed", static () => new SubForm(SubForm.TYPE_CONFIG) { select_ = 1 }),
	];
}
