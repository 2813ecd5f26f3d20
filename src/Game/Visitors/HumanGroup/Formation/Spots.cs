using R;
using zorva.vessa.type;

namespace game;

// Pictures that groups form on a cell. They are counted from where the cell's picture lies.
internal sealed partial class Formation
{
	/// <summary>By the direction of the picture and by members: one takes a photo of the others.</summary>
	private static readonly Spot[][] CAMERA_INFO =
	[
		[
			new(34, 5, Body.CAMERA_U, Dir.DOWN), new(12, 14, Body.WAIT_U, Dir.UP), new(19, 17, Body.WAIT_U, Dir.UP),
			new(5, 11, Body.WAIT_U, Dir.UP), new(26, 20, Body.WAIT_U, Dir.UP), new(22, 10, Body.SIT_U, Dir.UP),
			new(15, 7, Body.SIT_U, Dir.UP), new(29, 13, Body.SIT_U, Dir.UP),
		],
		[
			new(13, 17, Body.CAMERA_U, Dir.UP), new(35, 8, Body.WAIT_U, Dir.DOWN), new(28, 5, Body.WAIT_U, Dir.DOWN),
			new(42, 11, Body.WAIT_U, Dir.DOWN), new(21, 2, Body.WAIT_U, Dir.DOWN), new(25, 12, Body.SIT_U, Dir.DOWN),
			new(32, 15, Body.SIT_U, Dir.DOWN), new(18, 9, Body.SIT_U, Dir.DOWN),
		],
		[
			new(15, 5, Body.CAMERA_U, Dir.RIGHT), new(35, 14, Body.WAIT_U, Dir.LEFT), new(28, 17, Body.WAIT_U, Dir.LEFT),
			new(42, 11, Body.WAIT_U, Dir.LEFT), new(21, 20, Body.WAIT_U, Dir.LEFT), new(25, 10, Body.SIT_U, Dir.LEFT),
			new(32, 7, Body.SIT_U, Dir.LEFT), new(18, 13, Body.SIT_U, Dir.LEFT),
		],
		[
			new(34, 17, Body.CAMERA_U, Dir.LEFT), new(12, 8, Body.WAIT_U, Dir.RIGHT), new(19, 5, Body.WAIT_U, Dir.RIGHT),
			new(5, 11, Body.WAIT_U, Dir.RIGHT), new(26, 2, Body.WAIT_U, Dir.RIGHT), new(22, 12, Body.SIT_U, Dir.RIGHT),
			new(15, 15, Body.SIT_U, Dir.RIGHT), new(29, 9, Body.SIT_U, Dir.RIGHT),
		],
	];

	/// <summary>Two lie in the grass.</summary>
	private static readonly Spot[][] UTUBUSE_INFO =
	[
		[new(18, 9, Body.UTSUBUSE_R, Dir.UP), new(34, 11, Body.UTSUBUSE_R, Dir.LEFT)],
		[new(18, 13, Body.UTSUBUSE_R, Dir.RIGHT), new(34, 11, Body.UTSUBUSE_R, Dir.DOWN)],
		[new(29, 13, Body.UTSUBUSE_L, Dir.DOWN), new(13, 11, Body.UTSUBUSE_L, Dir.RIGHT)],
		[new(29, 9, Body.UTSUBUSE_L, Dir.LEFT), new(13, 11, Body.UTSUBUSE_L, Dir.UP)],
	];

	/// <summary>Around a campfire.</summary>
	private static readonly Spot[] TAKIBI_INFO =
	[
		new(15, 7, Body.TENT0_R, Dir.RIGHT), new(42, 12, Body.TENT0_R, Dir.DOWN), new(31, 8, Body.TENT0_R, Dir.DOWN),
		new(6, 13, Body.TENT0_R, Dir.RIGHT),
	];

	/// <param name="Seb">For photos the one that looks up.</param>
	private sealed record Spot(int X, int Y, int Seb, int Dir);
}
