namespace zorva.framework.data;

/// <summary>What the packs of a game's own class have in common.</summary>
/// <typeparam name="T">That class.</typeparam>
public abstract class ZvDataPack<T> : ZvDataPack
	where T : ZvDataPack<T>, new()
{
	public static T Make<TData>(TData data, int num = 1, int[] argi = null, string[] args = null, long sort = 0)
	{
		T pack = new();
		pack.Init(data, num, argi, args, sort);
		return pack;
	}

	public override T Clone()
	{
		T pack = new();
		pack.Init(Type, Data, Num, (int[])Argi?.Clone(), (string[])Args?.Clone(), Sort);
		return pack;
	}

	// Each returns the pack.
	public T SetNum(int num)
	{
		Num = num;
		return (T)this;
	}

	public T SetArgi(params int[] argi)
	{
		Argi = (int[])argi?.Clone();
		return (T)this;
	}

	public T SetArgs(params string[] args)
	{
		Args = (string[])args?.Clone();
		return (T)this;
	}

	public T SetSort(long sort)
	{
		Sort = sort;
		return (T)this;
	}
}
