using java.io;
using zorva.vessa.type;

namespace zorva.vessa.util;

public partial class Task
{
	/// <summary>How a task wants its object drawn. -1 leaves the choice to the object.</summary>
	public class PaintInfo : ISerializable
	{
		public PaintInfo()
		{
		}

		/// <param name="autoReset">Forget all but the arguments before every step.</param>
		public PaintInfo(bool autoReset) => AutoReset = autoReset;

		/// <summary>Offset from the object's position.</summary>
		public PointF Pos;

		/// <summary>Number of a sprite animation.</summary>
		public int Seb = NONE;
		public int Frame = NONE;
		public int Dir = NONE;
		public int State = NONE;
		public int[] Args;
		public bool AutoReset;

		public void Reset()
		{
			Seb = Frame = Dir = State = NONE;
			Pos = default;
		}

		public void SetSeb(int seb, int frame)
		{
			Seb = seb;
			Frame = frame;
		}

		public PaintInfo SetArgs(int[] args)
		{
			Args = args;
			return this;
		}

		public void Serialize(OutputStream os)
		{
			StreamUtil.WriteFloat(os, Pos.X);
			StreamUtil.WriteFloat(os, Pos.Y);
			StreamUtil.WriteFloat(os, Pos.H);
			StreamUtil.WriteInt(os, Seb);
			StreamUtil.WriteInt(os, Frame);
			StreamUtil.WriteInt(os, Dir);
			StreamUtil.WriteInt(os, State);
			StreamUtil.WriteArray(os, Args, 4);
			StreamUtil.WriteBoolean(os, AutoReset);
		}

		public void Deserialize(InputStream stream)
		{
			Pos = new PointF(StreamUtil.ReadFloat(stream), StreamUtil.ReadFloat(stream), StreamUtil.ReadFloat(stream));
			Seb = StreamUtil.ReadInt(stream);
			Frame = StreamUtil.ReadInt(stream);
			Dir = StreamUtil.ReadInt(stream);
			State = StreamUtil.ReadInt(stream);
			Args = StreamUtil.ReadArray<int[]>(stream, 4);
			AutoReset = StreamUtil.ReadBoolean(stream);
		}
	}
}
