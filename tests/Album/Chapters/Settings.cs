using System;
using form;

namespace Album;

internal sealed class Settings : Chapter
{
	protected override (string Name, Action Open)[] Pages =>
	[
		("all", static () => Push(new SubForm(SubForm.TYPE_CONFIG))),
		("speed", static () => Push(new SubForm(SubForm.TYPE_CONFIG) { select_ = 1 })),
	];
}
