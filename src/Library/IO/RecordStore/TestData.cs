using System.Collections.Generic;
using Host;
using java.io;
using zorva.common.cfg;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace zorva.vessa.io;

// A development build may carry saves to test with, and offers them to whoever has none.
public partial class RecordStore
{
	private const string TEST_DATA = "save.bin";

	/// <summary>Asks the player, so it is called once, where the game starts.</summary>
	public static void OfferTestData()
	{
		if (!Config.DEBUG || Config.VESSA_EDITOR
			|| Storage.Read(Storage.MEDIA_RESOURCE, TEST_DATA) is not [(byte)'T', (byte)'E', (byte)'S', (byte)'T', .. byte[] data]
			|| OpenRecordStore(0).GetNumRecords() > 0)
			return;
		if (Dialog.Show(Dialog.DIALOG_YESNO, "確認", "テストデータを使いますか？") == Dialog.BUTTON_YES)
			WriteTestData(data);
	}

	/// <summary>Writes the files that the data holds, once all of them have been read.</summary>
	internal static void WriteTestData(byte[] data)
	{
		using ByteArrayInputStream stream = new(data);
		List<(string Name, byte[] Data)> files = [];
		for (int count = StreamUtil.ReadInt(stream); files.Count < count;)
			files.Add((FileName.CheckChange(StreamUtil.ReadString(stream)), StreamUtil.Read(stream, true)));
		foreach ((string name, byte[] file) in files)
			Storage.Write(Storage.MEDIA_RECORDSTORE, name, file);
	}
}
