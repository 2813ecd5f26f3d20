/*
 * Numbers the animal pictures in blocks of four, one block for each action, so a number is the
 * block's first plus the direction from 0 to 3. For example, KYUUKEI_D is 8 + 2 = 10.
 */
namespace R;

/// <summary>What animals do, in four directions: up, right, down, left.</summary>
[Package("body_animal")]
public static partial class BodyAnimal
{
	public const int WALK_U = 0;
	public const int WALK_R = 1;
	public const int WALK_D = 2;
	public const int WALK_L = 3;
	public const int WAIT_U = 4;
	public const int WAIT_R = 5;
	public const int WAIT_D = 6;
	public const int WAIT_L = 7;
	public const int KYUUKEI_U = 8;
	public const int KYUUKEI_R = 9;
	public const int KYUUKEI_D = 10;
	public const int KYUUKEI_L = 11;
	public const int SYOKUZI_U = 12;
	public const int SYOKUZI_R = 13;
	public const int SYOKUZI_D = 14;
	public const int SYOKUZI_L = 15;
	public const int TOBU_U = 16;
	public const int TOBU_R = 17;
	public const int TOBU_D = 18;
	public const int TOBU_L = 19;
	public const int WALK_SARU_U = 20;
	public const int WALK_SARU_R = 21;
	public const int WALK_SARU_D = 22;
	public const int WALK_SARU_L = 23;
	/// <summary>
	/// Stands outside the blocks of four, so no direction may be added to it.
	/// </summary>
	public const int ICON = 100;
}
