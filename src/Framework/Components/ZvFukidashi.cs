namespace zorva.framework.component;

/// <summary>The speech balloons that the game has words for.</summary>
public class ZvFukidashi
{
	private static ZvFukidashi instance_;

	public static ZvFukidashi GetInstance() => instance_ ??= (ZvFukidashi)ZorvaEngine.Types.Fukidashi.Create();
}
