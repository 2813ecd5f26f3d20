using java.io;
using zorva.framework.data;
using zorva.framework.script;
using zorva.vessa.util;

namespace zorva.framework.component;

public partial class ZvPopupMessageComponent
{
	/// <summary>A notice that is shown or waits.</summary>
	public class Message : ISerializable
	{
		/// <summary>The kind that it was added as; -1 for none.</summary>
		public int Id { get; set; } = -1;

		/// <summary>The frame of its bar.</summary>
		public int Image { get; set; }

		/// <summary>Updates for which it has been shown.</summary>
		public int Frame { get; set; }

		/// <summary>By which it is found; may be null.</summary>
		public string Key { get; set; }

		/// <summary>Who is shown with it, or null.</summary>
		public ZvDataPack Chara { get; set; }

		/// <summary>Runs when it appears; null for none.</summary>
		public ScriptData Script { get; set; }

		/// <summary>Null for a script that shows nothing.</summary>
		public string Text { get; set; }

		/// <summary>Whatever the game needs to draw it, or null.</summary>
		public int[] Option { get; set; }

		/// <summary>Does it wait until the others are gone?</summary>
		public bool Reserve { get; set; }

		/// <summary>Does it stay until it is removed?</summary>
		public bool Fixed { get; set; }

		public void Serialize(OutputStream stream)
		{
			StreamUtil.WriteInt(stream, Id);
			StreamUtil.WriteInt(stream, Image);
			StreamUtil.WriteInt(stream, Frame);
			StreamUtil.WriteString(stream, Key);
			StreamUtil.WriteBoolean(stream, Chara != null);
			Chara?.Serialize(stream);
			StreamUtil.WriteBoolean(stream, Script != null);
			Script?.Serialize(stream);
			StreamUtil.WriteString(stream, Text);
			StreamUtil.WriteArray(stream, Option, sizeof(int));
			StreamUtil.WriteBoolean(stream, Reserve);
			StreamUtil.WriteBoolean(stream, Fixed);
		}

		public void Deserialize(InputStream stream)
		{
			Id = StreamUtil.ReadInt(stream);
			Image = StreamUtil.ReadInt(stream);
			Frame = StreamUtil.ReadInt(stream);
			Key = StreamUtil.ReadString(stream);
			if (StreamUtil.ReadBoolean(stream))
			{
				Chara = (ZvDataPack)ZorvaEngine.Types.DataPack.Create();
				Chara.Deserialize(stream);
			}
			if (StreamUtil.ReadBoolean(stream))
			{
				Script = new ScriptData();
				Script.Deserialize(stream);
			}
			Text = StreamUtil.ReadString(stream);
			Option = StreamUtil.ReadArray<int[]>(stream, sizeof(int));
			Reserve = StreamUtil.ReadBoolean(stream);
			Fixed = StreamUtil.ReadBoolean(stream);
		}
	}
}
