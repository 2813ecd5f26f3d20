using System.Collections.Generic;
using System.IO;
using java.io;
using zorva.vessa.util;

namespace ui;

public partial class AppData
{
	/// <summary>What the last game that was finished has left. The system's record keeps it.</summary>
	public Hikitsugi hikitsugi_ = new();

	/// <summary>What a finished game leaves to the next ones. Each entry of its lists begins with the id of a row.</summary>
	public partial class Hikitsugi
	{
		public long money_;
		public int kenkyuuPt0_;
		public int kenkyuuPt1_;
		public int kenkyuuPt2_;
		public int kenkyuuPt3_;

		/// <summary>Towns: state, fans, level and experience.</summary>
		public List<int[]> machi_ = [];

		/// <summary>People: state, how great a fan they are, and how far on the way to being a greater one.</summary>
		public List<int[]> customers_ = [];

		/// <summary>For each of those, nothing but the ids of the goods that they own.</summary>
		public List<int[]> customersSyozihin_ = [];

		/// <summary>What could be built: state, how many there were, level, and what items added to the four parameters.</summary>
		public List<int[]> chips_ = [];

		/// <summary>Items to use up: state and stock.</summary>
		public List<int[]> items_ = [];

		/// <summary>Goods: state, level and experience.</summary>
		public List<int[]> urimono_ = [];

		/// <summary>An empty one, of which nothing is chosen.</summary>
		public Hikitsugi() => selectValues_ = new int[VALUES.Length];

		public void Serialize(OutputStream stream)
		{
			StreamUtil.WriteLong(stream, money_);
			foreach (int points in (int[])[kenkyuuPt0_, kenkyuuPt1_, kenkyuuPt2_, kenkyuuPt3_])
				StreamUtil.WriteInt(stream, points);
			foreach (List<int[]> list in (List<int[]>[])[machi_, customers_, customersSyozihin_, chips_, items_, urimono_])
				StreamUtil.WriteArray(stream, list.ToArray(), sizeof(int));
		}

		public void Deserialize(InputStream stream)
		{
			money_ = StreamUtil.ReadLong(stream);
			kenkyuuPt0_ = StreamUtil.ReadInt(stream);
			kenkyuuPt1_ = StreamUtil.ReadInt(stream);
			kenkyuuPt2_ = StreamUtil.ReadInt(stream);
			kenkyuuPt3_ = StreamUtil.ReadInt(stream);
			machi_ = ReadList(stream);
			customers_ = ReadList(stream);
			customersSyozihin_ = ReadList(stream);
			chips_ = ReadList(stream);
			items_ = ReadList(stream);
			urimono_ = ReadList(stream);
		}

		private static List<int[]> ReadList(InputStream stream) =>
			[.. StreamUtil.ReadArray<int[][]>(stream, sizeof(int)) ?? throw new InvalidDataException("A list of the carry-over is missing")];
	}
}
